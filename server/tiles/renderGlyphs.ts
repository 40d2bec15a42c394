import { Resvg } from '@resvg/resvg-js';
import { PbfWriter } from 'pbf';

const font = {
  loadSystemFonts: false,
  fontFiles: [require.resolve('@expo-google-fonts/raleway/600SemiBold/Raleway_600SemiBold.ttf')],
};

/** The glyph format fixes these values, in pixels. `EDGE` is the byte that stands for a letter's outline. */
const [FONT_SIZE, BORDER, RADIUS, ASCENT, EDGE] = [24, 3, 8, 26, 191];
/** Each letter is rendered at this origin in a square box. */
const [BOX, LEFT, BASELINE] = [44, 8, 30];
const OVERSAMPLING = 3;

const FIELDS = { fontStack: 1, glyph: 3 };
const GLYPH_FIELDS = { id: 1, bitmap: 2, width: 3, height: 4, left: 5, top: 6, advance: 7 };

const typeset = (text: string) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${BOX}" height="${BOX}"><text x="${LEFT}" y="${BASELINE}" font-size="${FONT_SIZE}" xml:space="preserve">${text}</text></svg>`,
    { font, fitTo: { mode: 'zoom', value: OVERSAMPLING } },
  );

/** The bars make the space around a letter count. */
const widthOf = (text: string) => typeset(`|${text}|`).getBBox()?.width ?? 0;

const signedDistanceField = (text: string) => {
  const { pixels, width } = typeset(text).render();
  const isInk = (x: number, y: number) => (pixels[(y * width + x) * 4 + 3] ?? 0) > 127;
  const outline: [number, number][] = [];
  for (let y = 0; y < width; y++)
    for (let x = 0; x < width; x++)
      if (isInk(x, y) !== isInk(x + 1, y) || isInk(x, y) !== isInk(x, y + 1)) outline.push([x, y]);

  return Uint8ClampedArray.from({ length: BOX * BOX }, (_, index) => {
    const [x, y] = [(index % BOX) * OVERSAMPLING + 1, Math.floor(index / BOX) * OVERSAMPLING + 1];
    const squared = outline.reduce((least, [a, b]) => Math.min(least, (a - x) ** 2 + (b - y) ** 2), Infinity);
    const distance = Math.sqrt(squared) / OVERSAMPLING;
    return EDGE + ((isInk(x, y) ? distance : -distance) * 255) / RADIUS;
  });
};

const writeGlyph = (code: number, writer: PbfWriter) => {
  const text = `&#${code};`;
  writer.writeVarintField(GLYPH_FIELDS.id, code);
  writer.writeBytesField(GLYPH_FIELDS.bitmap, new Uint8Array(signedDistanceField(text)));
  writer.writeVarintField(GLYPH_FIELDS.width, BOX - 2 * BORDER);
  writer.writeVarintField(GLYPH_FIELDS.height, BOX - 2 * BORDER);
  writer.writeSVarintField(GLYPH_FIELDS.left, BORDER - LEFT);
  writer.writeSVarintField(GLYPH_FIELDS.top, BASELINE - BORDER - ASCENT);
  writer.writeVarintField(GLYPH_FIELDS.advance, Math.round(widthOf(text) - widthOf('')));
};

/** Renders characters as signed distance fields for the phones' map engine, which can't use the system's fonts. */
export const renderGlyphs = (codes: number[]) => {
  const writer = new PbfWriter();
  writer.writeMessage(
    FIELDS.fontStack,
    (all) => all.forEach((code) => writer.writeMessage(FIELDS.glyph, writeGlyph, code)),
    codes,
  );
  return writer.finish();
};
