import { readFileSync } from 'node:fs';

const read = new Map<string, string>();

/** Returns the SVG path of a filled icon in a 256 x 256 view box. */
export const icon = (name: string, color: string): string => {
  const file = () => readFileSync(require.resolve(`@phosphor-icons/core/fill/${name}-fill.svg`), 'utf8');
  const svg = read.get(name) ?? file();
  read.set(name, svg);
  return svg.replace(/^<svg[^>]*>/, `<g fill="${color}">`).replace('</svg>', '</g>');
};
