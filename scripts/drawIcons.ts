/*
 * Renders SVG drawings to PNG files under app/assets and generates the TypeScript table through
 * which the app gets its icons. Each name in iconDrawings is resolved to SVG text, drawn at a
 * fixed width and listed in the table, so drawIcons and writeTable must agree on the path of a
 * picture. The logo, avatar and splash pictures come from the sources in app/assets/source and
 * stay out of the table.
 */
import { Resvg } from '@resvg/resvg-js';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { format, resolveConfig } from 'prettier';

import { iconDrawings } from './iconDrawings';

const root = join(__dirname, '..');
const assets = join(root, 'app/assets');
const phosphor = join(root, 'node_modules/@phosphor-icons/core/assets');

/** Sharp at 40 points on the densest screens. The browser knows no other densities, so there is one file. */
const ICON_WIDTH = 128;
/** Shown at 81 points. */
const MARKER_WIDTH = 256;

const draw = (svg: string, target: string, width: number) => {
  const picture = new Resvg(svg, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false, fontFiles: [ralewayBold], defaultFontFamily: 'Raleway' },
  });
  const file = join(assets, target);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, picture.render().asPng());
};

/**
 * The function above uses this constant before its declaration, which works because the first
 * drawing starts only at the end of the module.
 */
const ralewayBold = join(root, 'node_modules/@expo-google-fonts/raleway/700Bold/Raleway_700Bold.ttf');

const readSource = (name: string) => readFileSync(join(assets, `source/${name}.svg`), 'utf8');

/**
 * Without its own svg tags the mark can be nested in another drawing.
 */
const markShapes = readSource('mark').replace(/<\/?svg.*?>/g, '');

/**
 * The attributes of the first mark placeholder move to a group around the shapes, so each drawing
 * sets the look of the mark itself.
 */
const ownDrawing = (name: string) =>
  readSource(name).replace(/<mark (.*?)\/>/, (_, look: string) => `<g ${look}>${markShapes}</g>`);

/**
 * 'heart/fill' reads fill/heart-fill.svg, a plain 'heart' reads regular/heart.svg, and 'own:heart'
 * reads source/heart.svg with the mark filled in.
 */
const svgOf = (drawing: string) => {
  if (drawing.startsWith('own:')) return ownDrawing(drawing.slice(4));
  const [name, weight = 'regular'] = drawing.split('/');
  return readFileSync(
    join(phosphor, weight, weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`),
    'utf8',
  );
};

const drawIcons = () => {
  // Starting from an empty folder removes the pictures of icons that are no longer listed.
  rmSync(join(assets, 'icons'), { recursive: true, force: true });
  for (const [name, drawing] of Object.entries(iconDrawings)) {
    draw(svgOf(drawing), `icons/${name}/${name}.png`, name.startsWith('marker') ? MARKER_WIDTH : ICON_WIDTH);
  }
};

/** Metro finds pictures only where they are named one by one. */
const writeTable = async () => {
  const lines = Object.keys(iconDrawings).map(
    (name) => `'${name}': require('@/assets/icons/${name}/${name}.png'),`,
  );
  const file = join(root, 'app/ui/icons/icons.ts');
  const table = `// Written by \`npm run icons\` from scripts/iconDrawings.ts.
import type { ImageSourcePropType } from 'react-native';

const pictures = {
${lines.join('\n')}
};

export type IconName = keyof typeof pictures;

export const icons: Record<IconName, ImageSourcePropType> = pictures;
`;
  // The file path tells Prettier which parser to use.
  writeFileSync(file, await format(table, { ...(await resolveConfig(file)), filepath: file }));
};

const drawPictures = () => {
  draw(ownDrawing('logo'), 'ulvara-logo/ulvara-logo.png', 600);
  draw(ownDrawing('avatar'), 'avatar.png', 300);
  draw(ownDrawing('app-icon'), 'app-icon.png', 1024);
  draw(ownDrawing('splash-icon'), 'splash-icon.png', 1152);
  draw(ownDrawing('splash-logo'), 'splash-logo.png', 450);
  // Only faint lines: more pixels would not show, and the browser loads it at the start.
  draw(ownDrawing('splash'), 'splash.png', 700);
};

drawIcons();
drawPictures();
void writeTable();
