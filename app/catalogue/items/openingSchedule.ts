import type { TimeOfDay } from '@/core/dates/timesOfDay';
import { type Weekday, weekdays } from '@/core/dates/weekdays';

import {
  ONE_TIME_INTERVAL_ATTRIBUTE_TYPE,
  TIME_INTERVALS_ATTRIBUTE_TYPE,
} from '../sections/attributes/attributeTypes';
import type { AttributeRecord, SectionRecord } from '../sections/sectionRecord';

/** A closing time at or before the opening time is on the next day. */
export type OpeningRange = { opening: TimeOfDay; closing: TimeOfDay };

/** A day without ranges is closed, and a missing day is unknown. */
export type OpeningSchedule = { [Day in Weekday]?: OpeningRange[] };

export const isOpeningHoursSection = ({ slug }: { slug?: string | null }) =>
  !!slug && (slug.includes('horaires') || slug.includes('opening_hours'));

const timeOfDay = (time: string): TimeOfDay => {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map((part) => Number.parseInt(part, 10));
  return { hours, minutes, seconds };
};

const rangesOf = (attribute: AttributeRecord): OpeningRange[] => {
  if (
    attribute.type !== TIME_INTERVALS_ATTRIBUTE_TYPE &&
    attribute.type !== ONE_TIME_INTERVAL_ATTRIBUTE_TYPE
  ) {
    throw new TypeError(`Opening hours of the type ${attribute.type}`);
  }
  return attribute.value.map(({ from, to }) => ({ opening: timeOfDay(from), closing: timeOfDay(to) }));
};

/** Returns no schedule unless an opening-hours section names a weekday. */
export const parseOpeningSchedule = (sections: readonly SectionRecord[]): OpeningSchedule | undefined => {
  const days = (sections.find(isOpeningHoursSection)?.attributes ?? []).flatMap((attribute) => {
    // The label may have a prefix or a suffix, as in "opening_monday".
    const day = weekdays.find((weekday) => attribute.default_label?.includes(weekday));
    return day ? [[day, rangesOf(attribute)] as const] : [];
  });
  return days.length > 0 ? Object.fromEntries(days) : undefined;
};
