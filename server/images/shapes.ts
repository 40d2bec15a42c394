/** These are SVG helpers. Every scene uses a canvas of 800 x 600. */
export const CANVAS = { width: 800, height: 600 };

/**
 * Parts are painted in the order given, so a later one covers an earlier one. Only a `viewBox` is
 * set, with no fixed size, so the image scales to wherever it is shown.
 */
export const canvas = (...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${CANVAS.width} ${CANVAS.height}">${parts.join('')}</svg>`;

/**
 * `more` is ready-made attribute text that goes into the tag as it is, such as the `rx` that
 * `rounded` passes.
 */
export const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;

export const rounded = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  rect(x, y, width, height, fill, `rx="${radius}"`);

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

/**
 * `width` and `height` are radii here, unlike in `rect`: 40 and 10 give a shape 80 wide and 20
 * high.
 */
export const ellipse = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}" ${more}/>`;

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

export const stroke = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const group = (transform: string, ...parts: string[]) =>
  `<g transform="${transform}">${parts.join('')}</g>`;

export const faded = (opacity: number, ...parts: string[]) => `<g opacity="${opacity}">${parts.join('')}</g>`;

export const repeat = (times: number, draw: (index: number) => string) =>
  Array.from({ length: times }, (_, index) => draw(index)).join('');

/**
 * `fade` and `glow` share this counter, because a `url(#…)` reference needs an id that is unique
 * in its document, even when several images are inlined in one page. It wraps to 0 after 99999.
 */
let gradients = 0;

/** Draws a rectangle with a vertical gradient. */
export const fade = (
  x: number,
  y: number,
  width: number,
  height: number,
  colors: readonly string[],
  more = '',
) => {
  const id = `f${(gradients = (gradients + 1) % 100000)}`;
  // The stops are spread evenly: three colors land at 0, 0.5 and 1. At least two colors are
  // needed, since a single one would divide 0 by 0.
  const stops = colors.map(
    (color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`,
  );
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>${rect(x, y, width, height, `url(#${id})`, more)}`;
};

export const backdrop = (colors: readonly string[]) => fade(0, 0, CANVAS.width, CANVAS.height, colors);

/** Draws a radial gradient that fades to transparent. */
export const glow = (x: number, y: number, radius: number, color: string, strength = 0.6) => {
  const id = `g${(gradients = (gradients + 1) % 100000)}`;
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>${circle(x, y, radius, `url(#${id})`)}`;
};

/** Draws a string of lights between two points. */
export const lamps = (
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  sag: number,
  amount: number,
  color: string,
) => {
  // The added term is 0 at both ends and reaches exactly `sag` halfway, as 4 * 0.5 * 0.5 is 1.
  const at = (share: number) => ({
    x: x1 + (x2 - x1) * share,
    y: y1 + (y2 - y1) * share + 4 * sag * share * (1 - share),
  });
  // A quadratic curve gets only halfway to its control point, so that point must lie twice the sag
  // below the straight line. `middle.y` already holds one sag and the stroke adds the second: with
  // a sag of 30 the control point is 60 below, and the wire runs through the same points as `at`.
  const middle = at(0.5);
  return [
    stroke(`M${x1} ${y1}Q${middle.x} ${middle.y + sag} ${x2} ${y2}`, '#2b2430', 2.5),
    repeat(amount, (index) => {
      // The half step keeps lamps off the end points: four of them sit at 0.125, 0.375, 0.625 and
      // 0.875.
      const { x, y } = at((index + 0.5) / amount);
      return circle(x, y + 6, 14, color, 'opacity="0.25"') + circle(x, y + 6, 6, color);
    }),
  ].join('');
};
