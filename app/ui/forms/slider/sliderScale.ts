import { round } from '@/core/numbers/mathUtils';

export type Range = { min: number; max: number };
export type Scale = Range & { step: number };

/** Adding up decimal steps gives values such as 0.30000000000000004, which this precision removes. */
const DECIMALS = 6;

/** Returns the nearest step. The upper end can be chosen even when it is no whole number of steps from the lower. */
export const snapToScale = (value: number, { min, max, step }: Scale) => {
  if (value >= max) return max;
  if (value <= min) return min;
  const stepped = step > 0 ? min + Math.round((value - min) / step) * step : value;
  return Math.min(round(stepped, DECIMALS), max);
};

/** Returns the value's position on the track, from 0 to 1. */
export const fractionOf = (value: number, { min, max }: Range) =>
  max > min ? Math.min(Math.max((value - min) / (max - min), 0), 1) : 0;
