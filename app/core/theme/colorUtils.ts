import { colord, extend } from 'colord';
import namesPlugin from 'colord/plugins/names';

extend([namesPlugin]);

export const isLightColor = (color: string) => {
  const { r, g, b } = colord(color).toRgb();
  return 299 * r + 587 * g + 114 * b >= 128_000;
};

/** Returns a CSS colour string, as the blending functions below do. */
export const getColorWithAlpha = (color: string, alpha: number) => colord(color).alpha(alpha).toRgbString();

/** Returns the opaque colour that results from a translucent colour over a background. */
export const getColorMixed = (color: string, background: string) => {
  const { r, g, b, a } = colord(color).toRgb();
  const behind = colord(background).toRgb();
  const mix = (front: number, back: number) => Math.floor(front * a + back * (1 - a));
  return colord({ r: mix(r, behind.r), g: mix(g, behind.g), b: mix(b, behind.b) }).toRgbString();
};

export const getColorMixedInWhiteBackground = (color: string) => getColorMixed(color, 'white');
