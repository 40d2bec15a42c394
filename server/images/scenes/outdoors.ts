/*
 * Draws outdoor scenes as SVG markup, each from the passed random. A scene first settles the
 * colours that several shapes must share, then hands canvas a list that runs from the sky to the
 * foreground. That order gives the depth: a later shape covers an earlier one, which is how the
 * feet of houses and stall keepers are hidden. The tree, sun and cloud helpers return markup to be
 * placed in such a list.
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
  lamps,
  path,
  rect,
  repeat,
  rounded,
  stroke,
} from '../shapes';
import { awnings, dayLight, eveningLight, type Light, lights, plasters } from './light';

/**
 * Each row colours the crowns of all trees in a scene, because a scene picks one row and passes it
 * to every tree.
 */
const seasons = [
  ['#5d9a4b', '#74b05c', '#4a8540'],
  ['#f2a7bd', '#f7c3d1', '#e98fa9'],
  ['#e0902f', '#cf6a2b', '#f0b445'],
  ['#7fae4f', '#a5c865', '#628f3d'],
] as const;

/**
 * The origin is the foot of the trunk, so ground is the y where the tree stands and size scales
 * upwards from there. The seven crown circles step 0.9 radians around a centre 160 above the foot,
 * and the colours repeat when the list is shorter than seven: with three colours, index 4 takes
 * the second.
 */
const tree = (x: number, ground: number, size: number, colors: readonly string[]) =>
  group(
    `translate(${x} ${ground}) scale(${size})`,
    path('M-9 0Q-5 -60 -8 -120H8Q5 -60 10 0Z', '#7a5a45'),
    repeat(7, (index) =>
      circle(
        Math.cos(index * 0.9) * 44,
        -160 + Math.sin(index * 0.9) * 36,
        42,
        colors[index % colors.length] ?? '',
      ),
    ),
    circle(-14, -178, 30, '#ffffff', 'opacity="0.12"'),
  );

const sun = (random: Random, light: Light) => {
  // The x is drawn once and kept, because the glow and the disc must share a centre.
  const x = random.integer(120, 680);
  return glow(x, 110, 180, light.sun, 0.7) + circle(x, 110, 36, light.sun);
};

/**
 * The four white shapes are joined first and then faded together as one cloud.
 */
const cloud = (x: number, y: number, size: number) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    faded(
      0.75,
      circle(-40, 0, 26, '#ffffff') +
        circle(0, -14, 36, '#ffffff') +
        circle(42, 0, 28, '#ffffff') +
        rounded(-66, 0, 136, 28, 14, '#ffffff'),
    ),
  );

export const garden = (random: Random) => {
  const light = dayLight(random);
  const colors = random.pick(seasons);
  // With as const each entry is a fixed pair, so both names are known to be set.
  const [grass, deep] = random.pick([
    ['#9cc56a', '#6fa14d'],
    ['#a9cf7c', '#7fb05a'],
  ] as const);
  // This is the middle of a glasshouse 260 wide, so at 180 to 560 its walls stay between 50 and
  // 690 in the 800 wide picture.
  const house = random.integer(180, 560);
  // The glasshouse stands at y 350 and the lawn begins at 346, so the lawn must come later to
  // cover its base. The glazing bars grow towards the middle: index 0 gives a height of 92, index
  // 3 gives 92 + 3 * 20 = 152, and index 6 is back at 92.
  return canvas(
    backdrop(light.sky),
    sun(random, light),
    cloud(random.integer(60, 340), 90, 1),
    cloud(random.integer(460, 740), 150, 0.7),
    path('M0 330Q200 260 400 310T800 280V420H0Z', light.far),
    group(
      `translate(${house} 350)`,
      path('M-130 0V-70Q-130 -150 0 -160T130 -70V0Z', '#e6f4f1', 'opacity="0.9"'),
      repeat(7, (index) =>
        stroke(`M${-112 + index * 37} 0V${-92 - (3 - Math.abs(3 - index)) * 20}`, '#7fa79d', 4),
      ),
      stroke('M-130 -70H130M-130 -34H130', '#7fa79d', 4),
      path('M-30 -156Q0 -214 30 -156Z', '#e6f4f1'),
    ),
    fade(0, 346, 800, 254, [grass, deep]),
    path('M330 600Q420 500 380 440T430 346H462Q440 400 470 440T560 600Z', '#ead9b4'),
    repeat(5, (index) =>
      tree(
        40 + index * 180 + random.integer(-30, 30),
        400 + (index % 2) * 30,
        0.9 + (index % 2) * 0.35,
        colors,
      ),
    ),
    ellipse(640, 500, 130, 40, '#8fcbd8') +
      ellipse(640, 496, 122, 34, '#b3dfe8') +
      path('M600 492q16-26 30-4q16 2 10 12h-34q-8-2-6-8', '#ffffff') +
      circle(604, 478, 8, '#ffffff') +
      path('M596 478l-10 3 10 3Z', '#f28c28'),
    repeat(34, () =>
      circle(
        random.integer(0, 320),
        random.integer(470, 590),
        random.integer(4, 8),
        random.pick(['#ef476f', '#ffffff', '#ffd166', '#b388eb']),
      ),
    ),
    rounded(150, 456, 130, 10, 4, '#8a5a3c') +
      rounded(150, 430, 130, 10, 4, '#8a5a3c') +
      stroke('M164 430V494M266 430V494', '#2c2a33', 6),
  );
};

export const waterside = (random: Random) => {
  // The night setting is left out here, although dusk may still come up.
  const light = random.pick([lights.morning, lights.noon, lights.golden, lights.dusk]);
  const colors = random.pick(seasons);
  const boat = random.pick(['#e4572e', '#f2c14e', '#ffffff', '#2a9d8f']);
  // The far houses start at y 270, 282 or 294 and are 70 high, so they end at 340 to 364. The
  // water starts at 330 and is painted after them, which gives them one level shoreline. The
  // glints get their opacity by replacing the end of the tag that rounded returns, so this relies
  // on that tag closing with a slash.
  return canvas(
    backdrop(light.sky),
    sun(random, light),
    path('M0 290Q160 210 330 262T640 226T800 258V350H0Z', light.far),
    repeat(
      13,
      (index) =>
        rect(
          index * 64 - 10,
          270 + (index % 3) * 12,
          58,
          70,
          plasters[index % plasters.length] ?? '',
          'opacity="0.8"',
        ) + path(`M${index * 64 - 14} ${272 + (index % 3) * 12}l33-20 33 20Z`, '#b4583f', 'opacity="0.85"'),
    ),
    fade(0, 330, 800, 270, light.water),
    repeat(20, (index) =>
      rounded(random.integer(0, 720), 346 + index * 9, random.integer(30, 120), 4, 2, '#ffffff').replace(
        '/>',
        ' opacity="0.35"/>',
      ),
    ),
    group(
      `translate(${random.integer(260, 520)} 430)`,
      path('M-90 0H90Q76 30 40 32H-50Q-80 28 -90 0', boat),
      path('M0 -6V-150Q74 -70 70 -6Z', '#fffaf0'),
      path('M-8 -6V-120Q-54 -50 -56 -6Z', '#f6d7a8'),
      stroke('M-4 -156V4', '#5b4a3c', 6),
    ),
    path('M0 600V520Q180 470 380 520T800 500V600Z', '#7fb05a'),
    path('M0 600V556Q260 516 520 556T800 548V600Z', '#5f9148'),
    tree(90, 548, 1.9, colors),
    tree(730, 540, 1.5, colors),
    repeat(2, (index) =>
      group(
        `translate(${360 + index * 96} 548)`,
        path('M-44 10L44 10L30 -4H-30Z', random.pick(awnings)),
        circle(-20, -42, 12, '#2b1d1d'),
        path('M-32 0q0-30 14-30t16 18l30 12Z', random.pick(awnings)),
      ),
    ),
  );
};

export const market = (random: Random) => {
  const light = dayLight(random);
  const fruit = ['#e4572e', '#f2c14e', '#6aa84f', '#8e3b8a', '#f28c28', '#d7263d', '#f6e7a8', '#3f8a55'];
  // Houses are 123 wide but stand 122 apart, so the one unit of overlap leaves no seam. Their tops
  // vary from 120 to 170 while the windows start at 190, which keeps the windows inside the wall.
  // Stepping through the eight plasters by three gives seven different walls: 0, 3, 6, 1, 4, 7, 2.
  return canvas(
    backdrop(light.sky),
    sun(random, light),
    repeat(
      7,
      (index) =>
        rect(
          index * 122 - 20,
          120 + random.integer(0, 50),
          123,
          300,
          plasters[(index * 3) % plasters.length] ?? '',
        ) +
        repeat(4, (nth) =>
          rect(index * 122 + 4 + (nth % 2) * 48, 190 + Math.floor(nth / 2) * 74, 24, 44, light.window),
        ),
    ),
    rect(0, 410, 800, 190, '#cdbfa8'),
    repeat(3, (stall) => {
      // Stalls start at 10, 274 and 538. The awning reaches 256 further, so the last one ends at
      // 794, just inside the picture.
      const x = 10 + stall * 264;
      // One draw per stall, so that the stripes and the scalloped edge of the awning match.
      const color = random.pick(awnings);
      // The keeper's body ends at y 420 and the counter starts at 404, so the counter has to be
      // painted afterwards to hide the lower edge.
      return [
        rect(x + 6, 230, 8, 300, '#6b4a35') + rect(x + 236, 230, 8, 300, '#6b4a35'),
        path(`M${x + 14} 196H${x + 236}L${x + 256} 268H${x - 6}Z`, '#fff8ea'),
        repeat(4, (index) => path(`M${x + 14 + index * 56} 196h28l${4 + (index - 2) * 2} 72h-34Z`, color)),
        repeat(8, (index) =>
          path(`M${x - 6 + index * 33} 268h33q-16 28-33 0`, index % 2 ? '#fff8ea' : color),
        ),
        circle(x + 124, 326, 21, random.pick(['#e9b48a', '#8a5a3c', '#f0c39a'])) +
          path(`M${x + 88} 420q0-64 36-64t36 64Z`, random.pick(awnings)) +
          path(`M${x + 102} 318q2-24 22-24t22 24Z`, '#f4efe4'),
        repeat(
          2,
          (row) =>
            rect(x, 404 + row * 56, 250, 54, row ? '#a06a3f' : '#b57b4b') +
            repeat(3, (crate) => {
              // Drawn once per crate, so its eight fruits are alike. They lie in two rows of four:
              // in the first stall, crate 1 of the upper shelf puts index 5 at x 10 + 20 + 82 + 17
              // = 129 and y 404 - 11 = 393. The white highlights sit on the upper row.
              const kind = random.pick(fruit);
              return (
                repeat(8, (index) =>
                  circle(
                    x + 20 + crate * 82 + (index % 4) * 17,
                    404 + row * 56 - Math.floor(index / 4) * 11,
                    11,
                    kind,
                  ),
                ) +
                repeat(4, (index) =>
                  circle(x + 17 + crate * 82 + index * 17, 390 + row * 56, 3, '#ffffff', 'opacity="0.5"'),
                )
              );
            }),
        ),
        rect(x, 460, 250, 6, '#000000', 'opacity="0.12"'),
      ].join('');
    }),
  );
};

export const festival = (random: Random) => {
  const light = eveningLight(random);
  const colors = ['#ff5d8f', '#ffd166', '#4cc9f0', '#95d5b2', '#ff9e5e', '#c77dff'];
  const firework = (x: number, y: number, size: number, color: string) =>
    repeat(14, (index) => {
      // The 14 rays share a full turn evenly. Each runs from 0.35 to 1 times the size, with a dot
      // beyond it at 1.14, so a size of 50 gives a ray from 17.5 to 50 and a dot at 57.
      const angle = (index / 14) * Math.PI * 2;
      const [dx, dy] = [Math.cos(angle), Math.sin(angle)];
      return (
        stroke(
          `M${x + dx * size * 0.35} ${y + dy * size * 0.35}L${x + dx * size} ${y + dy * size}`,
          color,
          4,
        ) + circle(x + dx * size * 1.14, y + dy * size * 1.14, 4, color)
      );
    });
  // Golden light is too bright for fireworks, so a setting that is not dark gets the same three
  // sky colours as dusk.
  return canvas(
    backdrop(light.isDark ? light.sky : ['#3b2f6b', '#d6628a', '#ffb37a']),
    repeat(3, (index) => {
      const [x, y] = [150 + index * 250 + random.integer(-30, 30), random.integer(90, 170)];
      const color = random.pick(colors);
      return glow(x, y, 130, color, 0.4) + firework(x, y, random.integer(50, 86), color);
    }),
    repeat(
      9,
      (index) =>
        rect(index * 94 - 20, 270 + (index % 3) * 24, 95, 200, '#2d2350') +
        repeat(4, (nth) =>
          rect(
            index * 94 - 4 + (nth % 2) * 38,
            300 + Math.floor(nth / 2) * 46,
            16,
            26,
            random.chance(0.65) ? '#ffd36b' : '#43366b',
          ),
        ),
    ),
    rect(0, 440, 800, 160, '#2a2145'),
    repeat(
      3,
      (row) =>
        lamps(row * 270 - 20, 250, row * 270 + 260, 250, 44, 1, '#ffe39a') +
        repeat(6, (index) => {
          const x = row * 270 + index * 44;
          // The half step centres six pennants on the sine arch, so they hang as a garland does:
          // about 272 at both ends and about 301 in the middle.
          const y = 262 + 40 * Math.sin(((index + 0.5) / 6) * Math.PI);
          return path(`M${x - 12} ${y}h24l-12 26Z`, colors[(index + row) % colors.length] ?? '');
        }),
    ),
    repeat(14, (index) => {
      const x = 20 + index * 60 + random.integer(-12, 12);
      const y = 470 + (index % 3) * 22;
      const color = random.pick(colors);
      // The bodies run down to y 620, past the lower edge at 600, so no hem shows. About three in
      // ten people carry a lantern.
      return [
        circle(x, y, 17, random.pick(['#3b2a2a', '#8a5a3c', '#d9a05b', '#1f1b24'])),
        path(`M${x - 26} 620V${y + 46}q0-28 26-28t26 28V620Z`, color),
        random.chance(0.3)
          ? stroke(`M${x + 22} ${y + 44}V${y - 46}`, '#f4efe4', 4) +
            circle(x + 22, y - 60, 18, '#ffe39a') +
            glow(x + 22, y - 60, 60, '#ffd27a', 0.6)
          : '',
      ].join('');
    }),
  );
};

export const boules = (random: Random) => {
  // All parts scale with the radius, and the shadow comes first so that the ball covers its upper
  // part. The seam spans 0.95 radii to each side: for radius 104 at x 290 it runs from 191.2 to
  // 388.8.
  const ball = (x: number, y: number, radius: number, color: string) =>
    ellipse(x + radius * 0.3, y + radius * 0.9, radius, radius * 0.25, '#000000', 'opacity="0.25"') +
    circle(x, y, radius, color) +
    stroke(
      `M${x - radius * 0.95} ${y}q${radius} ${radius * 0.6} ${radius * 1.9} 0`,
      '#2c2a33',
      3,
      'opacity="0.4"',
    ) +
    glow(x - radius * 0.3, y - radius * 0.35, radius * 0.55, '#ffffff', 0.9);
  // The balls are listed from far to near, so a nearer one overlaps those behind it. Their places
  // are fixed, and chance moves just the light patches and the gravel.
  return canvas(
    backdrop(['#7fb85a', '#2f6f3e']),
    repeat(14, () => glow(random.integer(0, 800), random.integer(0, 160), 70, '#f4f1b0', 0.5)),
    fade(0, 200, 800, 400, ['#f0d9a8', '#d4a96a']),
    repeat(120, () =>
      circle(random.integer(0, 800), random.integer(210, 600), random.integer(1, 4), '#b98a55'),
    ),
    ball(560, 250, 52, '#8d95a1') + ball(290, 340, 104, '#8d95a1') + ball(520, 420, 90, '#c29a4b'),
    ball(380, 510, 24, '#d7263d'),
  );
};
