/*
 * Checks how rows are grouped by date, under a fixed clock because the result depends on the
 * current day. `sectionsOf` flattens each section to its title followed by its ids, which are the
 * dates themselves.
 */
import { createSections } from './createSections';

const TITLES = {
  notifications_today_section_title: 'today',
  notifications_this_week_section_title: 'this week',
  notifications_this_month_section_title: 'this month',
  notifications_before_section_title: 'before',
};

const sectionsOf = (...dates: string[]) =>
  createSections(
    dates.map((date) => ({ id: date, date })),
    (key) => TITLES[key as keyof typeof TITLES],
  ).map(({ title, data }) => [title, ...data.map(({ id }) => id)]);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('groups rows by age and keeps their order', () => {
  // This date is a Thursday.
  jest.setSystemTime(new Date(2021, 2, 18, 12));
  // 18 February is only 28 days back, but it belongs to another month and so lands in 'before'.
  expect(
    sectionsOf('2021-03-18', '2021-03-17', '2021-03-16', '2021-03-09', '2021-02-18', '2020-03-18'),
  ).toEqual([
    ['today', '2021-03-18'],
    ['this week', '2021-03-17', '2021-03-16'],
    ['this month', '2021-03-09'],
    ['before', '2021-02-18', '2020-03-18'],
  ]);
  // Sections follow the order of the rows, not their age.
  expect(sectionsOf('2020-03-18', '2021-03-18')).toEqual([
    ['before', '2020-03-18'],
    ['today', '2021-03-18'],
  ]);
});

test('on the first of January, yesterday was another year', () => {
  jest.setSystemTime(new Date(2021, 0, 1, 12));
  // Being one day old doesn't make it 'this week'.
  expect(sectionsOf('2020-12-31')).toEqual([['before', '2020-12-31']]);
});
