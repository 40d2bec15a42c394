import type { ItemPagination } from '@/catalogue/itemsStore/itemsApi';

/**
 * A carousel asks for its next page when the user settles within half a page of its end. Any slide there counts,
 * because a fast swipe skips slides and a failed request needs another try. Filters shorten the list, so the count of
 * its items decides and not the page number.
 */
export const isNextPageSlide = (index: number, itemCount: number, pagination: ItemPagination | undefined) =>
  !!pagination &&
  pagination.current_page < pagination.total_pages &&
  index >= Math.floor(itemCount - Number(pagination.per_page) / 2) - 1;
