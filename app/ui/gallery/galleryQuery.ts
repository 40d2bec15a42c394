export type GalleryQuery = {
  /** Title of the page. Without one, the gallery shows its menu and the page beside it. */
  page: string | null;
  locale: string;
  theme: 'normal' | 'small';
};

const read = (query: URLSearchParams): GalleryQuery => ({
  page: query.get('page'),
  locale: query.get('locale') ?? 'fr',
  theme: query.get('theme') === 'small' ? 'small' : 'normal',
});

export const galleryQuery = read(new URLSearchParams(window.location.search));

export const toQuery = ({ page, locale, theme }: GalleryQuery) =>
  `?${new URLSearchParams({ ...(page !== null && { page }), locale, theme })}`;
