/*
 * Draws bar scenes as SVG text: a wine rack, a cocktail and a row of beers. The helpers draw
 * single objects and take their colours as arguments, while the exported functions choose those
 * colours from the generator and place the objects. Glasses and bottles have their origin at the
 * middle of the base, so the given y is the surface they stand on. Shapes are painted in the order
 * they are joined, and the order of the draws decides what a given seed looks like.
 */
import type { Random } from '../../demo/Random';
import {
  backdrop,
  canvas,
  circle,
  ellipse,
  fade,
  glow,
  group,
  path,
  rect,
  repeat,
  rounded,
  stroke,
} from '../shapes';

/**
 * A bottle is 48 wide and 204 high including its cap; the shelves in wineRack are spaced for that
 * height.
 */
const bottle = (x: number, y: number, glass: string, label: string, cap: string) =>
  [
    path(`M${x - 24} ${y}V${y - 112}q0-22 15-34V${y - 196}h18V${y - 146}q15 12 15 34V${y}Z`, glass),
    rect(x - 10, y - 204, 20, 34, cap),
    rect(x - 24, y - 84, 48, 46, label),
    rect(x - 16, y - 68, 32, 4, glass, 'opacity="0.6"'),
    rect(x - 18, y - 130, 6, 120, '#ffffff', 'opacity="0.18"'),
  ].join('');

/**
 * The bowl is painted first and the wine over it, up to 196 above the base. The rim is at 250, so
 * at size 1.25 the glass is about 312 high.
 */
const wineGlass = (x: number, y: number, wine: string, size = 1) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    path('M-58 -250Q-70 -130 0 -122T58 -250Z', '#ffffff', 'opacity="0.28"'),
    path('M-61 -196Q-58 -130 0 -127T61 -196Z', wine),
    ellipse(0, -196, 61, 9, wine) + ellipse(0, -196, 61, 9, '#ffffff', 'opacity="0.25"'),
    stroke('M0 -122V-10', '#ffffff', 7, 'opacity="0.55"'),
    ellipse(0, -6, 50, 9, '#ffffff', 'opacity="0.55"'),
    stroke('M-42 -236q-4 44 6 70', '#ffffff', 6, 'opacity="0.5"'),
  );

export const wineRack = (random: Random) => {
  const [wall, wood] = random.pick([
    ['#3b1f24', '#7a4a30'],
    ['#26332f', '#8a6038'],
    ['#3a2d27', '#a06a3f'],
  ] as const);
  const wine = random.pick(['#8c1d3a', '#8c1d3a', '#f1d27b', '#e98d8a']);
  return canvas(
    backdrop([wall, '#150d10']),
    repeat(2, (row) => {
      // The shelves lie at 222 and 458. The lower bottles reach up to 458 - 204 = 254, just below
      // the upper shelf's shadow, which ends at 252. Taller bottles need a larger step.
      const y = 222 + row * 236;
      return (
        repeat(12, (index) =>
          bottle(
            36 + index * 66,
            y,
            random.pick(['#1f3d2b', '#3a1420', '#24323f', '#5b4a1c']),
            random.pick(['#f3e6c8', '#ffffff', '#d9b45f', '#c8553d']),
            random.pick(['#b5302c', '#c9a45c', '#22222a']),
          ),
        ) +
        rect(0, y, 800, 18, wood) +
        rect(0, y + 18, 800, 12, '#000000', 'opacity="0.3"')
      );
    }),
    glow(400, 330, 380, '#ffb765', 0.42),
    rect(0, 520, 800, 80, wood),
    rect(0, 520, 800, 8, '#ffffff', 'opacity="0.2"'),
    wineGlass(320, 560, wine, 1.25),
    wineGlass(486, 566, wine, 1.25),
  );
};

/**
 * The lowest centre is 420 and the largest radius 46, so the lights end at 466, above the bar's
 * edge at 468 in cocktail.
 */
const bokeh = (random: Random, colors: string[]) =>
  repeat(26, () =>
    circle(
      random.integer(0, 800),
      random.integer(0, 420),
      random.integer(12, 46),
      random.pick(colors),
      `opacity="${random.between(0.12, 0.4).toFixed(2)}"`,
    ),
  );

/**
 * Each of the eight segments spans about 42 of its 45 degrees, which leaves thin pale lines
 * between them.
 */
const citrus = (x: number, y: number, color: string) =>
  circle(x, y, 40, color) +
  circle(x, y, 33, '#fff7d6') +
  repeat(8, (index) =>
    group(
      `translate(${x} ${y}) rotate(${index * 45})`,
      path('M0 -3L10 -26Q0 -32 -10 -26Z', color, 'opacity="0.75"'),
    ),
  );

/**
 * Each function builds a glass upwards from y = 0, with the drink painted over the glass. They
 * draw no random numbers themselves, so the choice of glass doesn't shift later draws. The ice
 * cubes get their opacity by a text replacement, which relies on `rounded` returning a tag that
 * ends in "/>".
 */
const cocktails: ((drink: string, garnish: string) => string)[] = [
  (drink, garnish) =>
    path('M-150 -330H150L10 -160V-24H-10V-160Z', '#ffffff', 'opacity="0.25"') +
    path('M-124 -300H124L0 -166Z', drink) +
    ellipse(0, -18, 84, 13, '#ffffff', 'opacity="0.5"') +
    citrus(128, -334, garnish) +
    stroke('M-60 -360L20 -210', '#e8d9a8', 5) +
    circle(-40, -322, 15, '#d7263d'),
  (drink, garnish) =>
    path('M-88 -340H88L76 -14H-76Z', '#ffffff', 'opacity="0.25"') +
    path('M-84 -270H84L76 -18H-76Z', drink) +
    group('rotate(14)', rounded(-50, -210, 60, 60, 10, '#ffffff').replace('/>', ' opacity="0.4"/>')) +
    group('rotate(-12)', rounded(10, -150, 60, 60, 10, '#ffffff').replace('/>', ' opacity="0.35"/>')) +
    citrus(84, -340, garnish) +
    stroke('M-20 -60L36 -420', '#ffffff', 9) +
    repeat(4, (index) =>
      group(
        `translate(-50 -330) rotate(${-50 + index * 26})`,
        path('M0 0Q18 -34 0 -66Q-18 -34 0 0', '#5fae5b'),
      ),
    ),
  (drink, garnish) =>
    path('M-128 -300Q-120 -176 0 -170T128 -300Z', '#ffffff', 'opacity="0.3"') +
    path('M-124 -280Q-112 -180 0 -176T124 -280Z', drink) +
    ellipse(0, -282, 124, 18, '#fff5e6') +
    stroke('M0 -170V-24', '#ffffff', 9, 'opacity="0.55"') +
    ellipse(0, -18, 78, 12, '#ffffff', 'opacity="0.5"') +
    repeat(3, (index) => circle(-26 + index * 26, -286, 7, garnish)),
];

export const cocktail = (random: Random) => {
  // The first two colours are the background, and the other three light the room; the first light
  // also colours the bar's edge.
  const [top, bottom, ...lights] = random.pick([
    ['#2b1055', '#120826', '#ff5fa2', '#7a5cff', '#ffb15c'],
    ['#06283d', '#041320', '#47b5ff', '#ffd166', '#2ee6c9'],
    ['#4a1530', '#1b0712', '#ff7d5c', '#ffd08a', '#ff4d8d'],
    ['#123a2e', '#071a14', '#7fe0a2', '#ffe08a', '#58c7c1'],
  ] as const);
  const drink = random.pick(['#f2643d', '#e8b23a', '#d92e6a', '#4fc1b0', '#9a5fd0', '#f49ab0']);
  // The tallest part is the straw at 420. Scaled by 1.22 it ends about 32 below the top of the
  // picture, so a larger scale would soon cut it off.
  return canvas(
    backdrop([top, bottom]),
    bokeh(random, [...lights]),
    fade(0, 470, 800, 130, [bottom, '#000000']),
    rect(0, 468, 800, 4, lights[0] ?? '#fff', 'opacity="0.6"'),
    ellipse(400, 540, 190, 20, drink, 'opacity="0.3"'),
    glow(400, 320, 270, drink, 0.35),
    group(
      'translate(400 544) scale(1.22)',
      random.pick(cocktails)(drink, random.pick(['#f6c945', '#f28c28', '#9ccc4a'])),
    ),
  );
};

/**
 * The foam bubbles alternate between two heights. The rising bubbles look scattered but are fixed:
 * index 3 gives 87 % 70 = 17, so x is -17 and y is -126.
 */
const beerGlass = (x: number, y: number, beer: string, size = 1) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    path('M-62 -240H62L50 0H-50Z', beer),
    path('M-62 -240H62L60 -204H-60Z', '#fff6df'),
    repeat(6, (index) => circle(-52 + index * 21, -244 - (index % 2) * 8, 19, '#fff6df')),
    repeat(9, (index) =>
      circle(-34 + ((index * 29) % 70), -180 + index * 18, 3.5, '#ffffff', 'opacity="0.6"'),
    ),
    path('M-50 -196L-42 -10H-28L-34 -196Z', '#ffffff', 'opacity="0.25"'),
  );

export const beers = (random: Random) => {
  const wall = random.pick(['#2f4a44', '#4a3a33', '#22384f', '#5a2f2c']);
  const colors = random.sample(['#f0b42e', '#d4802a', '#8a4220', '#f6d35b', '#4a2418'], 3);
  return canvas(
    backdrop([wall, '#1b1a1d']),
    repeat(7, (row) =>
      repeat(9, (index) =>
        rect((index - (row % 2) / 2) * 96, row * 44, 92, 40, '#ffffff', 'opacity="0.045"'),
      ),
    ),
    repeat(3, (index) => {
      // The lamps hang at 160, 400 and 640, and each glow is centred just below its shade.
      const x = 160 + index * 240;
      return (
        stroke(`M${x} 0V70`, '#17161a', 5) +
        path(`M${x - 54} 120q6-50 54-50t54 50Z`, '#c9793f') +
        glow(x, 130, 190, '#ffc46b', 0.5)
      );
    }),
    rounded(110, 236, 580, 34, 17, '#c9793f'),
    rect(180, 250, 24, 190, '#b3682f') + rect(596, 250, 24, 190, '#b3682f'),
    repeat(5, (index) => {
      // The taps stand from 222 to 582, between the two posts. Handle and spout both overlap the
      // pipe, which spans 236 to 270, so that no gap shows.
      const x = 222 + index * 90;
      return (
        rounded(
          x - 11,
          156,
          22,
          90,
          9,
          random.pick(['#e4572e', '#f2c14e', '#2a9d8f', '#f4efe4', '#3a6ea5']),
        ) + rect(x - 6, 268, 12, 34, '#d9dce1')
      );
    }),
    rect(0, 500, 800, 100, '#7d4c2c') + rect(0, 500, 800, 8, '#ffffff', 'opacity="0.2"'),
    colors.map((color, index) => beerGlass(250 + index * 150, 540 + (index % 2) * 14, color, 0.92)).join(''),
  );
};
