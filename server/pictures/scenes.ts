/*
 * Draws every scene name as the same picture, a circle on a rectangle, whose hue is the one random
 * choice. The keys of the table are the names that a picture's path may use.
 */
import type { Random } from '../demo/Random';

type Scene = (random: Random) => string;

const plain: Scene = (random) => {
  const hue = random.whole(0, 360);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600"><rect width="800" height="600" fill="hsl(${hue},60%,70%)"/><circle cx="400" cy="320" r="160" fill="hsl(${hue},60%,45%)"/></svg>`;
};

export const scenes = {
  facade: plain,
  table: plain,
  oldTown: plain,
  wineRack: plain,
  terrace: plain,
  bowl: plain,
  fineTable: plain,
  foodTruck: plain,
  greenBowl: plain,
  portrait: plain,
  launch: plain,
} satisfies Record<string, Scene>;

export type SceneName = keyof typeof scenes;
