/*
 * Draws head and shoulders portraits on a plain background. The builder takes the allowed
 * hairstyles and the chance of a beard, and returns a scene function that picks the rest with its
 * random. Hair, beard and brows share one colour.
 */
import type { Random } from '../../demo/Random';
import { canvas, circle, ellipse, path, rect, repeat, stroke } from '../shapes';
import { awnings } from './light';

/**
 * Each row pairs a skin colour with a hair colour, so the two are picked together.
 */
const complexions = [
  ['#f6d7b8', '#d9a05b'],
  ['#f6d7b8', '#a33b20'],
  ['#f0c6a0', '#6b3f22'],
  ['#e9b48a', '#4a2c1c'],
  ['#c98a5f', '#2b1d1d'],
  ['#8a5a3c', '#1f1616'],
] as const;

/**
 * These shapes are placed for the one fixed face centred at 400, 272, so moving the face means
 * redrawing them.
 */
const hairstyles = {
  short: (hair: string) =>
    path('M282 250Q276 120 400 116T518 250Q500 190 440 184Q340 182 310 206T282 250', hair),
  long: (hair: string) => path('M290 270Q286 146 400 142T510 270Q480 210 430 190Q360 240 290 270', hair),
  // The angle runs from half a turn to a full turn, which traces the upper half of an ellipse:
  // from x 282 over the top at 400, 122 to x 518.
  curls: (hair: string) =>
    repeat(13, (index) =>
      circle(
        400 + Math.cos(Math.PI + (index / 12) * Math.PI) * 118,
        226 + Math.sin(Math.PI + (index / 12) * Math.PI) * 104,
        42,
        hair,
      ),
    ) + ellipse(400, 160, 100, 48, hair),
  bun: (hair: string) =>
    circle(400, 98, 46, hair) + path('M284 256Q280 126 400 124T516 256Q490 176 400 174T284 256', hair),
};

const portrait = (styles: (keyof typeof hairstyles)[], beardChance: number) => (random: Random) => {
  const [skin, hair] = random.pick(complexions);
  const shirt = random.pick(awnings);
  const style = random.pick(styles);
  const face = ellipse(400, 272, 104, 124, skin);
  // Long hair needs a second shape behind the neck and face, so it is painted before them, while
  // the front hair comes after.
  return canvas(
    rect(
      0,
      0,
      800,
      600,
      random.pick(['#f6c945', '#8fcbd8', '#f2a7bd', '#a5c865', '#c7b6ea', '#f4a574', '#d9e2dc']),
    ),
    style === 'long' ? path('M262 480Q250 110 400 108T538 480Z', hair) : '',
    rect(360, 360, 80, 90, skin) + rect(360, 388, 80, 26, '#000000', 'opacity="0.12"'),
    path('M180 600Q190 440 330 426Q400 470 470 426Q610 440 620 600Z', shirt),
    ellipse(294, 284, 18, 28, skin) + ellipse(506, 284, 18, 28, skin),
    face,
    hairstyles[style](hair),
    random.chance(beardChance)
      ? path('M298 290Q306 404 400 408T502 290Q480 336 400 322Q320 336 298 290', hair)
      : '',
    circle(360, 280, 9, '#2b1d1d') + circle(440, 280, 9, '#2b1d1d'),
    stroke('M340 256q18-12 36-2M424 254q18-10 36 2', hair, 7),
    stroke('M400 290q-10 24 4 28', '#000000', 5, 'opacity="0.2"'),
    stroke('M364 340q36 32 72 0', '#ffffff', 10),
    circle(336, 318, 15, '#e4572e', 'opacity="0.2"') + circle(464, 318, 15, '#e4572e', 'opacity="0.2"'),
    random.chance(0.25)
      ? `<g fill="none" stroke="#2c2a33" stroke-width="6">${circle(358, 282, 31, 'none')}${circle(442, 282, 31, 'none')}</g>` +
          stroke('M389 280h22', '#2c2a33', 6)
      : '',
  );
};

/**
 * A repeated style counts as a weight: long is two entries of three.
 */
export const woman = portrait(['long', 'long', 'bun'], 0);
export const man = portrait(['short', 'short', 'curls'], 0.6);
