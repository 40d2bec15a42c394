import type { Texts } from '../../../demo/texts';
import type { SceneName } from '../../../images/scenes';

/** One date range: days from today, and the hours of the city's clock. An hour past 24 is the next morning. */
export type Range = { from: [day: number, hour: number]; to: [day: number, hour: number] };

export type EventPlan = {
  name: Texts;
  text: Texts;
  /** The place that hosts it, or else a street, by name. */
  at: string;
  when: (weekday: number) => Range[];
  /** In euros; nothing to pay when left out. */
  price?: number;
  tags: string[];
  /** HTML, in which "#item.name#" stands for the event's name. */
  programme?: Texts;
  scenes: SceneName[];
  isFeatured?: true;
  ownedBy?: string;
};

/** An evening, or an afternoon. */
export const once =
  (day: number, hour: number, length = 3) =>
  (): Range[] => [{ from: [day, hour], to: [day, hour + length] }];

/** The same hours on several days. */
export const several =
  (days: number[], hour: number, length = 3) =>
  (): Range[] =>
    days.flatMap((day) => once(day, hour, length)());

/** One long range, from the first morning to the last evening. */
export const through =
  (first: number, last: number, hour = 10, end = 18) =>
  (): Range[] => [{ from: [first, hour], to: [last, end] }];

/** Every week on one weekday, Sunday being 0, for the weeks to come. */
export const weekly =
  (day: number, hour: number, length = 5, weeks = 6) =>
  (weekday: number): Range[] =>
    Array.from({ length: weeks }, (_, week) => ((day - weekday + 7) % 7) + week * 7).flatMap((days) =>
      once(days, hour, length)(),
    );
