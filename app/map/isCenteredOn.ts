import type { Coordinates } from '@/core/distance/Coordinates';

const agree = (a: number, b: number) => a.toPrecision(5) === b.toPrecision(5);

/** Compares five significant digits, since a map never reports exactly the centre that it was given. */
export const isCenteredOn = (center: Coordinates | undefined, position: Coordinates | undefined) =>
  !!center &&
  !!position &&
  agree(center.latitude, position.latitude) &&
  agree(center.longitude, position.longitude);
