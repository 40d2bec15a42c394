/*
 * Draws culture and nightlife scenes as SVG text. Each exported function draws its colours and
 * variations from the generator it is given and hands its shapes to canvas in painting order, so a
 * later shape covers an earlier one. The coordinates assume a picture 800 wide and 600 high, and
 * several shapes run past its edges. With a generator seeded from the image path, as in
 * renderImage, adding, removing or moving a draw changes the pictures of existing paths.
 */
import type { Random } from '../../demo/Random';
import {
  backdrop,
  canvas,
  circle,
  ellipse,
  fade,
  faded,
  glow,
  group,
  path,
  rect,
  repeat,
  rounded,
  stroke,
} from '../shapes';
import { awnings } from './light';

/**
 * The origin lies between the feet, so `feet` is the ground line and `size` scales the figure
 * upwards from it. The head ends 142 units above the ground, about 163 at size 1.15.
 */
const person = (random: Random, x: number, feet: number, size = 1) =>
  group(
    `translate(${x} ${feet}) scale(${size})`,
    circle(0, -126, 16, random.pick(['#3b2a2a', '#8a5a3c', '#d9a05b', '#1f1b24'])),
    path('M-22 -60V-88q0-22 22-22t22 22V-60L16 0H-16Z', random.pick(awnings)),
  );

/**
 * Each function paints a 150 x 150 square at the origin. A circle may stick out, since a centre at
 * 20 with radius 46 reaches -26, and the nested svg element in gallery cuts it off. Each wave
 * covers the lower part of the one before, and with four colours the fifth wave takes the first
 * colour again. In the grid, index 5 becomes column 2 and row 1, so its square starts at 100, 50.
 */
const paintings: ((random: Random, colors: readonly string[]) => string)[] = [
  (random, colors) =>
    repeat(5, () =>
      circle(random.integer(20, 130), random.integer(20, 130), random.integer(14, 46), random.pick(colors)),
    ),
  (random, colors) =>
    repeat(5, (index) =>
      path(
        `M0 ${40 + index * 24}Q40 ${random.integer(0, 60) + index * 20} 80 ${40 + index * 24}T150 ${30 + index * 24}V150H0Z`,
        colors[index % colors.length] ?? '',
      ),
    ),
  (random, colors) =>
    repeat(9, (index) => rect((index % 3) * 50, Math.floor(index / 3) * 50, 50, 50, random.pick(colors))) +
    stroke('M50 0V150M100 0V150M0 50H150M0 100H150', '#1f1b24', 4),
  (random, colors) =>
    rect(0, 0, 150, 150, colors[0] ?? '') +
    path('M75 26q40 0 36 48t-36 48t-36-48t36-48', random.pick(['#f0c39a', '#8a5a3c', '#f6d7b8'])) +
    path('M36 70q-4-56 39-56t39 56q-20-30-40-26t-38 26', '#2b1d1d') +
    path('M20 150q8-42 55-42t55 42Z', colors[1] ?? ''),
];

export const gallery = (random: Random) => {
  const wall = random.pick(['#f4f1ea', '#20454b', '#6a2c3b', '#e8d8c0', '#33405e']);
  const colors = random.pick([
    ['#ef476f', '#ffd166', '#118ab2', '#06d6a0'],
    ['#264653', '#e9c46a', '#e76f51', '#f4a261'],
    ['#5f0f40', '#fb8b24', '#0f4c5c', '#e36414'],
    ['#3a86ff', '#ffbe0b', '#ff006e', '#ffffff'],
  ]);
  // The frames take consecutive paintings from here and wrap at the end, so 3 gives 3, 0 and 1. No
  // style hangs twice as long as there are at least as many styles as frames.
  const first = random.integer(0, paintings.length - 1);
  // The position is the corner of the painting itself; the border adds 9 units on each side before
  // scaling. The middle painting is 150 * 1.75 = 262.5 wide and ends at 568.5, clear of the next
  // one at 610.
  const frames = [
    { x: 66, y: 130, size: 1.3 },
    { x: 306, y: 90, size: 1.75 },
    { x: 610, y: 140, size: 1.15 },
  ];
  // The light cones come first, so that the paintings hang in front of them. Each is centred on
  // its painting and widens from 28 to 140 * size + 28, which is 273 for the middle one. The floor
  // hides their lower ends. Its lines are 134 apart at the wall and 220 apart at the bottom edge,
  // which gives the perspective. The second visitor is drawn last, so leaving them out shifts no
  // other draw.
  return canvas(
    backdrop([wall, wall]),
    frames
      .map(({ x, size }) =>
        path(
          `M${x + 75 * size - 14} 0h28l${70 * size} 470h-${140 * size + 28}Z`,
          '#fff3c9',
          'opacity="0.16"',
        ),
      )
      .join(''),
    frames
      .map(({ x, y, size }, index) =>
        group(
          `translate(${x} ${y}) scale(${size})`,
          rect(-9, -9, 168, 168, '#b98a45'),
          rect(-5, -5, 160, 160, '#ffffff'),
          `<svg width="150" height="150">${paintings[(first + index) % paintings.length]?.(random, colors)}</svg>`,
        ),
      )
      .join(''),
    fade(0, 462, 800, 138, ['#b98b5e', '#8f6440']),
    rect(0, 456, 800, 8, '#ffffff', 'opacity="0.7"'),
    repeat(7, (index) =>
      path(
        `M${index * 134} 464L${index * 220 - 260} 600h6L${index * 134 + 3} 464Z`,
        '#000000',
        'opacity="0.14"',
      ),
    ),
    rounded(150, 520, 190, 18, 6, '#2c2a33') +
      rect(166, 538, 10, 34, '#2c2a33') +
      rect(314, 538, 10, 34, '#2c2a33'),
    person(random, 470, 560, 1.15),
    random.chance(0.6) ? person(random, 526, 566, 1.15) : '',
  );
};

export const stage = (random: Random) => {
  // The red is listed twice and so fills two of the four entries.
  const curtain = random.pick(['#a51d2d', '#a51d2d', '#1d4e5f', '#5b2a6e']);
  const backdropColors = random.pick([
    ['#2b2455', '#7a4f8f'],
    ['#12343b', '#2d8177'],
    ['#3d1f2b', '#c8553d'],
    ['#1b2a49', '#f2a65a'],
  ]);
  // The origin is at the standing foot, and a negative horizontal scale turns the dancer round.
  // The longer arm reaches 58 * 1.25 = 72.5 sideways, so the dancers at 330 and 480 stretch their
  // hands to 402.5 and 407.5 and nearly touch. Moving one of them means moving the other.
  const dancer = (x: number, color: string, mirrored: boolean) =>
    group(
      `translate(${x} 470) scale(${mirrored ? -1.25 : 1.25} 1.25)`,
      circle(6, -168, 14, '#2b1d1d'),
      circle(8, -160, 12, '#e9b48a'),
      stroke('M4 -136L-44 -186M4 -136L58 -160', '#e9b48a', 9),
      path('M-12 -144H18L24 -96H-16Z', color),
      path('M-16 -98H24L64 -50Q4 -30 -58 -56Z', color, 'opacity="0.85"'),
      stroke('M4 -54L0 0M14 -54L70 -18', '#e9b48a', 9),
    );
  // The layers run from back to front: light, floor, dancers, curtains, audience. The second
  // curtain is the first one mirrored, as x becomes 800 - x, so the opening at the top runs from
  // 230 to 570. Eight scallops of 100 fill the width above.
  return canvas(
    backdrop(backdropColors),
    circle(400, 260, 150, '#fff1c9', 'opacity="0.35"'),
    path('M300 0H340L610 470H190Z', '#fff4cf', 'opacity="0.2"') +
      path('M460 0H500L640 470H250Z', '#fff4cf', 'opacity="0.16"'),
    rect(0, 460, 800, 80, '#8a5634') + ellipse(400, 486, 240, 24, '#fff1c9', 'opacity="0.35"'),
    dancer(330, random.pick(['#f2c14e', '#ffffff', '#ef476f']), false),
    dancer(480, random.pick(['#2a9d8f', '#f28c28', '#ffffff']), true),
    repeat(2, (side) =>
      group(
        side ? 'translate(800 0) scale(-1 1)' : '',
        path('M0 0H230Q200 260 120 330Q170 430 150 540H0Z', curtain),
        repeat(4, (fold) =>
          path(
            `M${24 + fold * 46} 0Q${20 + fold * 38} 280 ${16 + fold * 24} 330T${20 + fold * 32} 540`,
            'none',
            'stroke="#000000" stroke-width="12" opacity="0.16"',
          ),
        ),
        rect(0, 322, 132, 14, '#e8b84a'),
      ),
    ),
    repeat(
      8,
      (index) =>
        path(`M${index * 100} 0h100v46q-50 56-100 0Z`, curtain) +
        path(`M${index * 100} 42q50 56 100 0v10q-50 56-100 0Z`, '#e8b84a'),
    ),
    rect(0, 536, 800, 64, '#17121c'),
    repeat(
      12,
      (index) =>
        circle(30 + index * 68, 566 + (index % 2) * 8, 25, '#0d0a11') +
        ellipse(30 + index * 68, 610, 40, 28, '#0d0a11'),
    ),
  );
};

export const cinema = (random: Random) => {
  const seats = random.pick(['#a51d2d', '#1f5f8b', '#2f6f4e', '#c7782a']);
  // These are functions, so only the chosen picture is built and draws random numbers. Each paints
  // a full backdrop, which the clip path below cuts to the screen.
  const pictures = [
    () =>
      backdrop(['#f6a15c', '#ffe3a8']) +
      circle(500, 190, 60, '#fff4cf') +
      path('M100 330Q260 210 420 290T720 230V400H100Z', '#a85b4a') +
      path('M100 350Q300 290 700 340V400H100Z', '#6a3440'),
    () =>
      backdrop(['#0e1a3c', '#35508a']) +
      circle(540, 130, 36, '#f4f1de') +
      repeat(30, () => circle(random.integer(130, 680), random.integer(60, 260), 2, '#ffffff')) +
      path('M330 340V240l40-60 40 60v100Z', '#dfe6f2') +
      path('M310 340l20-50v50ZM430 340l-20-50v50Z', '#ef476f'),
    () =>
      backdrop(['#bfe3f2', '#f7ead0']) +
      path('M250 380q0-90 60-90t60 90Z', '#ef476f') +
      circle(310, 240, 42, '#f0c39a') +
      path('M430 380q0-90 60-90t60 90Z', '#2a9d8f') +
      circle(490, 240, 42, '#8a5a3c') +
      path(
        'M268 236q0-52 42-52t42 52q-20-24-42-24t-42 24M448 232q4-48 42-48t42 48q-22-20-42-20t-42 20',
        '#2b1d1d',
      ),
  ];
  return canvas(
    backdrop(['#1c1622', '#0d0a11']),
    '<clipPath id="screen"><rect x="120" y="50" width="560" height="300" rx="8"/></clipPath>',
    glow(400, 200, 480, '#ffffff', 0.25),
    `<g clip-path="url(#screen)">${random.pick(pictures)()}</g>`,
    path('M400 640L120 50H680Z', '#ffffff', 'opacity="0.07"'),
    repeat(3, (row) =>
      repeat(8 - row, (index) => {
        // Rows come nearer as `row` grows: they hold 8, 7 and 6 seats, which are 84, 108 and 132
        // wide.
        const width = 84 + row * 24;
        // Half the row lies on each side of 400. The back row starts at 400 - 4 * 96 = 16, while
        // the nearer rows start at -20 and -32 and are cut by the edges.
        const x = 400 + (index - (8 - row) / 2) * (width + 12);
        const y = 384 + row * 62;
        const isTaken = random.chance(0.5);
        // The head is painted before the seat, whose back hides its lower part. A hair colour is
        // drawn only for a taken seat, so `isTaken` also affects the draws that follow.
        return (
          (isTaken
            ? circle(x + width / 2, y + 2, 19 + row * 4, random.pick(['#2b1d1d', '#4a3226', '#15111a']))
            : '') +
          rounded(x, y + 10, width, 120, 18, seats) +
          rect(x, y + 60, width, 90, '#000000', 'opacity="0.25"')
        );
      }),
    ),
  );
};

export const concert = (random: Random) => {
  const colors = random.pick([
    ['#ff3d81', '#7b2ff7', '#ffb347'],
    ['#00c2ff', '#3d5afe', '#f5f749'],
    ['#ff7a00', '#ff2e63', '#ffe066'],
    ['#2ee6a6', '#1b98e0', '#f7f4ea'],
  ]);
  // The figure is a plain silhouette standing on the origin, and it shows up only against the
  // beams and the glow painted before it. The negative rotation lifts the neck of the instrument.
  const musician = (x: number, size: number) =>
    group(
      `translate(${x} 392) scale(${size})`,
      circle(0, -120, 17, '#0f0b16'),
      path('M-22 0V-80q0-22 22-22t22 22V0H8V-46H-8V0Z', '#0f0b16'),
      group('rotate(-24)', ellipse(8, -54, 26, 20, '#0f0b16'), rect(24, -60, 74, 9, '#0f0b16')),
    );
  return canvas(
    backdrop(['#1a0f2e', '#3a1f5e']),
    repeat(7, (index) => {
      // The seven lamps hang from 60 to 744. The foot of a beam is 130 wide and its right corner
      // is drawn, so its middle falls between 215 left and 185 right of the lamp.
      const x = 60 + index * 114;
      return (
        path(
          `M${x - 5} 40h10L${x + random.integer(-150, 250)} 460h-130Z`,
          colors[index % 3] ?? '',
          'opacity="0.34"',
        ) +
        circle(x, 38, 13, '#ffffff') +
        glow(x, 38, 60, colors[index % 3] ?? '', 0.9)
      );
    }),
    rect(0, 20, 800, 14, '#0f0b16'),
    glow(400, 330, 330, colors[0] ?? '', 0.55),
    rect(130, 388, 540, 40, '#0f0b16'),
    musician(270, 1.2),
    musician(410, 1.35),
    group(
      'translate(560 392)',
      circle(0, -26, 30, '#0f0b16'),
      circle(0, -108, 16, '#0f0b16'),
      path('M-20 -40V-76q0-18 20-18t20 18V-40Z', '#0f0b16'),
      ellipse(-48, -74, 26, 5, '#0f0b16'),
      ellipse(48, -84, 26, 5, '#0f0b16'),
      rect(-50, -74, 4, 74, '#0f0b16'),
      rect(46, -84, 4, 84, '#0f0b16'),
    ),
    repeat(17, (index) => {
      const x = index * 50 + random.integer(-12, 12);
      const y = 500 + random.integer(0, 50);
      // Raised arms need no further draws, so each person uses three, with or without them.
      const arms = random.chance(0.55)
        ? stroke(
            `M${x - 20} ${y + 30}L${x - 32} ${y - 64}M${x + 20} ${y + 30}L${x + 32} ${y - 70}`,
            '#0b0811',
            12,
          )
        : '';
      return arms + circle(x, y, 23, '#0b0811') + ellipse(x, y + 70, 38, 52, '#0b0811');
    }),
  );
};

export const discoBall = (random: Random) => {
  // The tuples have a fixed length, so these four colours need no fallback, unlike the indexed
  // ones in concert.
  const [top, bottom, beam, spark] = random.pick([
    ['#2a0845', '#6441a5', '#ff5fa2', '#ffd1f0'],
    ['#021b34', '#0b5394', '#2ee6c9', '#d9fff7'],
    ['#3a0d12', '#a3213b', '#ffb347', '#fff0cf'],
  ] as const);
  // The random turn of up to 14 degrees keeps neighbouring beams 16 to 44 degrees apart, and at
  // 720 long they reach past every corner. The group opened after the clip path must stay open
  // until all tiles are painted, because it trims their square grid to the round ball. Index 37 is
  // column 7 and row 3, so its tile starts at 453, 163.
  return canvas(
    backdrop([top, bottom]),
    repeat(12, (index) =>
      group(
        `translate(400 210) rotate(${index * 30 + random.integer(0, 14)})`,
        path('M0 0L-46 -720H46Z', beam, 'opacity="0.16"'),
      ),
    ),
    repeat(70, () =>
      circle(
        random.integer(0, 800),
        random.integer(0, 470),
        random.integer(2, 8),
        spark,
        `opacity="${random.between(0.2, 0.8).toFixed(2)}"`,
      ),
    ),
    stroke('M400 0V90', '#120818', 5),
    glow(400, 210, 270, '#ffffff', 0.4),
    '<clipPath id="ball"><circle cx="400" cy="210" r="122"/></clipPath><g clip-path="url(#ball)">',
    rect(270, 80, 260, 260, '#6f7f96'),
    repeat(100, (index) =>
      rect(
        278 + (index % 10) * 25,
        88 + Math.floor(index / 10) * 25,
        22,
        22,
        random.pick(['#ffffff', '#c9d6e8', '#8fa3bd', beam, '#5a6a82']),
      ),
    ),
    '</g>',
    circle(400, 210, 122, 'none', 'stroke="#120818" stroke-width="3" opacity="0.5"'),
    repeat(13, (index) => {
      const x = index * 66 + random.integer(-10, 10);
      const y = 490 + random.integer(0, 40);
      // Every third person raises an arm, which takes no draw.
      return (
        circle(x, y, 24, '#0d0614') +
        path(`M${x - 34} 620V${y + 58}q0-34 34-34t34 34V620Z`, '#0d0614') +
        (index % 3 === 0 ? stroke(`M${x + 24} ${y + 46}L${x + 44} ${y - 60}`, '#0d0614', 13) : '')
      );
    }),
  );
};

export const microphone = (random: Random) => {
  const [wall, neon, other] = random.pick([
    ['#1d1033', '#ff4fa0', '#4fd6ff'],
    ['#0f2a33', '#ffd23f', '#ff6b6b'],
    ['#2b0f24', '#7dffb3', '#ff9de2'],
  ] as const);
  // The same outline is stroked three times, wide and faint, then coloured, then thin and white,
  // so that it looks like a glowing tube.
  const heart =
    'M400 440Q190 320 210 200Q226 110 316 120Q370 128 400 184Q430 128 484 120Q574 110 590 200Q610 320 400 440Z';
  return canvas(
    backdrop([wall, '#0b0712']),
    repeat(9, (row) =>
      repeat(9, (index) =>
        rect((index - (row % 2) / 2) * 96, row * 60, 92, 56, '#ffffff', 'opacity="0.035"'),
      ),
    ),
    faded(0.25, stroke(heart, neon, 34)),
    stroke(heart, neon, 12),
    stroke(heart, '#ffffff', 4),
    repeat(4, (index) => {
      // The notes stand in two columns and two rows: index 3 gives 670, 350.
      const [x, y] = [110 + (index % 2) * 560, 140 + Math.floor(index / 2) * 210];
      return (
        faded(0.9, stroke(`M${x} ${y + 50}V${y}l34-10V${y + 40}`, other, 8)) +
        ellipse(x - 12, y + 52, 14, 10, other) +
        ellipse(x + 22, y + 42, 14, 10, other)
      );
    }),
    group(
      'translate(400 330) rotate(18)',
      path('M-26 40H26L17 330H-17Z', '#2d2b38'),
      rect(-32, 16, 64, 30, '#c9a45c'),
      circle(0, -28, 62, '#c9ccd2'),
      repeat(5, (index) => stroke(`M-58 ${-60 + index * 16}H58M${-40 + index * 20} -82V26`, '#7d828c', 3)),
      ellipse(-20, -54, 14, 20, '#ffffff', 'opacity="0.5"'),
    ),
  );
};

export const record = (random: Random) => {
  const [background, label] = random.pick([
    ['#ef476f', '#ffd166'],
    ['#f2b134', '#d1345b'],
    ['#2a9d8f', '#f4a261'],
    ['#6a4cc0', '#06d6a0'],
  ] as const);
  // The shadow is a slightly larger disc, shifted by 8 and 14. In the path of the two reflections,
  // Z returns to the centre of the record, so the second wedge starts there as well and lies
  // exactly opposite the first. The needle ends about 175 from the centre, on the grooves between
  // the label at 80 and the rim at 232.
  return canvas(
    backdrop([background, background]),
    circle(398, 314, 236, '#000000', 'opacity="0.25"') + circle(390, 300, 232, '#1b1a22'),
    repeat(8, (index) => circle(390, 300, 100 + index * 17, 'none', 'stroke="#3a3846" stroke-width="2"')),
    path(
      'M390 300L226 136A232 232 0 0 1 330 76ZL554 464A232 232 0 0 1 450 524Z',
      '#ffffff',
      'opacity="0.12"',
    ),
    circle(390, 300, 80, label) + circle(390, 300, 8, '#1b1a22'),
    circle(650, 90, 40, '#2c2a33'),
    stroke('M650 90L630 320L540 400', '#e8e8ee', 12) + stroke('M548 393L514 423', '#ffffff', 28),
  );
};
