/*
 * Lists, for several page states, every slide index at which the carousel should ask for more.
 */
import { isNextPageSlide } from './isNextPageSlide';

test.each([
  { current_page: 1, total_pages: 3, count: 10, slides: [4, 5, 6, 7, 8, 9] },
  { current_page: 2, total_pages: 3, count: 20, slides: [14, 15, 16, 17, 18, 19] },
  { current_page: 2, total_pages: 3, count: 3, slides: [0, 1, 2] },
  { current_page: 3, total_pages: 3, count: 30, slides: [] },
  { current_page: 1, total_pages: 1, count: 10, slides: [] },
])(
  'with $count items on page $current_page of $total_pages the slides $slides ask for the next',
  ({ slides, count, ...page }) => {
    // With ten a page, 10 items give floor(10 - 5) - 1 = 4, and 3 items give -3, so every slide
    // asks.
    const pagination = { ...page, per_page: 10, total_records: 30 };
    expect([...Array(count).keys()].filter((index) => isNextPageSlide(index, count, pagination))).toEqual(
      slides,
    );
  },
);
