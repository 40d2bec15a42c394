/*
 * Draws town scenes as SVG markup, from shop fronts to a riverboat, each from the passed random. A
 * scene picks a light setting, and its sky, windows and night tints follow from that choice.
 * Larger scenes are put together from shared parts: house lays out a facade and calls window for
 * each opening, while plant, cafeTable and jet add detail. Shapes are painted in list order, so
 * what stands in front has to come later in the list.
 */
import type { Random } from '../../demo/Random';
import { icon } from '../icon';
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
import { anyLight, awnings, dayLight, eveningLight, type Light, lights, plasters } from './light';

const sunOrMoon = (random: Random, light: Light) => {
  // Both numbers are kept, because the glow and the disc share them. In a dark setting the disc
  // shrinks from radius 38 to 24, but the glow stays the same size.
  const [x, y] = [random.integer(120, 680), random.integer(90, 190)];
  return glow(x, y, 190, light.sun, 0.7) + circle(x, y, light.isDark ? 24 : 38, light.sun);
};

/**
 * The x, y, width and height describe the pane alone. The shutters and the sill lie outside it, so
 * a caller has to leave room: a pane 26 wide takes up about 48 with its shutters.
 */
const window = (
  random: Random,
  light: Light,
  x: number,
  y: number,
  width: number,
  height: number,
  shutter: string,
) => {
  // By day the chance is not drawn at all, because the test stops at isDark.
  const isLit = light.isDark && random.chance(0.6);
  // Three cases end in two colours: a dark window at night gets the blue, while a lit one and any
  // window by day take the colour of the light setting.
  const pane = light.isDark && !isLit ? '#2b3357' : light.window;
  return [
    rect(x, y, width, height, pane),
    rect(x + width / 2 - 1.5, y, 3, height, '#ffffff', 'opacity="0.5"'),
    rect(x, y + height * 0.45, width, 3, '#ffffff', 'opacity="0.5"'),
    rect(x - width * 0.42, y, width * 0.36, height, shutter),
    rect(x + width * 1.06, y, width * 0.36, height, shutter),
    rect(x - 6, y + height, width + 12, 5, '#ffffff', 'opacity="0.55"'),
  ].join('');
};

/**
 * The top and bottom are the y values of the wall. The roof rises 34 above the top and the chimney
 * 62, and the roof reaches 6 beyond each side, so neighbours need a little space or will overlap.
 */
const house = (random: Random, light: Light, x: number, width: number, top: number, bottom: number) => {
  const wall = random.pick(plasters);
  const shutter = random.pick(['#5f7f86', '#7d8f6a', '#8c5a4a', '#e8e0cf', '#47616e']);
  // At least two columns are drawn, however narrow the house is. A width of 200 gives round(2.56)
  // = 3 columns, each about 66.7 wide.
  const columns = Math.max(2, Math.round(width / 78));
  // A storey takes 92, after 20 is set aside. A wall from 200 to 520 gives floor(300 / 92) = 3
  // rows, and a very low wall still gets one.
  const rows = Math.max(1, Math.floor((bottom - top - 20) / 92));
  const gap = width / columns;
  // The night tint covers the wall, roof and part of the chimney, and must come before the
  // windows, or lit panes would be darkened too.
  return [
    path(`M${x - 6} ${top}L${x + 14} ${top - 34}H${x + width - 14}L${x + width + 6} ${top}Z`, '#b4583f'),
    rect(x + width * 0.7, top - 62, 18, 40, '#a65040'),
    rect(x, top, width, bottom - top, wall),
    rect(x, top, width, 8, '#ffffff', 'opacity="0.35"'),
    light.isDark ? rect(x - 6, top - 34, width + 12, bottom - top + 34, '#1b1c4a', 'opacity="0.38"') : '',
    repeat(rows * columns, (index) => {
      // Windows are numbered row by row. Half a column less 13, which is half the pane width,
      // centres the pane: in a house at x 300 with columns of 66.7, the first pane starts at about
      // 320.3.
      const left = x + (index % columns) * gap + gap / 2 - 13;
      return window(random, light, left, top + 24 + Math.floor(index / columns) * 92, 26, 52, shutter);
    }),
  ].join('');
};

/**
 * The given point lies inside the pot, whose foot is 24 times the size below y. A plant at y 584
 * with size 1.5 therefore ends at 620, below the picture. The pot comes last to cover the lower
 * ends of the leaves.
 */
const plant = (random: Random, x: number, y: number, size = 1) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    repeat(7, (index) =>
      ellipse(
        -24 + index * 8,
        -46 - (index % 3) * 12,
        12,
        20,
        random.pick(['#3f8a55', '#2f6f47', '#5aa364']),
      ),
    ),
    path('M-24 -34H24L17 0H-17Z', '#b8573c'),
  );

/**
 * The y is the height of the table top, and the legs reach 48 below it.
 */
const cafeTable = (x: number, y: number, color: string) =>
  [
    stroke(`M${x} ${y}V${y + 46}M${x - 16} ${y + 48}H${x + 16}`, '#2c2a33', 5),
    ellipse(x, y, 36, 8, '#f4efe4'),
    ...[-1, 1].map((side) => {
      // The side is -1 or 1 and mirrors the chair, so both backs face outwards: 70 from the middle
      // of the table, with the seat reaching in to 44.
      const seat = x + side * 56;
      return stroke(
        `M${seat + side * 14} ${y - 30}V${y + 48}M${seat + side * 14} ${y + 10}H${seat - side * 12}V${y + 48}`,
        color,
        6,
      );
    }),
  ].join('');

/** Draws a shop front whose sign shows the given icon. */
const shopFront = (sign: string) => (random: Random) => {
  const light = anyLight(random);
  const color = random.pick(awnings);
  const left = random.integer(190, 240);
  // The shop glass is bright in every dark setting, unlike house windows, which are lit by chance.
  const glass = light.isDark ? '#ffdc8f' : '#f7ead0';
  const door = random.chance(0.5);
  // These parts are collected here but painted after the middle house, whose lower storeys they
  // cover. The ten awning stripes alternate between white and the shop colour, starting with the
  // colour.
  const shop = [
    rect(left - 10, 322, 370, 200, color),
    rounded(left + 14, 372, 200, 150, 4, glass),
    rounded(left + 238, 372, 92, 150, 4, glass),
    repeat(4, (index) => {
      const x = left + 44 + index * 46;
      return circle(x, 404, 9, '#ffffff') + rect(x - 1, 372, 2, 26, '#3a3a46');
    }),
    rect(left + 14, 470, 200, 52, color, 'opacity="0.7"'),
    rect(left + 282, 372, 4, 150, color),
    circle(left + 274, 450, 4, color) + circle(left + 294, 450, 4, color),
    repeat(10, (index) => {
      const x = left - 24 + index * 40;
      return path(
        `M${x + 8} 322H${x + 40}L${x + 40} 368Q${x + 20} 390 ${x} 368Z`,
        index % 2 ? '#fbf4e6' : color,
      );
    }),
    rect(left - 18, 312, 388, 14, '#2c2a33', 'opacity="0.75"'),
  ];
  // The sign hangs over one of two places on the front, and the icon below is moved along with it.
  const signX = door ? left + 110 : left + 240;
  // All places hang on left, so the whole street shifts with it. With left at 200, the neighbours
  // span -60 to 170 and 560 to 880, and the shop's own house spans 190 to 560. That house comes
  // third, so its roof edge lies over the others.
  const street = [
    house(random, light, -60, left + 30, random.integer(70, 140), 520),
    house(random, light, left + 360, 860 - left - 340, random.integer(60, 150), 520),
    house(random, light, left - 10, 370, random.integer(40, 90), 520),
    shop.join(''),
    rect(-60, 520, 920, 140, light.isDark ? '#3a3550' : '#cfc2ad'),
    repeat(9, (index) => rect(index * 100 - 30, 548 + (index % 2) * 24, 70, 4, '#000000', 'opacity="0.08"')),
    light.isDark ? glow(left + 170, 520, 240, '#ffd27a', 0.5) : '',
    plant(random, left - 34, 534),
    plant(random, left + 384, 534),
    cafeTable(left + 110, 500, random.pick(awnings)),
    circle(signX, 236, 54, '#2c2a33') + circle(signX, 236, 48, light.isDark ? '#ffe2a0' : '#fffaf0'),
    group(`translate(${signX - 32} 204) scale(0.25)`, icon(sign, color)),
  ];
  // A random zoom and offset keep the shop fronts from looking alike.
  const size = random.between(1, 1.45);
  // This is the centre of the shop's own house, which runs from left - 10 to left + 360.
  const middle = left + 175;
  // The transform works from right to left: it moves the centre of the shop at street level to the
  // origin, scales, then moves it near the middle of the picture. The street level thus stays at y
  // 540 at any zoom. With left at 200, size 1.2 and no offset, the house spans 178 to 622. Sky and
  // sun stay outside the group and are not scaled.
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    group(
      `translate(${400 + random.integer(-50, 50)} 540) scale(${size.toFixed(2)}) translate(${-middle} -540)`,
      ...street,
    ),
  );
};

/**
 * This and the fronts below differ just in the icon name, which must be one that icon knows.
 */
export const restaurantFront = shopFront('fork-knife');
export const cafeFront = shopFront('coffee');
export const barFront = shopFront('wine');
export const bookshopFront = shopFront('book-open');
export const bakeryFront = shopFront('bread');
export const boutiqueFront = shopFront('shopping-bag');
export const hotelFront = shopFront('bed');
export const theatreFront = shopFront('mask-happy');
export const musicFront = shopFront('music-notes');

export const oldTown = (random: Random) => {
  const light = anyLight(random);
  const church = random.integer(420, 620);
  // The houses are built before the canvas list, so their draws come before those of the sun or
  // moon. Tops of 236 to 276 over a bottom of 390 leave space for one row of windows.
  const houses = repeat(11, (index) =>
    house(random, light, index * 76 - 20, 72, 236 + random.integer(0, 40), 390),
  );
  // The reflections are centred under the houses, but their colours are picked anew and need not
  // match the walls above. The row of lights along the quay appears in dark settings alone.
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    path('M0 300Q120 190 300 210T620 150T800 230V400H0Z', light.far),
    path(
      `M${church} 170V96h12V60l8-22 8 22v36h52V60l8-22 8 22v36h12v80Z`,
      light.isDark ? '#f0dcae' : '#fbf3e2',
    ),
    rect(church + 40, 118, 20, 50, light.near),
    path('M0 330Q160 250 340 262T640 214T800 280V420H0Z', light.near),
    repeat(16, (index) =>
      circle(
        20 + index * 52,
        292 - (index % 4) * 13,
        30,
        index % 2 ? '#4d8560' : '#3f7454',
        light.isDark ? 'opacity="0.45"' : 'opacity="0.9"',
      ),
    ),
    houses,
    rect(0, 386, 800, 26, light.isDark ? '#4b4263' : '#d8c9b0'),
    fade(0, 410, 800, 190, light.water),
    repeat(11, (index) => rect(index * 76 - 10, 416, 52, 70, random.pick(plasters), 'opacity="0.22"')),
    stroke('M-20 428Q60 372 140 428Q220 372 300 428', light.isDark ? '#6a5a80' : '#c9b593', 20),
    rect(-20, 384, 330, 16, light.isDark ? '#6a5a80' : '#d9c7a6'),
    repeat(16, (index) =>
      rounded(random.integer(0, 740), 440 + index * 10, random.integer(30, 110), 3, 2, '#ffffff').replace(
        '/>',
        ' opacity="0.35"/>',
      ),
    ),
    light.isDark ? repeat(8, (index) => glow(50 + index * 100, 400, 46, '#ffd27a', 0.8)) : '',
  );
};

export const terrace = (random: Random) => {
  const light = anyLight(random);
  // These are three separate draws, so two parasols can have the same colour.
  const colors = [random.pick(awnings), random.pick(awnings), random.pick(awnings)];
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    repeat(6, (index) => house(random, light, index * 140 - 30, 136, 190 + random.integer(0, 60), 400)),
    rect(0, 396, 800, 204, light.isDark ? '#473f5c' : '#d9c8ab'),
    repeat(3, (index) => {
      // The remainder scatters the leaf circles in height without chance, so all three trees have
      // the same crown: leaf 1 lies 37 below the top row, leaf 2 lies 74 % 60 = 14 below it.
      const x = 80 + index * 320;
      return (
        rect(x - 9, 150, 18, 270, '#8b7a67') +
        repeat(9, (leaf) =>
          circle(
            x - 90 + leaf * 23,
            110 + ((leaf * 37) % 60),
            52,
            leaf % 2 ? '#6a9f55' : '#548a4a',
            light.isDark ? 'opacity="0.75"' : '',
          ),
        )
      );
    }),
    light.isDark
      ? lamps(0, 180, 400, 180, 26, 9, '#ffdf91') + lamps(400, 180, 800, 180, 26, 9, '#ffdf91')
      : '',
    colors
      .map((color, index) => {
        const x = 150 + index * 250;
        const y = 478 + (index % 2) * 30;
        // The pole comes before the canopy and the table, which cover its upper end and its
        // middle. The white panel uses the same top and edge heights as the canopy, so they must
        // change together.
        return [
          ellipse(x, y + 54, 120, 16, '#000000', 'opacity="0.12"'),
          rect(x - 3, y - 168, 6, 220, '#5b4a3c'),
          path(`M${x - 118} ${y - 128}Q${x} ${y - 232} ${x + 118} ${y - 128}Z`, color),
          path(`M${x - 40} ${y - 128}Q${x} ${y - 232} ${x + 40} ${y - 128}Z`, '#fff8ea', 'opacity="0.9"'),
          cafeTable(x, y, '#3c4b45'),
          rounded(x - 20, y - 20, 9, 18, 2, '#d98a2b'),
          rounded(x + 6, y - 24, 9, 22, 2, '#c2405a'),
        ].join('');
      })
      .join(''),
  );
};

export const viewpoint = (random: Random) => {
  const light = random.pick([lights.morning, lights.golden, lights.dusk]);
  const layers = ['#c98668', '#bb6d50', '#a8583f'];
  // The pale veil is painted after the rooftops and before the nearest hill, so it softens the
  // distance while the railing and the two figures stay clear.
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    path(
      'M0 270L90 196L150 240L250 150L330 226L420 172L520 244L610 166L700 236L800 190V340H0Z',
      '#ffffff',
      'opacity="0.55"',
    ),
    path('M0 300Q200 236 420 272T800 250V380H0Z', light.far),
    layers
      .map((color, layer) =>
        repeat(13 - layer * 3, (index) => {
          // Nearer layers have fewer but wider houses: 13 of 74, 10 of 100 and 7 of 126. Each row
          // still passes the right edge, as even the last one reaches 882 less a shift of at most
          // about 40.
          const width = 74 + layer * 26;
          const x = index * width - random.integer(10, 40);
          const y = 296 + layer * 62 + random.integer(0, 34);
          return [
            rect(x + 6, y, width - 12, 160, random.pick(plasters)),
            path(`M${x} ${y + 6}L${x + width / 2} ${y - 30 - layer * 6}L${x + width} ${y + 6}Z`, color),
            rect(x + width * 0.36, y + 22, 14 + layer * 4, 20 + layer * 6, light.window),
          ].join('');
        }),
      )
      .join(''),
    faded(0.25, backdrop([light.sky[0] ?? '#fff', light.sun])),
    path('M0 520Q200 486 430 512T800 498V600H0Z', '#3f6b4a'),
    stroke('M40 470H760M90 470V540M240 470V540M400 470V540M560 470V540M710 470V540', '#2d2b38', 8),
    repeat(2, (index) => {
      const x = 330 + index * 46;
      return (
        circle(x, 424, 15, '#2d2b38') +
        path(`M${x - 22} 520V462q0-22 22-22t22 22V520Z`, index ? '#b5412f' : '#2f5f7a')
      );
    }),
  );
};

/** A jet falls back in an arc from the top of the column to the bowl or the basin. */
const jet = (x: number, y: number, reach: number, drop: number) =>
  stroke(`M${x} ${y}q${reach * 0.55} -46 ${reach} ${drop}`, '#e6f7fb', 7, 'opacity="0.85"');

export const fountain = (random: Random) => {
  const light = anyLight(random);
  const stone = random.pick(['#d9c9ad', '#cbb89c', '#c9c4ba']);
  // The column, bowls, jets and drops are all placed from this one x, so the fountain moves as a
  // whole.
  const x = random.integer(360, 440);
  // The order runs from the basin up to the column, the bowl and the jets. The numbers of the jets
  // fit the water levels: an upper jet starts at 204 and drops 122 to 326, near the bowl at 330,
  // and a lower one goes from 338 to 502, near the basin water at 504.
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    repeat(5, (index) => house(random, light, index * 168 - 20, 160, random.integer(120, 190), 430)),
    rect(0, 424, 800, 176, '#c8b294'),
    repeat(18, (index) =>
      ellipse(
        (index % 6) * 150 + (index % 4) * 30,
        444 + Math.floor(index / 6) * 54,
        46,
        8,
        '#a38b6f',
        'opacity="0.4"',
      ),
    ),
    light.isDark ? glow(x, 420, 300, '#ffe39a', 0.5) : '',
    ellipse(x, 520, 290, 56, stone),
    ellipse(x, 504, 290, 56, '#f1e6d0'),
    ellipse(x, 504, 262, 44, light.water[1] ?? '#3f97b8'),
    ellipse(x, 500, 230, 32, '#8fd0de', 'opacity="0.7"'),
    path(`M${x - 34} 506L${x - 18} 330H${x + 18}L${x + 34} 506Z`, stone),
    path(`M${x - 116} 330Q${x} 418 ${x + 116} 330Z`, '#f1e6d0'),
    ellipse(x, 330, 116, 18, light.water[0] ?? '#7cc7da'),
    path(`M${x - 14} 330L${x - 8} 220H${x + 8}L${x + 14} 330Z`, stone),
    circle(x, 212, 20, stone),
    repeat(2, (index) => jet(x, 204, index ? 84 : -84, 122) + jet(x, 200, index ? 44 : -44, 126)),
    repeat(4, (index) => jet(x + (index - 1.5) * 70, 338, (index - 1.5) * 60, 164)),
    repeat(26, () =>
      circle(
        x + random.integer(-230, 230),
        random.integer(478, 524),
        random.integer(2, 5),
        '#ffffff',
        'opacity="0.8"',
      ),
    ),
    plant(random, 70, 584, 1.5),
    plant(random, 736, 584, 1.4),
  );
};

/** A spout in a wall fills a trough. */
export const wallFountain = (random: Random) => {
  const light = anyLight(random);
  const wall = random.pick(plasters);
  const stone = random.pick(['#d9c9ad', '#c9c4ba', '#bfae96']);
  // Every second row of stones is shifted left by 54, half the step of 108, to form a bond: index
  // 9 lands at 108 - 54 = 54. The water ends at 404, 436, where the pale splash is painted. The
  // night tint lies over the wall and trough, but the plants come after it and keep their full
  // colour.
  return canvas(
    backdrop([wall, '#f6dcae']),
    repeat(40, (index) =>
      rounded(
        (index % 8) * 108 - (Math.floor(index / 8) % 2) * 54,
        Math.floor(index / 8) * 92,
        100,
        84,
        6,
        stone,
      ).replace('/>', ' opacity="0.3"/>'),
    ),
    path('M220 470V220a180 160 0 0 1 360 0V470Z', '#f1e6d0'),
    path('M252 470V226a148 132 0 0 1 296 0V470Z', light.far),
    circle(400, 250, 54, '#9a7b3f') + circle(400, 250, 40, '#c29a4b'),
    circle(384, 240, 6, '#4a3a1e') + circle(416, 240, 6, '#4a3a1e') + ellipse(400, 272, 14, 8, '#4a3a1e'),
    stroke('M400 276q6 90 4 160', '#e6f7fb', 14, 'opacity="0.9"'),
    rect(0, 500, 800, 100, '#b79a7c'),
    rounded(190, 420, 420, 128, 14, stone),
    ellipse(400, 434, 190, 18, light.water[1] ?? '#3f97b8'),
    ellipse(404, 436, 50, 8, '#ffffff', 'opacity="0.6"'),
    light.isDark ? rect(0, 0, 800, 600, '#1b1c4a', 'opacity="0.3"') : '',
    plant(random, 110, 566, 1.6),
    plant(random, 696, 566, 1.5),
  );
};

export const courtyard = (random: Random) => {
  const wall = random.pick(plasters);
  // This fills the openings by day, while in a dark setting they take the window colour instead.
  const shade = '#5f3a33';
  const light = anyLight(random);
  // The tower is painted after the galleries and hides the arches behind it. Its small windows
  // climb by 10 from one to the next, as if they followed a stair.
  return canvas(
    backdrop(light.isDark ? [light.near, wall] : [wall, '#f6dcae']),
    fade(0, 0, 800, 84, light.sky) + rect(0, 70, 800, 16, '#b4583f'),
    repeat(3, (floor) => {
      // The storeys start at 84, 226 and 368, and each arch ends 128 lower, which leaves 14 before
      // the next ledge.
      const y = 84 + floor * 142;
      return [
        rect(0, y, 800, 18, '#fff3dd', 'opacity="0.8"'),
        repeat(6, (index) => {
          const x = 18 + index * 132;
          return (
            path(
              `M${x} ${y + 128}V${y + 72}a52 48 0 0 1 104 0V${y + 128}Z`,
              light.isDark ? light.window : shade,
              'opacity="0.78"',
            ) +
            rect(x + 4, y + 96, 96, 5, '#f3dcb8') +
            (random.chance(0.35) ? plant(random, x + 52, y + 128, 0.6) : '')
          );
        }),
      ].join('');
    }),
    rect(430, 130, 170, 400, random.pick(['#d9705f', '#e58f84', '#c9603f'])),
    rect(560, 130, 40, 400, '#000000', 'opacity="0.12"'),
    path('M410 134L515 50L620 134Z', '#7d3a2c'),
    repeat(
      3,
      (floor) =>
        rect(424, 226 + floor * 96, 182, 8, '#fff3dd') +
        repeat(3, (index) =>
          rounded(
            448 + index * 50,
            172 + floor * 96 - index * 10,
            30,
            44,
            8,
            light.isDark ? light.window : shade,
          ),
        ),
    ),
    path('M478 530V480a37 37 0 0 1 74 0V530Z', '#2e1e22'),
    rect(0, 512, 800, 88, '#b79a7c'),
    repeat(24, (index) =>
      ellipse(
        (index % 8) * 104 + (index % 3) * 26,
        530 + Math.floor(index / 8) * 26,
        40,
        8,
        '#8f745d',
        'opacity="0.4"',
      ),
    ),
    light.isDark ? lamps(-10, 300, 810, 280, 70, 12, '#fff3c4') : '',
    plant(random, 220, 560, 1.4),
    plant(random, 700, 560, 1.5),
  );
};

export const stairway = (random: Random) => {
  const light = anyLight(random);
  // The fourteen steps of 20 fill the picture from 320 down to 600, and each has a lighter strip
  // of 8 as its upper edge.
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    house(random, light, 300, 200, 190, 330),
    repeat(
      14,
      (step) => rect(0, 320 + step * 20, 800, 20, '#b79a7c') + rect(0, 320 + step * 20, 800, 8, '#ecd9b8'),
    ),
    repeat(3, (depth) => {
      // The pairs go from far to near. The inner walls stand at 400 minus and plus the gap, so the
      // alley widens from 140 to 280 to 420, while the houses grow taller. The nearest pair has
      // its top at -30, above the picture. The order matters, because each pair must cover part of
      // the one behind it.
      const [gap, top, bottom] = [70 + depth * 70, 130 - depth * 80, 380 + depth * 100];
      return (
        house(random, light, 200 - gap, 200, top, bottom) +
        house(random, light, 400 + gap, 200, top, bottom) +
        plant(random, 400 - gap, bottom + 4, 0.6 + depth * 0.25)
      );
    }),
    stroke('M400 300L440 530V590M413 376v40M426 450v52', '#2c2a33', 5),
    lamps(190, 120, 610, 140, 40, 7, '#ffe08a'),
  );
};

export const mural = (random: Random) => {
  const light = dayLight(random);
  const colors = random.pick([
    ['#ef476f', '#ffd166', '#06d6a0', '#118ab2', '#073b4c'],
    ['#f4a261', '#e76f51', '#2a9d8f', '#e9c46a', '#264653'],
    ['#8338ec', '#ff006e', '#fb5607', '#ffbe0b', '#3a86ff'],
  ]);
  // Each call draws again, so neighbouring shapes can get the same colour.
  const color = () => random.pick(colors);
  // The clip path repeats the outline of the painted wall, so the two must change together. Its
  // group is opened in one string and closed by a later one, and whatever stands between them is
  // cut off at the wall. The people come after the closing tag and can therefore stand in front of
  // it.
  return canvas(
    backdrop(light.sky),
    house(random, light, -30, 170, 200, 520),
    house(random, light, 670, 170, 170, 520),
    path('M130 530V110L400 40L670 110V530Z', color()),
    '<clipPath id="wall"><path d="M130 530V110L400 40L670 110V530Z"/></clipPath><g clip-path="url(#wall)">',
    repeat(5, (index) =>
      path(
        `M100 ${230 + index * 66}Q260 ${120 + index * 74} 420 ${240 + index * 60}T720 ${190 + index * 70}V620H100Z`,
        color(),
      ),
    ),
    circle(random.integer(260, 540), 190, 74, color()),
    repeat(6, () => {
      const [x, y] = [random.integer(180, 620), random.integer(250, 470)];
      return path(`M${x} ${y}q40-60 80 0q-40 60-80 0`, color()) + circle(x + 40, y, 9, '#ffffff');
    }),
    '</g>',
    rect(0, 526, 800, 74, '#b9b1a4'),
    repeat(3, (index) => {
      const x = 240 + index * 150 + random.integer(-20, 20);
      return (
        circle(x, 462, 13, '#3b2a2a') + path(`M${x - 17} 548V494q0-18 17-18t17 18V548Z`, random.pick(awnings))
      );
    }),
  );
};

export const riverboat = (random: Random) => {
  const light = eveningLight(random);
  const hull = random.pick(awnings);
  // The boat is drawn at full size, then scaled about the point 400, 460 and set down at 400, 480.
  // Its deck from 60 to 740 thus ends up between about 148 and 652, and its keel at 480 moves to
  // 498. The glints start at 492 and are painted later, so they cross the foot of the hull.
  return canvas(
    backdrop(light.sky),
    sunOrMoon(random, light),
    repeat(8, (index) => house(random, light, index * 108 - 30, 104, 190 + random.integer(0, 50), 340)),
    rect(0, 330, 800, 30, light.near),
    fade(0, 356, 800, 244, light.water),
    group(
      'translate(400 480) scale(0.74 0.9) translate(-400 -460)',
      path('M60 400H740L700 480H130Q80 470 60 400Z', hull),
      rect(64, 396, 674, 12, '#fff3dd'),
      rounded(190, 318, 400, 82, 10, '#fbf1de'),
      repeat(7, (index) => rounded(212 + index * 54, 338, 36, 36, 6, '#ffcf70')),
      lamps(90, 300, 400, 262, 16, 9, '#ffe39a'),
      lamps(400, 262, 715, 300, 16, 9, '#ffe39a'),
      stroke('M90 300V396M400 262V320M715 300V396', '#2b2430', 5),
      repeat(6, (index) => circle(190 + index * 84, 440, 12, '#fff3dd')),
    ),
    repeat(18, (index) =>
      rounded(random.integer(60, 660), 492 + index * 6, random.integer(30, 100), 4, 2, '#ffd98a').replace(
        '/>',
        ' opacity="0.4"/>',
      ),
    ),
  );
};
