/*
 * Packs route points into short text by writing each point as its difference from the one before.
 */
import type { Point } from '../demo/geography/quarters';

/** Writes an encoded polyline: deltas in 1/100000 degree, five bits per character. */
export const encodePolyline = (points: Point[]) => {
  const encode = (difference: number) => {
    // The sign moves into the lowest bit: 1 becomes 2, and -1 becomes 1.
    let rest = difference < 0 ? ~(difference << 1) : difference << 1;
    let text = '';
    // The lowest five bits go first, and 0x20 marks that more follow.
    for (; rest >= 0x20; rest >>= 5) text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    return text + String.fromCharCode(rest + 63);
  };
  // Starting at zero makes the first point absolute. Rounded values are kept, so rounding errors
  // don't add up along the line.
  let last: readonly [number, number] = [0, 0];
  return points
    .map(({ lat, lng }) => {
      const next = [Math.round(lat * 1e5), Math.round(lng * 1e5)] as const;
      const text = encode(next[0] - last[0]) + encode(next[1] - last[1]);
      last = next;
      return text;
    })
    .join('');
};
