import { isNextPageSlide } from './isNextPageSlide';

test.each([
  { current_page: 1, total_pages: 3, slides: [4] },
  { current_page: 2, total_pages: 3, slides: [14] },
  { current_page: 3, total_pages: 3, slides: [] },
  { current_page: 1, total_pages: 1, slides: [] },
])('on page $current_page of $total_pages the slides $slides ask for the next', ({ slides, ...page }) => {
  const pagination = { ...page, per_page: 10, total_records: 30 };
  expect([...Array(30).keys()].filter((index) => isNextPageSlide(index, pagination))).toEqual(slides);
});
