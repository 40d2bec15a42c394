/*
 * Draws indoor and sports scenes as SVG text, each exported function taking the random source and
 * returning a finished canvas. The room scenes share a list of wall and wood pairs, while the
 * others bring their own palettes or take a light from the light module. Layers are painted from
 * back to front, so their order decides what hides what. Repeated things such as pots, swimmers
 * and players are drawn around a local origin and placed by a group's transform. Colours are
 * picked in the order the code runs, so reordering draws changes the picture for a seed.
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
import { anyLight, awnings, plasters } from './light';

/**
 * Pairs of a wall colour and the wood that goes with it, read by position as wall first and wood
 * second. They are picked as a pair so that the two always match.
 */
const cosy = [
  ['#f1dfc6', '#8a5a3c'],
  ['#d7e2dc', '#5f4636'],
  ['#e9cfc3', '#70432f'],
  ['#2f4858', '#a06a3f'],
  ['#44334a', '#b57b4b'],
] as const;

/**
 * Fills four shelves from left to right, then paints the uprights, the floor, a lamp and an
 * armchair over them.
 */
export const bookshelf = (random: Random) => {
  const [wall, wood] = random.pick(cosy);
  const spines = [
    '#b5302c',
    '#1f5f5b',
    '#f2c14e',
    '#23407a',
    '#f4efe4',
    '#7a2f5c',
    '#e08a4a',
    '#3f8a55',
    '#2b2b33',
  ];
  const chair = random.pick(awnings);
  // The uprights come after the books and hide whatever reaches the right edge. The chair's
  // cushion gets its opacity by editing the text that rounded returns, which relies on that text
  // ending its tag with "/>"; if it didn't, replace would change nothing and the cushion would be
  // solid white.
  return canvas(
    backdrop([wall, wall]),
    repeat(4, (row) => {
      const y = 130 + row * 120;
      // A running position for the next item. Widths vary, so it can't be computed from an index,
      // and it starts at 24 to clear the 14 wide upright.
      let x = 24;
      let books = '';
      // Only the start of an item is checked. A book starting at 769 with the largest width of 30
      // ends at 799, within the 800. Both branches move x forward, which is what ends the loop.
      while (x < 770) {
        // Both numbers are drawn before the choice between plant and book, so a plant uses them up
        // too without needing them.
        const [width, height] = [random.integer(14, 30), random.integer(62, 100)];
        if (random.chance(0.05)) {
          books +=
            ellipse(x + 26, y - 24, 22, 24, random.pick(['#c27b54', '#f4efe4'])) +
            repeat(4, (leaf) => ellipse(x + 10 + leaf * 11, y - 62, 9, 22, '#4e8f5a'));
          // The plant's leaves span from x + 1 to x + 52, so a step of 60 leaves a small gap
          // before the next item.
          x += 60;
        } else {
          const color = random.pick(spines);
          books +=
            rect(x, y - height, width, height, color) +
            rect(x, y - height + 12, width, 5, '#ffffff', 'opacity="0.45"') +
            rect(x, y - 18, width, 4, '#ffffff', 'opacity="0.3"');
          // Books stand 2 apart, with an occasional gap of 20 that breaks up the row.
          x += width + (random.chance(0.1) ? 20 : 2);
        }
      }
      return books + rect(0, y, 800, 14, wood) + rect(0, y + 14, 800, 7, '#000000', 'opacity="0.18"');
    }),
    repeat(3, (index) => rect(index * 393, 0, 14, 540, wood)),
    fade(0, 520, 800, 80, [wood, '#3a241a']),
    glow(640, 330, 250, '#ffdc8f', 0.6),
    stroke('M680 560V330q0-40-46-40', '#2c2a33', 7) + path('M588 330q6-54 46-54t46 54Z', '#f6d98f'),
    path('M250 560V440q0-76 96-76t96 76V560Z', chair) +
      rounded(214, 456, 66, 110, 24, chair) +
      rounded(412, 456, 66, 110, 24, chair) +
      rounded(270, 474, 152, 56, 16, '#ffffff').replace('/>', ' opacity="0.2"/>') +
      rect(240, 562, 12, 26, '#2c2a33') +
      rect(440, 562, 12, 26, '#2c2a33'),
  );
};

/**
 * Three shelves with six pots each, every pot combining a random shape with a random glaze.
 */
export const ceramics = (random: Random) => {
  const [wall, wood] = random.pick(cosy);
  // Narrowing eight glazes to five per picture gives each one its own limited palette, from which
  // the pots then pick.
  const glazes = random.sample(
    ['#c27b54', '#f4efe4', '#6a8f7b', '#33506b', '#e0a84a', '#d98aa0', '#2b2b33', '#8fc1c4'],
    5,
  );
  // Outlines with the base at y = 0 and centred on x = 0, so that they stand on the shelf they are
  // moved to. The tallest is 140, which fits the 153 between one shelf's shadow and the next
  // shelf.
  const pots = [
    'M-34 0Q-60 -60 -22 -96V-120H22V-96Q60 -60 34 0Z',
    'M-44 0V-74H44V0Z',
    'M-24 0Q-64 -44 -50 -84H50Q64 -44 24 0Z',
    'M-20 0Q-52 -50 -10 -90V-140H10V-90Q52 -50 20 0Z',
    'M-16 0L-56 -62H56L16 0Z',
  ];
  return canvas(
    backdrop([wall, wall]),
    repeat(3, (row) => {
      const y = 186 + row * 178;
      return [
        repeat(6, (index) => {
          const glaze = random.pick(glazes);
          const shape = random.pick(pots);
          // The shine is the same outline squeezed to 0.4 of its width and shifted 12 left: an
          // edge at 44 lands at 5.6 and one at -44 at -29.6, so it stays within the pot. Branches
          // reach up 176 and pass in front of the shelf above, which was painted with the previous
          // row.
          return group(
            `translate(${80 + index * 128} ${y})`,
            ellipse(10, 0, 56, 9, '#000000', 'opacity="0.18"'),
            path(shape, glaze),
            path(shape, '#ffffff', 'opacity="0.16" transform="translate(-12 0) scale(0.4 1)"'),
            rect(-30, -42, 60, 6, '#ffffff', 'opacity="0.4"'),
            random.chance(0.3)
              ? repeat(5, (leaf) =>
                  stroke(
                    `M0 -110Q${-30 + leaf * 15} -150 ${-50 + leaf * 25} -176`,
                    leaf % 2 ? '#6aa84f' : '#4e8f3e',
                    6,
                  ),
                )
              : '',
          );
        }),
        rect(0, y, 800, 16, wood),
        rect(0, y + 16, 800, 9, '#000000', 'opacity="0.16"'),
      ].join('');
    }),
    glow(150, 40, 420, '#fff1c9', 0.4),
  );
};

/**
 * Seven garments on a rail, with a mirror, a suitcase and shoes around them.
 */
export const clothesRail = (random: Random) => {
  const [wall, wood] = random.pick(cosy);
  const colors = ['#e4572e', '#f2c14e', '#2a9d8f', '#d98aa0', '#33506b', '#f4efe4', '#8e3b8a', '#6a8f4a'];
  return canvas(
    backdrop([wall, wall]),
    rect(0, 500, 800, 100, wood),
    rounded(560, 50, 180, 210, 90, '#dbeaf0') +
      stroke('M560 140a90 90 0 0 1 180 0v30a90 90 0 0 1-180 0Z', '#c9a45c', 10),
    stroke('M70 170H520M90 170V520M500 170V520', '#2c2a33', 11),
    repeat(7, (index) => {
      // Garments hang 58 apart but are 84 wide at the sleeves, so each overlaps the one before it.
      // The last is centred at 470, before the rail's post at 500.
      const x = 122 + index * 58;
      const color = random.pick(colors);
      // The shortest hem is at 206 + 150 = 356. The stripes end at 347 and the dots earlier, so
      // the patterns fit any length; a smaller minimum would let them hang below the hem.
      const length = random.integer(150, 260);
      // 0 means stripes and 1 means dots; any other value leaves the garment plain.
      const pattern = random.integer(0, 2);
      return [
        stroke(`M${x} 170v16M${x - 26} 210L${x} 186L${x + 26} 210`, '#8a5a3c', 6),
        path(
          `M${x - 28} 206L${x} 196L${x + 28} 206L${x + 42} 280L${x + 26} 286V${206 + length}H${x - 26}V286L${x - 42} 280Z`,
          color,
        ),
        pattern === 0
          ? repeat(6, (line) => rect(x - 26, 230 + line * 22, 52, 7, '#ffffff', 'opacity="0.4"'))
          : '',
        pattern === 1
          ? repeat(9, (dot) =>
              circle(x - 16 + (dot % 3) * 16, 240 + Math.floor(dot / 3) * 34, 5, '#ffffff', 'opacity="0.6"'),
            )
          : '',
        rect(x + 20, 216, 6, length - 12, '#000000', 'opacity="0.12"'),
      ].join('');
    }),
    group(
      'translate(650 520)',
      rounded(-80, -130, 170, 96, 10, '#8a5a3c'),
      rect(-80, -96, 170, 8, '#c9a45c'),
      rounded(-66, -38, 144, 40, 6, '#2c2a33'),
      path('M-30 -130q0-34 34-34t34 34', 'none', 'stroke="#5b3b2c" stroke-width="9"'),
    ),
    repeat(3, (index) =>
      path(`M${120 + index * 120} 540q0-26 18-26h14q4 16 44 20v12h-76Z`, random.pick(colors)),
    ),
  );
};

export const bedroom = (random: Random) => {
  const light = anyLight(random);
  const [wall, wood] = random.pick(cosy);
  const blanket = random.pick(['#e4572e', '#2a9d8f', '#f2b134', '#d1345b', '#3a6ea5']);
  // Draws the glow first, so the lamp and the table stand in front of it. The glow is stronger
  // when it is dark outside. The two calls, at 186 and 614, mirror each other around the bed's
  // centre at 400.
  const nightstand = (x: number) =>
    glow(x, 330, 150, '#ffdc8f', light.isDark ? 0.8 : 0.45) +
    rounded(x - 38, 410, 76, 100, 6, wood) +
    stroke(`M${x} 408V360`, '#2c2a33', 6) +
    path(`M${x - 32} 364l16-56h32l16 56Z`, '#ffe2a0');
  // The view is painted straight onto the wall, then framed, and the curtains cover its sides. The
  // bed is built from headboard to blanket, so each piece covers the end of the one beneath.
  return canvas(
    backdrop([wall, wall]),
    fade(270, 44, 260, 200, light.sky),
    circle(random.integer(310, 490), 100, 20, light.sun),
    path('M270 190Q350 140 420 176T530 160V244H270Z', light.near),
    repeat(5, (index) => {
      // The height of 244 - y makes every house end at the window's lower edge, wherever its roof
      // starts. Five houses 52 apart run from 272 to 528, inside the frame of 270 to 530.
      const [x, y] = [272 + index * 52, 200 + (index % 2) * 12];
      return rect(x, y, 48, 244 - y, plasters[index] ?? '') + path(`M${x - 2} ${y}l26-20 26 20Z`, '#b4583f');
    }),
    stroke('M270 44H530V244H270ZM400 44V244', '#ffffff', 9),
    path('M226 28H290Q270 150 252 262H226ZM574 28H510Q530 150 548 262H574Z', blanket),
    fade(0, 490, 800, 110, [wood, '#4a2f22']),
    nightstand(186) + nightstand(614),
    rounded(240, 292, 320, 160, 28, wood),
    path('M250 390H550L600 500V548H200V500Z', '#ffffff'),
    rounded(264, 336, 130, 66, 24, '#f6ead8') + rounded(406, 336, 130, 66, 24, '#f6ead8'),
    rounded(362, 358, 76, 56, 16, blanket),
    path('M226 436H574L606 500V566H194V500Z', blanket),
    path('M226 436H574L584 456H216Z', '#ffffff', 'opacity="0.35"') +
      rect(194, 500, 412, 66, '#000000', 'opacity="0.14"'),
  );
};

export const climbing = (random: Random) => {
  const wall = random.pick([
    ['#f4efe4', '#d9e2e6'],
    ['#9fd8d0', '#6fbdb6'],
    ['#f2c14e', '#e9a93a'],
    ['#e9dccb', '#d4c2ab'],
  ] as const);
  const holds = ['#ef476f', '#06b6a0', '#118ab2', '#ff9f1c', '#8338ec', '#2b2b33'];
  // The bolt holes form a grid of ten columns and eight rows. The climber is painted after the
  // holds, and the rope begins far above the top edge so that its end stays out of sight even when
  // the figure tilts by 14 degrees. The mat comes last and covers the lowest row of holes.
  return canvas(
    backdrop(wall),
    path('M0 0H300L210 600H0Z', '#000000', 'opacity="0.07"') +
      path('M800 0H560L660 330L560 600H800Z', '#ffffff', 'opacity="0.22"'),
    repeat(80, (index) =>
      circle(30 + (index % 10) * 82, 30 + Math.floor(index / 10) * 76, 4, '#000000', 'opacity="0.16"'),
    ),
    repeat(46, () => {
      // Holds are placed down to 540 only, so their centres stay above the mat that starts at 556.
      const [x, y, size] = [random.integer(10, 790), random.integer(10, 540), random.between(0.6, 1.5)];
      return group(
        `translate(${x} ${y}) rotate(${random.integer(0, 360)}) scale(${size.toFixed(2)})`,
        path('M-24 4Q-26 -20 0 -18T26 2Q14 20 -6 16T-24 4', random.pick(holds)),
        circle(0, 0, 4, '#ffffff', 'opacity="0.6"'),
      );
    }),
    group(
      `translate(400 300) scale(1.5) rotate(${random.integer(-14, 14)})`,
      stroke('M0 -300V20', '#e4572e', 4),
      stroke('M-8 -44L-54 -96M10 -44L48 -104', '#c98a5f', 13),
      path('M-26 -48Q0 -64 28 -48L22 24H-20Z', random.pick(awnings)),
      circle(2, -72, 18, '#2b1d1d'),
      stroke('M-10 24L-52 54L-36 104M12 24L44 44L60 92', '#2c2a33', 17),
    ),
    rect(0, 556, 800, 44, '#23407a'),
  );
};

export const pool = (random: Random) => {
  const [light, deep] = random.pick([
    ['#7fdbe6', '#2fa6c4'],
    ['#8fe3d2', '#2c9f9a'],
    ['#9ad0f5', '#3a7fc4'],
  ] as const);
  // Rope floats repeat as two red and two white, and 27 of them, 30 apart, cover the full width.
  return canvas(
    backdrop([light, deep]),
    repeat(44, () => {
      const [x, y] = [random.integer(0, 760), random.integer(0, 590)];
      return stroke(`M${x} ${y}q16-12 32 0t32 0`, '#ffffff', 4, 'opacity="0.3"');
    }),
    repeat(4, (lane) =>
      repeat(27, (index) =>
        rounded(index * 30, 90 + lane * 140, 25, 13, 6, index % 4 < 2 ? '#ef476f' : '#ffffff'),
      ),
    ),
    repeat(4, (lane) => rect(60, 22 + lane * 140, 700, 12, '#12506b', 'opacity="0.22"')),
    repeat(2, (index) => {
      const cap = random.pick(['#f2c14e', '#ef476f', '#ffffff', '#2b2b33']);
      // The swimmers are at 160 and 440, halfway between the ropes at 90 and 230 and those at 370
      // and 510. The head is on the right of the local drawing, so they swim to the right.
      return group(
        `translate(${random.integer(240, 600)} ${160 + index * 280})`,
        ellipse(-76, 0, 100, 20, '#ffffff', 'opacity="0.5"'),
        stroke('M-100 -8L-40 0M-100 10L-40 2', '#d69a6e', 12),
        ellipse(-14, 0, 50, 20, random.pick(awnings)),
        stroke('M20 -12L82 -36', '#d69a6e', 13),
        stroke('M10 14L-30 44', '#d69a6e', 13),
        circle(48, 0, 19, cap),
      );
    }),
    rect(0, 0, 26, 600, '#f4efe4') + repeat(4, (lane) => rounded(6, 4 + lane * 140, 40, 46, 6, '#ffffff')),
  );
};

export const pitch = (random: Random) => {
  const light = anyLight(random);
  const [home, away] = random.pick([
    ['#d7263d', '#ffffff'],
    ['#23407a', '#f2c14e'],
    ['#2a9d8f', '#2b2b33'],
  ] as const);
  // The point x, y is on the ground between the feet, and the figure rises from there. The size
  // shows depth, so it should grow with y: about 0.85 at 410 and 1.4 at 560.
  const player = (x: number, y: number, size: number, shirt: string) =>
    group(
      `translate(${x} ${y}) scale(${size})`,
      ellipse(0, 2, 34, 7, '#000000', 'opacity="0.25"'),
      stroke('M-6 -40L-22 0M8 -40L26 -14', random.pick(['#e9b48a', '#8a5a3c', '#c98a5f']), 10),
      path('M-16 -92H18L14 -38H-14Z', shirt),
      stroke('M-14 -84L-34 -58M16 -84L38 -70', shirt, 9),
      circle(2, -108, 13, '#2b1d1d'),
    );
  // The crowd is three rows of 50, coloured from both teams' shirts and some neutral tones. The
  // grass stripes widen from 100 at the top to 160 at the bottom to give perspective, and the edge
  // at 400 stays vertical, in line with the halfway mark. The distant players come before the near
  // ones, so the near ones would cover them.
  return canvas(
    backdrop(light.sky),
    path('M0 120H800V300H0Z', '#4a4560'),
    repeat(150, (index) =>
      circle(
        8 + (index % 50) * 16,
        150 + Math.floor(index / 50) * 34 + (index % 3) * 6,
        8,
        random.pick([home, away, '#f4efe4', '#8a8fa8', '#5b5672']),
      ),
    ),
    repeat(
      2,
      (side) =>
        rect(side ? 716 : 70, 10, 10, 130, '#2c2a33') +
        rounded(side ? 676 : 30, 6, 90, 40, 6, '#f4f1de') +
        glow(side ? 720 : 75, 26, 190, '#ffffff', light.isDark ? 0.8 : 0.4),
    ),
    rect(0, 262, 800, 24, home),
    repeat(8, (index) =>
      path(`M${index * 100} 284h100L${(index + 1) * 160 - 240} 600h-160Z`, index % 2 ? '#58a24c' : '#66b257'),
    ),
    stroke('M0 352H800M400 352V600', '#ffffff', 5, 'opacity="0.85"') +
      ellipse(400, 470, 170, 62, 'none', 'stroke="#ffffff" stroke-width="5" opacity="0.85"'),
    player(200, 420, 0.9, away),
    player(620, 410, 0.85, home),
    player(300, 540, 1.3, home),
    player(540, 560, 1.4, away),
    circle(420, 540, 18, '#ffffff') + path('M420 530l9 7-4 10h-10l-4-10Z', '#2b2b33'),
  );
};
