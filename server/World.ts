import type { Item } from './catalogue/Item';
import { buildCatalogue } from './demo/buildCatalogue';

/** Names of slices that no file keeps. */
const passing = new Set<string>();

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Everything that one running server knows: the demo city, its clock, and what people have changed since. */
export class World {
  private slices: Record<string, unknown>;
  private clockOffset = 0;
  private today: Date;
  private builtCatalogue?: Item[];

  /** `folder` keeps uploaded pictures; without it they stay in memory. */
  constructor(
    restored: Record<string, unknown> = {},
    readonly folder?: string,
  ) {
    this.slices = restored;
    this.today = startOfDay(this.now());
  }

  now(): Date {
    return new Date(Date.now() + this.clockOffset);
  }

  /** The clock goes on from there, or is right again. The demo city keeps its dates until the next reset. */
  setClock(now?: Date) {
    this.clockOffset = now ? now.getTime() - Date.now() : 0;
  }

  /** All dates of the demo city are relative to the day of the last reset, or to today while the clock is right. */
  get catalogue(): Item[] {
    if (this.clockOffset === 0) this.moveTo(startOfDay(this.now()));
    return (this.builtCatalogue ??= buildCatalogue(this.today));
  }

  reset(now?: Date) {
    this.setClock(now);
    this.moveTo(startOfDay(this.now()));
    this.slices = {};
  }

  private moveTo(day: Date) {
    if (day.getTime() === this.today.getTime()) return;
    this.today = day;
    this.builtCatalogue = undefined;
  }

  slice<T>(name: string, seed: (world: World) => T): T {
    if (!(name in this.slices)) this.slices[name] = seed(this);
    return this.slices[name] as T;
  }

  serialise(): string {
    return JSON.stringify(
      Object.fromEntries(Object.entries(this.slices).filter(([name]) => !passing.has(name))),
    );
  }
}

/**
 * A part of what people can change, owned by one feature and seeded when it is first read. It survives a restart as
 * JSON, so it holds plain data only.
 */
export const slice =
  <T>(name: string, seed: (world: World) => T) =>
  (world: World): T =>
    world.slice(name, seed);

/** Gone with the server: what would grow old in a file, or must not lie in one. */
export const passingSlice = <T>(name: string, seed: (world: World) => T) => {
  passing.add(name);
  return slice(name, seed);
};
