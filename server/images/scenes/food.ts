/*
 * Builds food pictures as SVG text, one exported function per subject, out of small helpers for
 * plates, cutlery, leaves, bread and bowls. An exported function picks its colours from the passed
 * random and hands canvas a list of string layers, painted in that order, so a later layer covers
 * an earlier one. The helpers return plain strings that callers join with +, mostly at absolute
 * positions on an 800 by 600 area. Random draws happen in the order the code runs, so adding,
 * removing or moving one shifts what later draws produce for the same seed. The close-ups in
 * frame.ts point at fixed spots in some of these scenes, so moving a main subject means checking
 * its crops there too.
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
  lamps,
  path,
  rect,
  repeat,
  rounded,
  stroke,
} from '../shapes';
import { awnings, eveningLight } from './light';

/**
 * Six boards, each 100 high, fill the 600 of height, cycling through the three shades of one
 * picked wood. A board is drawn as its surface, a dark 3 high seam along its top edge, then the
 * grain, which has to come last to stay visible.
 */
const wood = (random: Random) => {
  const boards = random.pick([
    ['#b98255', '#ad774b', '#c28d60'],
    ['#8a5a3c', '#7d5035', '#946446'],
    ['#d8b48a', '#cfa97d', '#dfbf97'],
  ]);
  return repeat(6, (index) => {
    const y = index * 100;
    // Three grain lines per board sit 22, 48 and 74 below its top, so none touches a seam. The
    // furthest start of 300 plus the longest run of 460 ends at 760, short of the right edge.
    const grain = repeat(3, (line) =>
      stroke(
        `M${random.integer(0, 300)} ${y + 22 + line * 26}h${random.integer(180, 460)}`,
        '#3b2113',
        2,
        'opacity="0.12"',
      ),
    );
    return (
      rect(0, y, 800, 100, boards[index % 3] ?? '') + rect(0, y, 800, 3, '#3b2113', 'opacity="0.35"') + grain
    );
  });
};

/**
 * Flat colours for a painted tabletop. Each has to work as the background for any dish that calls
 * tabletop.
 */
const PAINTS = ['#1f7a74', '#f2b134', '#e9a7a0', '#27456e', '#8fb996', '#d9603b'];

/**
 * One draw in four gives wood, and the rest give a flat paint with a pale glow towards the upper
 * left. Only the chosen branch draws from random, so the two use up different amounts of the
 * sequence.
 */
const tabletop = (random: Random) =>
  random.chance(0.25)
    ? wood(random)
    : rect(0, 0, 800, 600, random.pick(PAINTS)) + glow(260, 120, 620, '#ffffff', 0.28);

/**
 * Translucent stripes run both ways over a cream ground. One stripe covers at 0.45, and where two
 * cross the cover is 1 - 0.55 * 0.55, about 0.7, which makes the darker squares of the check. Red
 * is listed twice to weigh the pick towards it. Ten stripes 80 apart span the width of 800; the
 * last two horizontal ones start at 640 and 720, below the visible area.
 */
const checkedCloth = (random: Random) => {
  const color = random.pick(['#c8322f', '#c8322f', '#2c5f8f', '#3b7d4f']);
  const stripes = repeat(
    10,
    (index) =>
      rect(index * 80, 0, 40, 600, color, 'opacity="0.45"') +
      rect(0, index * 80, 800, 40, color, 'opacity="0.45"'),
  );
  return backdrop(['#fffaf0', '#f6ecdb']) + stripes;
};

/**
 * Stacks discs from the largest down: an offset shadow, the rim, the surface, then a thin inner
 * ring made by laying a disc of 0.72 of the radius over one of 0.74. For a radius of 204 that ring
 * runs from about 147 to 151. Food should stay within the 0.72 circle to look as if it lies in the
 * well of the plate.
 */
const plate = (x: number, y: number, radius: number, color = '#ffffff', rim = '#e3e0da') =>
  ellipse(x + 8, y + 14, radius + 2, radius, '#000000', 'opacity="0.22"') +
  circle(x, y, radius, rim) +
  circle(x, y, radius - 4, color) +
  circle(x, y, radius * 0.74, rim, 'opacity="0.5"') +
  circle(x, y, radius * 0.72, color);

/**
 * The point x, y is a reference on the handle, not a corner: the fork reaches from y - 110 to y +
 * 120. The tines end at y - 54 and the head starts at y - 62, and this overlap of 8 leaves no gap
 * between them.
 */
const cutlery = (x: number, y: number) =>
  [
    stroke(`M${x} ${y - 40}V${y + 120}`, '#c9ccd2', 9),
    repeat(3, (index) => stroke(`M${x - 10 + index * 10} ${y - 110}v56`, '#c9ccd2', 5)),
    path(`M${x - 14} ${y - 62}h28q0 34-14 34t-14-34`, '#c9ccd2'),
  ].join('');

/**
 * Spans nearly the same height around y as cutlery, so passing both the same y lines them up. In
 * path text a minus sign also separates numbers, which is why pairs can be written without a
 * space.
 */
const knife = (x: number, y: number) =>
  stroke(`M${x} ${y + 10}V${y + 120}`, '#aeb3bb', 10) +
  path(`M${x - 6} ${y + 10}V${y - 104}q18 30 12 114Z`, '#d5d8dd');

/**
 * Everything scales with radius, so a radius of 52 gives a drink of 41.6 inside the glass. The
 * highlight's last number has a literal minus in front of the placeholder, so radius must be
 * positive or the path would contain two minus signs in a row.
 */
const glassFromAbove = (x: number, y: number, radius: number, drink: string) =>
  ellipse(x + 6, y + 10, radius, radius, '#000000', 'opacity="0.2"') +
  circle(x, y, radius, '#ffffff', 'opacity="0.65"') +
  circle(x, y, radius * 0.8, drink) +
  path(
    `M${x - radius * 0.5} ${y - radius * 0.2}a${radius * 0.6} ${radius * 0.6} 0 0 1 ${radius * 0.5} -${radius * 0.35}`,
    'none',
    'stroke="#ffffff" stroke-width="5" opacity="0.6" stroke-linecap="round"',
  );

/**
 * The leaf is drawn with its base at the origin and its tip 48 above, so it turns and grows around
 * the base, which stays at x, y. A turn of 0 points up and positive turns go clockwise. The scale
 * is applied before the move, so size changes the length, 48 * size, but not the position.
 */
const leaf = (x: number, y: number, turn: number, color: string, size = 1) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    path('M0 0Q14 -22 0 -48Q-14 -22 0 0', color),
    stroke('M0 -4V-40', '#ffffff', 1.5, 'opacity="0.4"'),
  );

/** Arranges pieces in a circle. */
const ring = (
  amount: number,
  radius: number,
  x: number,
  y: number,
  draw: (px: number, py: number, angle: number, index: number) => string,
) =>
  repeat(amount, (index) => {
    // Dividing by amount rather than amount - 1 keeps the last piece from landing on the first.
    // Angle 0 is to the right and, as y grows downwards, the pieces go clockwise: with 4 pieces,
    // index 1 sits straight below the centre.
    const angle = (index / amount) * Math.PI * 2;
    // The sine and cosine need radians, while SVG's rotate takes degrees, so draw receives the
    // angle converted: a quarter turn arrives as 90.
    return draw(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius, (angle * 180) / Math.PI, index);
  });

/**
 * Drawn around the origin and then moved and turned as a whole, so the cuts in the crust, and the
 * shadow too, turn with the loaf.
 */
const bread = (x: number, y: number, turn: number) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    ellipse(5, 9, 92, 34, '#000000', 'opacity="0.2"'),
    ellipse(0, 0, 92, 34, '#c98a4b'),
    ellipse(0, -4, 84, 26, '#dba566'),
    repeat(4, (index) => stroke(`M${-60 + index * 36} -16l18 26`, '#f4d9a9', 7)),
  );

/**
 * Berries are scattered in a square reaching 62 each way, whose corners are about 88 from the
 * middle. With the largest radius of 11 they reach about 99, past the filling's 94 but still on
 * the crust's 108. The size is fixed, so a caller that wants a larger tart scales a group around
 * it, as pralineTart does.
 */
const tart = (random: Random, x: number, y: number) =>
  circle(x, y, 108, '#c98a4b') +
  circle(x, y, 94, '#e0456d') +
  repeat(30, () =>
    circle(
      x + random.integer(-62, 62),
      y + random.integer(-62, 62),
      random.integer(5, 11),
      random.pick(['#f47a98', '#c22a55', '#ffa9bd']),
    ),
  ) +
  stroke(`M${x} ${y}L${x + 100} ${y - 30}M${x} ${y}L${x + 66} ${y + 78}`, '#8d1f41', 4);

/**
 * Each entry draws one dish around x, y in fixed sizes, and table picks one of them. A new dish
 * should keep its base within a radius of about 112: table enlarges it by 1.3, which gives 145.6,
 * just inside the 146.9 of the plate's inner circle.
 */
const mains: ((random: Random, x: number, y: number) => string)[] = [
  // A quenelle in its sauce
  (_, x, y) =>
    circle(x, y, 112, '#e98a4e') +
    ellipse(x, y, 92, 40, '#f7dfae') +
    ellipse(x - 12, y - 12, 60, 16, '#fff1cf') +
    ring(7, 92, x, y, (px, py, angle) => leaf(px, py, angle + 90, '#5d9a4b', 0.5)),
  // Salad with an egg
  (random, x, y) =>
    ring(14, 72, x, y, (px, py, angle) =>
      leaf(px, py, angle + random.integer(40, 120), random.pick(['#6aa84f', '#8bc163', '#4e8f3e']), 1.35),
    ) +
    circle(x, y, 44, '#fffdf6') +
    circle(x + 4, y - 2, 20, '#f6ad2b') +
    repeat(7, (index) => rounded(x - 80 + index * 24, y + 34 - (index % 3) * 50, 22, 12, 4, '#c4593f')),
  // A steak and its chips
  (random, x, y) =>
    path(`M${x - 96} ${y}q10-74 90-66t84 76q-30 62-110 50t-64-60`, '#7a3b2b') +
    repeat(4, (index) => stroke(`M${x - 60 + index * 34} ${y - 42}l24 74`, '#4e2218', 6)) +
    repeat(10, () =>
      group(
        `translate(${x + random.integer(20, 90)} ${y + random.integer(-80, -30)}) rotate(${random.integer(0, 180)})`,
        rounded(-30, -6, 62, 13, 3, '#f2c14e'),
      ),
    ),
  tart,
  // Sausage baked in brioche, in slices
  (_, x, y) =>
    ring(6, 66, x, y, (px, py, angle) =>
      group(
        `translate(${px} ${py}) rotate(${angle})`,
        circle(0, 0, 40, '#d9943f'),
        circle(0, 0, 33, '#f5d38c'),
        circle(0, 0, 20, '#b5483a'),
        circle(-6, -4, 4, '#f3c1b0') + circle(7, 5, 4, '#f3c1b0') + circle(2, -10, 3, '#7fb85a'),
      ),
    ) + repeat(5, (index) => leaf(x - 6, y + 14, index * 72, '#5d9a4b', 0.8)),
  // Eggs in red wine
  (random, x, y) =>
    circle(x, y, 112, '#7a2036') +
    circle(x - 38, y - 14, 46, '#fffaf0') +
    circle(x - 34, y - 18, 20, '#f6ad2b') +
    circle(x + 44, y + 20, 44, '#fffaf0') +
    circle(x + 40, y + 18, 19, '#f6ad2b') +
    repeat(8, () =>
      circle(
        x + random.integer(-80, 80),
        y + random.integer(-80, 80),
        9,
        random.pick(['#e9b48a', '#c98a5f']),
      ),
    ) +
    repeat(4, (index) => leaf(x - 50 + index * 34, y - 60, index * 40, '#6aa84f', 0.6)),
  // Cheese and grapes
  (random, x, y) =>
    path(`M${x - 96} ${y - 10}L${x + 6} ${y - 66}V${y + 6}L${x - 90} ${y + 30}Z`, '#f2c14e') +
    circle(x - 40, y - 4, 9, '#d99a2b') +
    circle(x - 12, y - 30, 7, '#d99a2b') +
    circle(x + 54, y - 40, 44, '#fff4dc') +
    path(`M${x + 54} ${y - 40}L${x + 98} ${y - 40}A44 44 0 0 1 ${x + 76} ${y - 2}Z`, '#f0dfb4') +
    repeat(14, (index) =>
      circle(
        x - 20 + (index % 5) * 20,
        y + 40 + Math.floor(index / 5) * 18,
        13,
        random.pick(['#6a2c5c', '#84417a', '#5a2350']),
      ),
    ) +
    leaf(x - 30, y + 50, -60, '#5d9a4b', 1.1),
  // Half a roast chicken
  (_, x, y) =>
    repeat(6, (index) => ellipse(x - 70 + index * 28, y + 66 - (index % 2) * 12, 24, 17, '#e6b54a')) +
    path(`M${x - 90} ${y + 16}q-8-84 76-86q96 0 100 62q0 52-86 54q-70 2-90-30`, '#b8672c') +
    path(`M${x - 64} ${y - 8}q10-46 66-48q54 2 64 30q-60-18-130 18`, '#d98a45') +
    stroke(`M${x + 70} ${y + 20}L${x + 118} ${y + 62}`, '#f4e7d0', 14) +
    circle(x + 122, y + 60, 12, '#f4e7d0') +
    repeat(4, (index) => leaf(x - 80 + index * 16, y - 40, index * 30 - 70, '#5d9a4b', 0.8)),
];

/**
 * Lays out a full place setting around a plate centred on 400, 310, the same point that the first
 * close-up for this scene in frame.ts uses.
 */
export const table = (random: Random) => {
  // Picked before the background and the dish, although the glass is drawn after them. Moving this
  // line down would change which numbers those layers receive.
  const drink = random.pick(['#7c1734', '#a9213f', '#f0d98a']);
  // The cloth is chosen six times in ten. The other four go through tabletop, which gives wood a
  // quarter of the time, so about one table in ten is wooden. The dish is drawn at 0, 0 inside the
  // group because the group's translate already puts it at the plate's centre; passing 400, 310 as
  // well would move it twice.
  return canvas(
    random.chance(0.6) ? checkedCloth(random) : tabletop(random),
    cutlery(164, 300),
    knife(636, 300),
    plate(400, 310, 204),
    group('translate(400 310) scale(1.3)', random.pick(mains)(random, 0, 0)),
    glassFromAbove(640, 118, 52, drink),
    bread(150, 96, random.integer(-30, 10)),
    random.chance(0.5)
      ? plate(700, 520, 96, '#fff8e8') + circle(700, 520, 50, '#f4c95d')
      : glassFromAbove(122, 520, 44, '#e8f4f6'),
  );
};

/**
 * A dark setting lit by a candle at the upper left, with the glow painted first so that the candle
 * stands on top of it.
 */
export const fineTable = (random: Random) => {
  // One accent is shared by the dots around the plate and the flower in the middle, which ties the
  // dish together. It is picked once here because a pick inside the rings would give each dot its
  // own colour.
  const accent = random.pick(['#e4572e', '#d1345b', '#e9b44c', '#8f3985']);
  // The twelve dots alternate between radius 9 and 5 and sit 160 from the centre, just outside the
  // inner circle of the plate at about 153. The three round pieces lie 62 out, so their centres
  // are about 107 apart; with a radius of 45 they don't touch, and at 62 + 45 = 107 they stay on
  // the sauce of radius 132.
  return canvas(
    backdrop(
      random.pick([
        ['#20242f', '#11141c'],
        ['#2f1f2b', '#170f18'],
        ['#13302e', '#0a1c1b'],
      ]),
    ),
    glow(150, 110, 300, '#ffc36b', 0.55),
    circle(150, 110, 34, '#f7e6c4'),
    path('M150 70q18 22 0 44q-18-22 0-44', '#ffb13d'),
    cutlery(150, 340),
    knife(662, 340),
    plate(410, 320, 212, '#f5f2ec', '#c9a45c'),
    circle(410, 320, 132, random.pick(['#f0b64a', '#9cc25e', '#ee9a5a'])),
    ring(12, 160, 410, 320, (x, y, _, index) => circle(x, y, index % 2 ? 5 : 9, accent)),
    ring(3, 62, 410, 320, (x, y, angle) =>
      [
        leaf(x, y, angle + 150, '#3f8a3a', 1.6),
        circle(x + 3, y + 6, 46, '#000000', 'opacity="0.18"') +
          circle(x, y, 45, '#fbeed3') +
          circle(x, y, 35, '#c9823c'),
        repeat(3, (index) => stroke(`M${x - 24 + index * 16} ${y - 18}l14 36`, '#8a4b22', 4)),
      ].join(''),
    ),
    ring(5, 15, 410, 320, (x, y) => circle(x, y, 12, accent)) + circle(410, 320, 7, '#ffe08a'),
    glassFromAbove(650, 120, 58, random.pick(['#7c1734', '#f0d98a'])),
  );
};

/**
 * The visible wall is 20 wide: 16 of plain rim and a 4 wide lighter band, after which the contents
 * begin. The radius must therefore be well above 20. The smallest bowl here, 68, leaves 48 for its
 * contents.
 */
const bowlBase = (x: number, y: number, radius: number, rim: string, inside: string) =>
  ellipse(x + 10, y + 18, radius + 4, radius, '#000000', 'opacity="0.25"') +
  circle(x, y, radius, rim) +
  circle(x, y, radius - 16, '#ffffff', 'opacity="0.25"') +
  circle(x, y, radius - 20, inside);

/**
 * A noodle bowl in the middle, with chopsticks, a small side bowl and a plate of dumplings around
 * it.
 */
export const bowl = (random: Random) => {
  const rim = random.pick(['#20425c', '#b5302c', '#2b2b33', '#1f5f5b', '#e6dccb']);
  const broth = random.pick(['#d98d3a', '#c65a2e', '#e5b75d', '#86a043']);
  // The bends come from the index alone, without random draws, so the noodles lie the same way in
  // each picture. Odd strands bow down and even ones up, and the remainder by 3 varies the bend
  // and the end height. Index 4 gives "M324 274q74 -36 150 10": it starts at 324, 274, bows
  // upwards and ends at 474, 284.
  const noodles = repeat(12, (index) =>
    stroke(
      `M${300 + index * 6} ${230 + index * 11}q${60 + (index % 3) * 14} ${index % 2 ? 44 : -36} 150 ${index % 3 ? 10 : -14}`,
      index % 2 ? '#f7e3a9' : '#efd48d',
      9,
    ),
  );
  // The toppings follow the noodles so that they rest on them. Sprinkles are drawn from a
  // rectangle, not a circle, so its corners matter: the farthest is about 180 from the bowl's
  // centre at 390, 306, within the broth's radius of 194. Widening those ranges soon puts
  // sprinkles on the rim.
  return canvas(
    tabletop(random),
    bowlBase(390, 306, 214, rim, broth),
    noodles,
    circle(320, 210, 42, '#fffdf6') + circle(322, 212, 20, '#f39c2b'),
    ring(5, 46, 492, 232, (x, y) => circle(x, y, 25, '#b86a4b') + circle(x, y, 17, '#d98f6e')),
    repeat(9, () =>
      leaf(
        random.integer(290, 480),
        random.integer(360, 440),
        random.integer(0, 360),
        random.pick(['#4e8f3e', '#7fb85a']),
        0.9,
      ),
    ),
    repeat(12, () =>
      circle(
        random.integer(260, 520),
        random.integer(190, 430),
        6,
        random.pick(['#d7263d', '#6aa84f', '#ffffff']),
      ),
    ),
    stroke('M560 60L770 470', '#3a1d16', 11),
    stroke('M602 44L792 440', '#3a1d16', 11),
    bowlBase(104, 96, 68, '#f4efe6', random.pick(['#5c2018', '#d7263d', '#7fb85a'])),
    plate(100, 500, 82),
    ring(4, 34, 100, 500, (x, y, angle) =>
      group(
        `translate(${x} ${y}) rotate(${angle})`,
        path('M-26 14q26-50 52 0Z', '#f3e2bd'),
        stroke('M-14 4l6-14M0 0v-16M14 4l-6-14', '#d9bf8b', 3),
      ),
    ),
  );
};

/**
 * A salad bowl built up in layers: leaves first, then an outer and an inner ring of slices, then
 * seeds.
 */
export const greenBowl = (random: Random) => {
  // Each slice is a function of its position, so one list serves both rings. They are all about 30
  // in radius, which lets any slice take any place.
  const slices: ((x: number, y: number) => string)[] = [
    (x, y) =>
      circle(x, y, 32, '#d7263d') +
      circle(x, y, 25, '#f26b6b') +
      ring(5, 13, x, y, (px, py) => circle(px, py, 5, '#ffe2c4')),
    (x, y) =>
      circle(x, y, 32, '#4e8f3e') +
      circle(x, y, 27, '#d6edb4') +
      ring(7, 13, x, y, (px, py) => circle(px, py, 3, '#ffffff')),
    (x, y) => circle(x, y, 30, '#f28c28') + circle(x, y, 20, '#f9a94f') + circle(x, y, 8, '#f28c28'),
    (x, y) => circle(x, y, 32, '#b4235f') + circle(x, y, 23, '#d8457f') + circle(x, y, 13, '#b4235f'),
    (x, y) =>
      path(`M${x - 34} ${y + 14}q34-80 68 0q-34 30-68 0`, '#8fbf5a') + circle(x, y + 6, 12, '#8a5a2b'),
  ];
  // The outer ring steps through the slices with a random shift of 0 or 1, so neighbours can
  // match: index 3 shifted by 1 and index 4 unshifted both give slice 4. The inner ring takes
  // index * 2 modulo 5, which is 0, 2, 4, 1, so its four slices all differ. The modulo keeps the
  // index within the list, and the fallback to an empty string satisfies the type checker.
  return canvas(
    tabletop(random),
    bowlBase(400, 306, 216, random.pick(['#e9dfcd', '#c27b54', '#6a8f7b']), '#f7f3e7'),
    repeat(18, () =>
      leaf(
        400 + random.integer(-110, 110),
        330 + random.integer(-90, 120),
        random.integer(0, 360),
        random.pick(['#6aa84f', '#8bc163', '#4e8f3e', '#a9cf78']),
        1.5,
      ),
    ),
    ring(
      9,
      118,
      400,
      306,
      (x, y, _, index) => slices[(index + random.integer(0, 1)) % slices.length]?.(x, y) ?? '',
    ),
    ring(4, 44, 400, 306, (x, y, _, index) => slices[(index * 2) % slices.length]?.(x, y) ?? ''),
    repeat(16, () => circle(random.integer(300, 500), random.integer(220, 400), 5, '#f4dca0')),
    repeat(4, (index) => leaf(90 + index * 20, 500 + (index % 2) * 26, -50 + index * 30, '#6aa84f', 1.7)),
    circle(690, 100, 54, '#f6c945') +
      circle(690, 100, 44, '#fff1b0') +
      ring(8, 24, 690, 100, (x, y, angle) =>
        group(`translate(${x} ${y}) rotate(${angle})`, ellipse(0, 0, 15, 8, '#f6d765')),
      ),
  );
};

/**
 * Scatters leaves over a square centred on 400, 310, so it only suits dishes in the middle of the
 * picture. The spread is half the square's side and ignores the leaf's own length of 48. For the
 * pizza's 120 the farthest corner is about 177 from its centre, and a leaf there reaches 225, just
 * within the crust's 226.
 */
const herbs = (random: Random, amount: number, spread: number) =>
  repeat(amount, () =>
    leaf(
      400 + random.integer(-spread, spread),
      310 + random.integer(-spread, spread),
      random.integer(0, 360),
      random.pick(['#3f8a3a', '#5da84b']),
    ),
  );

/**
 * The crust is the band between the two discs of radius 226 and 196. Its baked spots sit at 211,
 * the middle of that band, and with a radius of up to 7 they don't leave it. The cuts are drawn
 * after the cheese and toppings so that they run across them, and the herbs go on last.
 */
export const pizza = (random: Random) => {
  const topping = random.pick(['#a82a24', '#3a2a33', '#e88f86']);
  return canvas(
    tabletop(random),
    plate(400, 300, 250, '#b98255', '#9c6a42'),
    circle(400, 300, 226, '#e2a255') + circle(400, 300, 196, '#d8432b'),
    ring(22, 211, 400, 300, (x, y) => circle(x, y, random.integer(2, 7), '#b8742f')),
    ring(9, 128, 400, 300, (x, y) => circle(x, y, random.integer(36, 52), '#fbe7b2')),
    circle(400, 300, 56, '#fbe7b2'),
    ring(8, 146, 400, 300, (x, y) => circle(x, y, 22, topping)),
    ring(4, 62, 400, 300, (x, y) => circle(x, y, 20, topping)),
    ring(6, 224, 400, 300, (x, y) => stroke(`M400 300L${x} ${y}`, '#7a2a16', 3, 'opacity="0.4"')),
    herbs(random, 9, 120),
  );
};

/**
 * Strands are turned by 47 degrees each. As 47 shares no factor with 360, all 46 directions
 * differ, and strands drawn one after another lie far apart, so they weave over each other instead
 * of fanning out. Index 8 gives 376 degrees, the same as 16. The sauce and herbs cover the centre
 * afterwards.
 */
export const pasta = (random: Random) =>
  canvas(
    checkedCloth(random),
    cutlery(140, 300),
    plate(400, 300, 220),
    circle(400, 300, 136, '#dfa843'),
    repeat(46, (index) =>
      group(
        `translate(400 300) rotate(${index * 47})`,
        stroke(
          `M${random.integer(70, 128)} 0q0 90-110 ${random.integer(70, 130)}`,
          index % 2 ? '#f7d983' : '#efc662',
          9,
        ),
      ),
    ),
    ring(7, 36, 400, 300, (x, y) => circle(x, y, random.integer(26, 38), '#cf3b26')),
    herbs(random, 4, 20),
    glassFromAbove(670, 100, 54, '#7c1734'),
  );

/**
 * Six small bowls stand around a pile of bread on one tray. Their centres are 166 from the middle
 * and, as in any hexagon, also 166 from each other; with a radius of 78 that leaves a gap of 10.
 * They reach 244 outwards, inside the tray's 258, and a larger bowl would need a larger ring.
 */
export const mezze = (random: Random) => {
  const dips = ['#ecd29a', '#c8372d', '#7fae4e', '#f4a22b', '#a3275a', '#fff6e3'];
  // Only the starting dip is random. The bowls then follow the list and wrap around, so each dip
  // appears exactly once: starting at 4 gives 4, 5, 0, 1, 2, 3. Picking a dip per bowl would allow
  // repeats.
  const first = random.integer(0, 5);
  const rim = random.pick(['#20425c', '#f4efe6', '#2b2b33']);
  return canvas(
    tabletop(random),
    plate(400, 300, 258, '#d9a85c', '#b9843c'),
    ring(
      6,
      166,
      400,
      300,
      (x, y, angle, index) =>
        bowlBase(x, y, 78, rim, dips[(first + index) % dips.length] ?? '') +
        stroke(`M${x - 32} ${y}a32 32 0 1 1 32 32`, '#ffffff', 6, 'opacity="0.35"') +
        leaf(x, y + 8, angle, '#3f8a3a', 0.7),
    ),
    circle(400, 300, 76, '#f3dcae'),
    repeat(12, () =>
      circle(random.integer(356, 444), random.integer(256, 344), random.integer(3, 8), '#c98a4b'),
    ),
  );
};

/**
 * Three tacos overlap, each 60 further right and 42 lower than the one before and tilted by -9, -4
 * and 1 degrees. Within each one the order is back shell, fillings, front shell, so the front
 * hides the lower part of the fillings.
 */
export const tacos = (random: Random) => {
  const fillings = ['#5da84b', '#d7263d', '#7a3b2b', '#8bc163', '#fff6e3'];
  return canvas(
    tabletop(random),
    ellipse(400, 450, 330, 84, '#fffaf0'),
    repeat(3, (index) =>
      group(
        `translate(${340 + index * 60} ${380 + index * 42}) rotate(${index * 5 - 9})`,
        path('M-156 -10a150 176 0 0 1 300 0Z', '#d99a2b'),
        repeat(18, (piece) => {
          // Runs from 1.08 to 1.93 times pi over the 18 pieces. Sines are negative there, which is
          // upwards on screen, so the fillings follow the arch of the shell and stop short of its
          // two ends.
          const angle = Math.PI * (1.08 + piece / 20);
          // The arch is taller than it is wide, and its 156 of height exceeds the front shell's
          // 150, so the fillings show above the edge.
          return circle(
            Math.cos(angle) * 138,
            Math.sin(angle) * 156,
            random.integer(15, 24),
            random.pick(fillings),
          );
        }),
        path('M-146 0a150 150 0 0 1 300 0Z', '#f6c95a'),
        repeat(9, () => circle(random.integer(-90, 90), random.integer(-100, -14), 4, '#d99a2b')),
      ),
    ),
  );
};

/**
 * Stacked from the bottom bun upwards, each layer overlapping the one before. The top bun must
 * come after the lettuce because it covers the upper part of those circles and leaves only a wavy
 * edge showing below 300.
 */
export const burger = (random: Random) =>
  canvas(
    tabletop(random),
    ellipse(400, 486, 290, 48, '#fffaf0'),
    rounded(236, 410, 328, 76, 36, '#d98f3f'),
    rounded(222, 356, 356, 66, 33, '#5e2e1f'),
    path('M232 346H568L520 392L470 362L400 410L330 362L276 390Z', '#f9c22e'),
    rounded(240, 318, 320, 34, 17, '#d7332a'),
    repeat(9, (index) => circle(246 + index * 38.5, 308 + (index % 2) * 6, 25, '#6fb544')),
    path('M232 300Q232 136 400 136T568 300Z', '#e5a04b'),
    stroke('M284 226q24-48 84-58', '#f6cf8f', 12),
    repeat(14, () => ellipse(random.integer(330, 500), random.integer(180, 270), 8, 4, '#fff3d6')),
  );

/**
 * Reuses tart at the origin, enlarged by 1.8, so its crust of 108 becomes 194.4. The 26 circles
 * beneath are 44 apart but 48 across, so they merge into a scalloped edge that reaches 206 and
 * shows about 12 beyond the crust.
 */
export const pralineTart = (random: Random) =>
  canvas(
    tabletop(random),
    plate(400, 300, 240),
    ring(26, 182, 400, 300, (x, y) => circle(x, y, 24, '#d99a55')),
    group('translate(400 300) scale(1.8)', tart(random, 0, 0)),
    cutlery(110, 320),
  );

/**
 * The light is picked first and decides the sky, the hills and the ground. After dark a warm glow
 * is laid over everything, including the customers; otherwise an empty string fills that place and
 * draws nothing.
 */
export const foodTruck = (random: Random) => {
  const light = eveningLight(random);
  const color = random.pick(['#e4572e', '#2a9d8f', '#f2b134', '#d1345b', '#3a6ea5']);
  return canvas(
    backdrop(light.sky),
    path('M0 380Q200 300 420 350T800 320V480H0Z', light.far),
    rect(0, 470, 800, 130, light.isDark ? '#3d3653' : '#cdbb9d'),
    lamps(-10, 96, 400, 70, 40, 8, '#ffe08a'),
    lamps(400, 70, 810, 100, 40, 8, '#ffe08a'),
    ellipse(400, 512, 320, 18, '#000000', 'opacity="0.25"'),
    path('M120 200H620q70 0 84 100l10 70v120H120Z', color),
    rect(120, 392, 594, 98, '#fff6e3'),
    rect(120, 386, 594, 10, '#2c2a33', 'opacity="0.2"'),
    rounded(190, 236, 330, 134, 6, '#ffdf9a'),
    path('M176 236H534L560 176H150Z', '#fff6e3'),
    repeat(6, (index) => path(`M${158 + index * 66} 176h33l-2 60h-31Z`, color)),
    rect(176, 366, 358, 14, '#8a5a3c'),
    circle(290, 292, 22, '#a9674a') +
      path('M252 366q0-52 38-52t38 52Z', '#ffffff') +
      path('M266 276q4-26 24-26t24 26Z', '#ffffff'),
    rounded(580, 236, 86, 74, 12, '#bfe3f2'),
    circle(230, 496, 42, '#2c2a33') + circle(230, 496, 18, '#c9ccd2'),
    circle(600, 496, 42, '#2c2a33') + circle(600, 496, 18, '#c9ccd2'),
    repeat(3, (index) => {
      // Customers stand at 400, 456 and 512. Their bodies are 52 wide, which leaves 4 between
      // them, and they are painted after the truck because they stand in front of it.
      const x = 400 + index * 56;
      return (
        circle(x, 412, 19, random.pick(['#3b2a2a', '#8a5a3c', '#d9a05b'])) +
        path(`M${x - 26} 560V462q0-28 26-28t26 28V560Z`, random.pick(awnings))
      );
    }),
    light.isDark ? glow(350, 330, 260, '#ffd27a', 0.5) : '',
  );
};

/**
 * A cup seen from above with a receipt, a croissant and scattered beans around it.
 */
export const coffee = (random: Random) => {
  const cup = random.pick(['#ffffff', '#2a9d8f', '#e4572e', '#f2c14e', '#34495e', '#e8a0b4']);
  // A white cup gets a grey saucer, as it would vanish on a white one. The milk is either a heart
  // or five stacked leaves that shrink by index. Those leaf paths have literal minus signs before
  // their numbers, so the values must stay positive: the last leaf still has 60 - 4 * 9 = 24, but
  // an eighth one would reach -3 and break the path.
  return canvas(
    tabletop(random),
    rounded(80, 340, 190, 240, 6, '#f7f1e6') +
      repeat(7, (index) => stroke(`M104 ${376 + index * 26}h${random.integer(80, 140)}`, '#9a8f80', 3)),
    stroke('M250 360L330 520', '#e4572e', 10),
    ellipse(456, 330, 190, 184, '#000000', 'opacity="0.22"'),
    circle(446, 312, 184, cup === '#ffffff' ? '#ece7dd' : '#ffffff'),
    circle(446, 312, 122, cup),
    stroke('M546 240q70-44 76 14t-70 30', cup, 20),
    circle(446, 312, 104, '#8a5230'),
    circle(446, 312, 96, '#a9683d'),
    random.chance(0.5)
      ? path('M446 384q-64-52-64-96q2-34 34-34q22 0 30 26q8-26 30-26q32 0 34 34q0 44-64 96', '#fbe9cf')
      : repeat(5, (index) =>
          path(
            `M446 ${252 + index * 24}q-${56 - index * 8} 4-${60 - index * 9} 34q${60 - index * 9}-10 ${60 - index * 9}-10t${60 - index * 9} 10q-4-30-${60 - index * 9}-34`,
            '#fbe9cf',
          ),
        ),
    plate(150, 150, 112, '#fdf7ec'),
    group(
      'translate(150 150) rotate(-18)',
      path('M-84 24Q-70 -46 0 -50T84 24Q60 8 44 20Q0 -16 -44 20Q-60 8 -84 24', '#c9823c'),
      repeat(4, (index) => stroke(`M${-44 + index * 28} ${-26 - (index % 3) * 6}l10 34`, '#e8b066', 7)),
    ),
    repeat(7, () => ellipse(random.integer(640, 780), random.integer(60, 560), 13, 9, '#5a3020')),
  );
};

/**
 * Each palette is a matching wall, cloth and teapot, picked together so that the colours suit each
 * other. The constant assertion keeps each entry a tuple of three, so the destructured names are
 * plain strings to the type checker.
 */
export const teaTime = (random: Random) => {
  const [wall, cloth, pot] = random.pick([
    ['#e9a7a0', '#f7e3d6', '#1f5f5b'],
    ['#4f9585', '#e9e4cd', '#f2b134'],
    ['#7f7cc0', '#e9e0f2', '#f4b6c2'],
    ['#f2c14e', '#f7e8cb', '#b5302c'],
  ] as const);
  // Takes only the horizontal centre, as the height is fixed to stand on the table whose edge is
  // at 430. The saucer extends 66 to each side; the two cups, 154 apart, leave 22 between their
  // saucers.
  const cup = (x: number) =>
    path(`M${x - 46} 380H${x + 46}Q${x + 42} 444 ${x} 446T${x - 46} 380`, '#ffffff') +
    ellipse(x, 380, 46, 9, '#b5673a') +
    stroke(`M${x + 44} 392q32 0 10 30`, '#ffffff', 8) +
    ellipse(x, 450, 66, 9, '#ffffff');
  // The half-rounds along the table's edge are in the wall's colour, so they look like bites out
  // of the cloth and must come after it. Nine of them, 92 wide and starting at -10, reach 818 and
  // cover the whole width. In the row of macarons the circle and its filling each subtract the
  // same lift of 16 for odd indexes; change both together or the filling slips off.
  return canvas(
    backdrop([wall, wall]),
    rounded(500, 40, 220, 260, 6, '#cfe8f2') + stroke('M610 40V300M500 170H720', '#ffffff', 10),
    repeat(5, (index) => circle(520 + index * 46, 296, 30, index % 2 ? '#7fb07a' : '#97c48b')),
    rect(0, 430, 800, 170, cloth),
    repeat(9, (index) => path(`M${index * 92 - 10} 430h92q-46 44-92 0`, wall)),
    path('M160 310Q150 450 260 452T360 310Z', pot) +
      ellipse(260, 310, 100, 18, pot) +
      ellipse(260, 306, 76, 11, '#ffffff', 'opacity="0.25"') +
      circle(260, 282, 13, pot) +
      stroke('M354 350q54 0 66-56', pot, 20) +
      stroke('M164 336q-64 6-40 60t56 22', pot, 14),
    repeat(2, (index) =>
      stroke(`M${410 + index * 12} ${270 - index * 10}q-14-22 0-40t0-40`, '#ffffff', 7, 'opacity="0.7"'),
    ),
    cup(450),
    cup(604),
    path('M660 470H790L776 486H674Z', '#ffffff') +
      path('M676 470v-46h98v46Z', random.pick(['#f6c1cf', '#f4d58d', '#b9d8a8'])) +
      rect(676, 440, 98, 8, '#ffffff', 'opacity="0.8"') +
      circle(725, 414, 12, '#d7263d'),
    repeat(
      3,
      (index) =>
        circle(
          80 + index * 34,
          504 - (index % 2) * 16,
          22,
          random.pick(['#f6c1cf', '#b9d8a8', '#f4d58d', '#cdb6e6']),
        ) + rect(58 + index * 34, 500 - (index % 2) * 16, 44, 6, '#ffffff'),
    ),
  );
};

/**
 * Shelves of loaves and cakes behind a counter with a basket of baguettes.
 */
export const bakery = (random: Random) => {
  const wall = random.pick(['#f3dfc1', '#dfe6dc', '#f0d5c8', '#d9dfe8']);
  // Here x is the left end and y the shelf line, so the 104 wide loaf stands on whatever y it is
  // given.
  const loaf = (x: number, y: number) =>
    path(`M${x} ${y}q4-46 52-46t52 46Z`, '#c07a37') +
    path(`M${x + 8} ${y - 6}q6-32 44-32t44 32Z`, '#d99a55') +
    repeat(3, (index) => stroke(`M${x + 28 + index * 22} ${y - 32}l-8 20`, '#f6deb2', 5));
  // Follows the same convention as loaf, so the shelves can call either. It also draws a random
  // topping, which loaf doesn't.
  const sweet = (x: number, y: number) =>
    path(`M${x} ${y}h78l-8-24h-62Z`, '#b8743a') +
    ellipse(x + 39, y - 26, 33, 15, random.pick(['#e0456d', '#f6c945', '#fff4e0', '#8a4b2b'])) +
    circle(x + 39, y - 42, 8, '#d7263d');
  // The counter is painted after the shelves. The baguettes go over the basket's back and the
  // slats go over the baguettes, so they seem to stand inside it, with their tops showing above
  // its edge at 300.
  return canvas(
    backdrop([wall, '#fff8ec']),
    repeat(3, (row) => {
      // The shelves are at 168, 298 and 428, so the lowest stays above the counter's top at 472.
      // The middle row holds eight cakes 88 apart, ending at 746, and the others six loaves 120
      // apart, ending at 752, both within the shelf's end at 770.
      const y = 168 + row * 130;
      return (
        rect(30, y, 740, 14, '#8a5a3c') +
        rect(30, y + 14, 740, 8, '#000000', 'opacity="0.12"') +
        repeat(row === 1 ? 8 : 6, (index) =>
          row === 1 ? sweet(52 + index * 88, y) : loaf(48 + index * 120, y),
        )
      );
    }),
    rect(0, 480, 800, 120, random.pick(['#1f5f5b', '#7a2f3c', '#2b3f5c'])),
    rect(0, 472, 800, 14, '#f6ead3'),
    path('M560 472V300h140v172Z', '#c99b62', 'opacity="0.95"') +
      repeat(6, (index) =>
        stroke(`M${574 + index * 22} 470L${566 + index * 24} 250`, index % 2 ? '#cf8f49' : '#dfa662', 18),
      ),
    repeat(5, (index) => stroke(`M${560 + index * 35} 330v140`, '#a97c48', 3)),
    fade(0, 0, 800, 90, ['#fff3c9', wall], 'opacity="0.5"'),
  );
};
