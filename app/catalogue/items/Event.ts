import type { DateInput } from '@/core/dates/dateLocale';
import {
  formatDateRange,
  formatDateRangeForCarousel,
  getDateRange,
  isBetweenDates,
} from '@/core/dates/dateRanges';
import { parseOptionalDate } from '@/core/serialization/serializationHelpers';

import { Item } from './Item';
import type { EventRecord } from './itemRecord';

type EventDates = { startingAt: Date | null; endingAt: Date | null };
type CompleteDates = { startingAt: Date; endingAt: Date };

const isComplete = (dates: EventDates): dates is CompleteDates => !!dates.startingAt && !!dates.endingAt;

const isUpcoming = ({ endingAt }: EventDates) => !!endingAt && endingAt > new Date();

/** A range without a start sorts last. */
const byStart = (a: EventDates, b: EventDates) =>
  (a.startingAt?.getTime() ?? Infinity) - (b.startingAt?.getTime() ?? Infinity) || 0;

const datesText = (dates: EventDates, locale: string) => {
  if (isComplete(dates)) return formatDateRange(dates.startingAt, dates.endingAt, locale);
  const day = dates.startingAt ?? dates.endingAt;
  return getDateRange(day, day, locale) ?? '';
};

export class Event extends Item<EventRecord> {
  private builtDates?: readonly EventDates[];

  get isAnEvent() {
    return true as const;
  }

  /** This is the event's venue. */
  get placeID() {
    return this.record.place_id;
  }

  get hasPlace() {
    return !!this.placeID;
  }

  /** The ranges are sorted by their start. */
  get sortedDates() {
    return (this.builtDates ??= (this.record.dates ?? [])
      .map(({ starting_at, ending_at }) => ({
        startingAt: parseOptionalDate(starting_at),
        endingAt: parseOptionalDate(ending_at),
      }))
      .sort(byStart));
  }

  /** It is undefined when the server sent no list of dates. */
  get dates() {
    return this.record.dates ? this.sortedDates : undefined;
  }

  get hasDates() {
    return this.sortedDates.some(isComplete);
  }

  /** Returns the current range, or else the next one. */
  get nextUpcomingDate() {
    return this.sortedDates.filter(isComplete).find(isUpcoming) ?? null;
  }

  /** Returns one formatted string per range. */
  getEventDatesText(locale: string, { upcoming = false } = {}) {
    if (!this.hasDates) return null;
    const dates = upcoming ? this.sortedDates.filter(isUpcoming) : this.sortedDates;
    return dates.map((range) => datesText(range, locale));
  }

  getEventDatesTextForCarousel(locale: string) {
    const next = this.nextUpcomingDate;
    return next && formatDateRangeForCarousel(next.startingAt, next.endingAt, locale);
  }

  /** Tells whether the event takes place on any of the days. */
  matchesDates(days: Iterable<DateInput>) {
    const dates = this.sortedDates.filter(isComplete);
    return [...days].some((day) =>
      dates.some(({ startingAt, endingAt }) => isBetweenDates(day, startingAt, endingAt)),
    );
  }

  protected getDateToShare(locale: string) {
    const next = this.nextUpcomingDate;
    return next ? formatDateRange(next.startingAt, next.endingAt, locale) : undefined;
  }
}
