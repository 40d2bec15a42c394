/*
 * Groups dated rows under translated section titles: a row's date gives its calendar period, the
 * period gives a title key, and the key picks the section.
 */
import { type CalendarPeriod, getCalendarPeriod } from '@/core/dates/calendarPeriod';
import type { DateInput } from '@/core/dates/dateLocale';

import type { CellDataPropType } from './CellDataPropType';

export type DatedCellData = CellDataPropType & { date: DateInput };

const titleKeys: Record<CalendarPeriod, string> = {
  today: 'notifications_today_section_title',
  yesterday: 'notifications_this_week_section_title',
  thisWeek: 'notifications_this_week_section_title',
  thisMonth: 'notifications_this_month_section_title',
  sameElse: 'notifications_before_section_title',
};

/** Rows are grouped by age, and the sections follow the order of their first rows. */
export const createSections = (rows: readonly DatedCellData[], t: (key: string) => string | undefined) => {
  const sections = new Map<string, DatedCellData[]>();
  for (const row of rows) {
    // Yesterday and thisWeek share a key, so one row each for today, yesterday and thisWeek give
    // two sections, the second holding two rows.
    const key = titleKeys[getCalendarPeriod(row.date)];
    const section = sections.get(key);
    if (section) section.push(row);
    else sections.set(key, [row]);
  }
  return [...sections].map(([key, data]) => ({ title: t(key), data }));
};
