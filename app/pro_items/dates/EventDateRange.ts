import type { Event } from '@/catalogue/items/Event';

type Dates = { startingDate?: Date | null; endingDate?: Date | null };

/** The id only identifies the row, and is never sent. */
export type EventDateRange = Dates & { id: number };

let lastID = 0;

export const newDateRange = (dates: Dates = {}): EventDateRange => ({ id: ++lastID, ...dates });

/** Stored ranges count down from -1, so that a reloaded event keeps its rows. */
export const storedDateRanges = (dates: Event['sortedDates']): readonly EventDateRange[] =>
  dates.map(({ startingAt, endingAt }, index) => ({
    id: -1 - index,
    startingDate: startingAt,
    endingDate: endingAt,
  }));

/** Moving the start past the end clears the end. A start that isn't chosen yet counts as now. */
export const changeDateRange = (ranges: readonly EventDateRange[], changed: EventDateRange) => {
  const { startingDate, endingDate } = changed;
  const keepsEnd = !!endingDate && (startingDate ?? new Date()) <= endingDate;
  return ranges.map((range) =>
    range.id === changed.id ? { ...changed, endingDate: keepsEnd ? endingDate : null } : range,
  );
};

/** An event needs at least one range. Ranges must be complete, and may touch but not overlap. */
export const areDateRangesValid = (ranges: readonly Dates[]) => {
  const complete = ranges
    .flatMap(({ startingDate: start, endingDate: end }) => (start && end ? { start, end } : []))
    .sort((a, b) => a.start.getTime() - b.start.getTime());
  if (complete.length === 0 || complete.length < ranges.length) return false;
  return complete.every(({ end }, index) => end <= (complete[index + 1]?.start ?? end));
};

const secondsOf = (date?: Date | null) => (date ? Math.floor(date.getTime() / 1000) : null);

/** Compares position by position, to the second, which is all that the server stores. */
export const areDateRangesEqual = (a: readonly Dates[], b: readonly Dates[]) =>
  a.length === b.length &&
  a.every(
    ({ startingDate, endingDate }, index) =>
      secondsOf(startingDate) === secondsOf(b[index]?.startingDate) &&
      secondsOf(endingDate) === secondsOf(b[index]?.endingDate),
  );
