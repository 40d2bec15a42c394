import type { Point } from './quarters';
import { type Corner, corners, nearest } from './streets';

export type Route = { points: Point[]; metres: number };

/** Finds the shortest path through the street graph. */
export const findRoute = (from: Point, to: Point): Route | undefined => {
  const start = nearest(corners, from);
  const goal = nearest(corners, to);
  const reached = new Map<Corner, { metres: number; previous?: Corner }>([[start, { metres: 0 }]]);
  const open = new Set([start]);

  while (open.size > 0) {
    const metresTo = (corner: Corner) => reached.get(corner)?.metres ?? Infinity;
    const corner = [...open].reduce((best, one) => (metresTo(one) < metresTo(best) ? one : best));
    open.delete(corner);
    if (corner === goal) break;
    for (const way of corner.ways) {
      const metres = metresTo(corner) + way.metres;
      if (metres >= metresTo(way.to)) continue;
      reached.set(way.to, { metres, previous: corner });
      open.add(way.to);
    }
  }

  const end = reached.get(goal);
  if (!end) return undefined;
  const points: Point[] = [];
  for (let corner: Corner | undefined = goal; corner; corner = reached.get(corner)?.previous)
    points.unshift(corner);
  return { points: [from, ...points, to], metres: end.metres };
};
