/** The slides from `first` to `last` are mounted. The others are empty and load no images. */
export type MountedSlides = {
  first: number;
  last: number;
  /** The carousel has come to rest on this slide and hasn't moved since. */
  restsOn?: number;
};

/** Offsets are rounded to pixels, so a position within this fraction of a slide counts as on it. */
const TOLERANCE = 0.02;

export const isOnSlide = (position: number, slide: number) => Math.abs(position - slide) <= TOLERANCE;

/** Mounting a slide can take longer than a frame, so a moving carousel mounts one only when it runs out. */
export const whileMoving = (mounted: MountedSlides, position: number, reach: number): MountedSlides => {
  const { first, last, restsOn } = mounted;
  if (restsOn !== undefined && isOnSlide(position, restsOn)) return mounted;

  const needed = { first: Math.floor(position) - 1, last: Math.ceil(position) + 1 };
  if (first <= needed.first && needed.last <= last) return restsOn === undefined ? mounted : { first, last };
  if (needed.last < first || last < needed.first) return needed;
  return {
    first: Math.min(needed.first, Math.max(first, needed.last - 2 * reach)),
    last: Math.max(needed.last, Math.min(last, needed.first + 2 * reach)),
  };
};

/** Returns the next step towards `reach` slides on each side. A step mounts one slide, so a swipe can interrupt. */
export const whileResting = (mounted: MountedSlides, reach: number): MountedSlides => {
  const { restsOn } = mounted;
  if (restsOn === undefined) return mounted;

  const first = Math.max(mounted.first, restsOn - reach);
  const last = Math.min(mounted.last, restsOn + reach);
  if (last < restsOn + reach) return { first, last: last + 1, restsOn };
  if (first > restsOn - reach) return { first: first - 1, last, restsOn };
  return first === mounted.first && last === mounted.last ? mounted : { first, last, restsOn };
};
