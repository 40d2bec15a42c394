import type { ItemPagination } from '@/catalogue/itemsStore/itemsApi';

/** A carousel asks for its next page when the user settles in the middle of the last loaded one. */
export const isNextPageSlide = (index: number, pagination: ItemPagination | undefined) => {
  if (!pagination || pagination.current_page >= pagination.total_pages) return false;
  const perPage = Number(pagination.per_page);
  return index === Math.floor(perPage * pagination.current_page - perPage / 2) - 1;
};
