type Seed<T> = (world: World) => T;

const sliceNames = new Set<string>();
const transientNames = new Set<string>();

const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** Holds the state of one running server: its clock and the slices that the features define. */
export class World {
  private slices: Record<string, unknown>;
  private clockOffset = 0;
  private pinnedDay: Date;

  /** Uploads are stored in `folder`, or in memory when there is none. */
  constructor(
    restored: Record<string, unknown> = {},
    readonly folder?: string,
  ) {
    this.slices = restored;
    this.pinnedDay = startOfDay(this.now());
  }

  now(): Date {
    return new Date(Date.now() + this.clockOffset);
  }

  /** Returns the ISO date that lies `duration` milliseconds in the past. */
  ago(duration: number): string {
    return new Date(this.now().getTime() - duration).toISOString();
  }

  /** The clock keeps running from `now`. Without an argument it returns to the real time. */
  setClock(now?: Date) {
    this.pinnedDay = this.demoDay;
    this.clockOffset = now ? now.getTime() - Date.now() : 0;
  }

  /**
   * Demo dates are relative to this day. It follows the real date, but stays put while a test has set the clock, so
   * that the test can move past the end of an event.
   */
  get demoDay(): Date {
    return this.clockOffset === 0 ? startOfDay(this.now()) : this.pinnedDay;
  }

  reset(now?: Date) {
    this.setClock(now);
    this.pinnedDay = startOfDay(this.now());
    this.slices = {};
  }

  slice<T>(name: string, seed: Seed<T>): T {
    if (!(name in this.slices)) this.slices[name] = seed(this);
    return this.slices[name] as T;
  }

  serialize(): string {
    return JSON.stringify(
      Object.fromEntries(Object.entries(this.slices).filter(([name]) => !transientNames.has(name))),
    );
  }
}

/**
 * Defines a feature's mutable state, which is seeded on its first read and again after a reset. It is persisted as
 * JSON, so it must hold plain data.
 */
export const slice = <T>(name: string, seed: Seed<T>) => {
  if (sliceNames.has(name)) throw new Error(`Two slices are named "${name}".`);
  sliceNames.add(name);
  return (world: World): T => world.slice(name, seed);
};

/** Defines a slice that is not persisted, for secrets and for what means nothing after a restart. */
export const transientSlice = <T>(name: string, seed: Seed<T>) => {
  transientNames.add(name);
  return slice(name, seed);
};

/** Defines read-only demo data, which is built on its first read and again when the demo day changes. */
export const perDemoDay = <T>(build: (day: Date) => T) => {
  const cache = new WeakMap<World, { time: number; data: T }>();
  return (world: World): T => {
    const day = world.demoDay;
    const cached = cache.get(world);
    if (cached?.time === day.getTime()) return cached.data;
    const data = build(day);
    cache.set(world, { time: day.getTime(), data });
    return data;
  };
};
