import { buildCatalogue } from './demo/buildCatalogue';
import type { Item } from './catalogue/Item';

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

  /** The clock goes on from there. The demo city keeps its dates until the next reset. */
  setClock(now: Date) {
    this.clockOffset = now.getTime() - Date.now();
  }

  /** All dates of the demo city are relative to the day of the last reset, or to today while the clock is right. */
  get catalogue(): Item[] {
    const today = startOfDay(this.now());
    if (this.clockOffset === 0 && today.getTime() !== this.today.getTime()) {
      this.today = today;
      this.builtCatalogue = undefined;
    }
    return (this.builtCatalogue ??= buildCatalogue(this.today));
  }

  reset(now?: Date) {
    this.clockOffset = now ? now.getTime() - Date.now() : 0;
    this.today = startOfDay(this.now());
    this.builtCatalogue = undefined;
    this.slices = {};
  }

  slice<T>(name: string, seed: (world: World) => T): T {
    if (!(name in this.slices)) this.slices[name] = seed(this);
    return this.slices[name] as T;
  }

  serialise(): string {
    return JSON.stringify(this.slices);
  }
}

/**
 * A part of what people can change, owned by one feature. It survives a restart as JSON, so it holds plain data
 * only. It is seeded when it is first read.
 */
export const slice =
  <T>(name: string, seed: (world: World) => T) =>
  (world: World): T =>
    world.slice(name, seed);
