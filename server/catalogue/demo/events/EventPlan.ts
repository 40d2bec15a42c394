import type { Texts } from '../../../demo/texts';
import type { SceneName } from '../../../images/scenes';

/** A range has day offsets from today and local hours. An hour past 24 is on the next morning. */
export type Range = { from: [day: number, hour: number]; to: [day: number, hour: number] };

export type EventPlan = {
  name: Texts;
  text: Texts;
  /** This is the name of the hosting place or of a street. */
  at: string;
  when: (weekday: number) => Range[];
  /** The price is in euros. An event without one is free. */
  price?: number;
  tags: string[];
  /** In this HTML, "#item.name#" is a placeholder for the event's name. */
  programme?: Texts;
  /** The first scene is the cover. */
  scenes: SceneName[];
  isFeatured?: true;
  ownedBy?: string;
};

/** Builds a single range within one day. */
export const once =
  (day: number, hour: number, length = 3) =>
  (): Range[] => [{ from: [day, hour], to: [day, hour + length] }];

/** Repeats the same hours on several days. */
export const several =
  (days: number[], hour: number, length = 3) =>
  (): Range[] =>
    days.flatMap((day) => once(day, hour, length)());

/** Builds one range from the first morning to the last evening. */
export const through =
  (first: number, last: number, hour = 10, end = 18) =>
  (): Range[] => [{ from: [first, hour], to: [last, end] }];

/** Repeats on one weekday (Sunday is 0) for the coming weeks. */
export const weekly =
  (day: number, hour: number, length = 5, weeks = 6) =>
  (weekday: number): Range[] =>
    Array.from({ length: weeks }, (_, week) => ((day - weekday + 7) % 7) + week * 7).flatMap((days) =>
      once(days, hour, length)(),
    );
