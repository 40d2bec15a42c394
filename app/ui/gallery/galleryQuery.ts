type GalleryQuery = {
  /** This is the title of the page to show. Without one, the gallery shows its menu. */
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
