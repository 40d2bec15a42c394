import { processColor } from 'react-native';

/** React Native reads whatever notation it can render. An invalid colour, which a server may send, counts as black. */
const channelsOf = (color: string) => {
  const argb = Number(processColor(color) ?? 0xff000000);
  // The number holds the alpha in steps of 1/255, which blend into slightly different colours than whole percents.
  const a = Math.round((argb >>> 24) / 2.55) / 100;
  return { r: (argb >> 16) & 255, g: (argb >> 8) & 255, b: argb & 255, a };
};

export const isLightColor = (color: string) => {
  const { r, g, b } = channelsOf(color);
  return 299 * r + 587 * g + 114 * b >= 128_000;
};

/** Returns a CSS colour string, as the blending functions below do. */
export const getColorWithAlpha = (color: string, alpha: number) => {
  const { r, g, b } = channelsOf(color);
  return `rgba(${r}, ${g}, ${b}, ${alpha})`;
};

/** Returns the opaque colour that results from a translucent colour over a background. */
export const getColorMixed = (color: string, background: string) => {
  const { r, g, b, a } = channelsOf(color);
  const behind = channelsOf(background);
  const mix = (front: number, back: number) => Math.floor(front * a + back * (1 - a));
  return `rgb(${mix(r, behind.r)}, ${mix(g, behind.g)}, ${mix(b, behind.b)})`;
};

export const getColorMixedInWhiteBackground = (color: string) => getColorMixed(color, 'white');
