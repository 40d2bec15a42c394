import { metresBetween } from './distance';
import type { Point } from './quarters';
import { between, type Corner, corners, nearest } from './streets';

type Route = { points: Point[]; metres: number };

/** A point on a street, with the two corners that it lies between. */
type StreetPoint = Point & { ends: Corner[] };

const projectOnto = (a: Corner, b: Corner, point: Point): StreetPoint => {
  // A degree of longitude is shorter than one of latitude by this factor.
  const scale = Math.cos((point.lat * Math.PI) / 180);
  const dot = (p: Point, q: Point) =>
    (p.lat - a.lat) * (q.lat - a.lat) + (p.lng - a.lng) * (q.lng - a.lng) * scale ** 2;
  const share = Math.min(Math.max(dot(point, b) / dot(b, b) || 0, 0), 1);
  return { ...between(a, b, share), ends: [a, b] };
};

const nearestStreetPoint = (point: Point) =>
  nearest(
    corners.flatMap((corner) => corner.ways.map(({ to }) => projectOnto(corner, to, point))),
    point,
  );

/**
 * Finds the shortest path through the street graph. It enters and leaves the graph in the middle of a block, because
 * the nearest corner may lie in the wrong direction.
 */
export const findRoute = (from: Point, to: Point): Route | undefined => {
  const start = nearestStreetPoint(from);
  const goal = nearestStreetPoint(to);
  const isSameBlock = start.ends.every((corner) => goal.ends.includes(corner));

  type Node = Corner | StreetPoint;
  const neighboursOf = (node: Node): Node[] => {
    if ('ends' in node) return isSameBlock ? [goal] : node.ends;
    return goal.ends.includes(node) ? [goal] : node.ways.map((way) => way.to);
  };

  const reached = new Map<Node, { metres: number; previous?: Node }>([[start, { metres: 0 }]]);
  const metresTo = (node: Node) => reached.get(node)?.metres ?? Infinity;
  const open = new Set<Node>([start]);
  while (open.size > 0) {
    const node = [...open].reduce((best, one) => (metresTo(one) < metresTo(best) ? one : best));
    open.delete(node);
    if (node === goal) break;
    for (const neighbour of neighboursOf(node)) {
      const metres = metresTo(node) + metresBetween(node, neighbour);
      if (metres >= metresTo(neighbour)) continue;
      reached.set(neighbour, { metres, previous: node });
      open.add(neighbour);
    }
  }

  if (!reached.has(goal)) return undefined;
  const points: Point[] = [];
  for (let node: Node | undefined = goal; node; node = reached.get(node)?.previous) points.unshift(node);
  return {
    points: [from, ...points, to],
    metres: metresBetween(from, start) + metresTo(goal) + metresBetween(goal, to),
  };
};
