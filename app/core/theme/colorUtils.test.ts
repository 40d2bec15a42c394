/*
 * Checks the blending and the brightness threshold at values where rounding or the limit decides.
 */
import { getColorMixed, getColorMixedInWhiteBackground, getColorWithAlpha, isLightColor } from './colorUtils';

test('blends a colour with its background', () => {
  // Green and blue come to 0 × 0.5 + 255 × 0.5 = 127.5, which is rounded down.
  expect(getColorMixedInWhiteBackground('rgba(255, 0, 0, 0.5)')).toBe('rgb(255, 127, 127)');
  expect(getColorMixedInWhiteBackground('#006b35')).toBe('rgb(0, 107, 53)');
  expect(getColorMixed(getColorWithAlpha('white', 0.2), 'rgba(0, 0, 0, 0.1)')).toBe('rgb(51, 51, 51)');
});

test('distinguishes light colours from dark ones', () => {
  // #808080 weighs exactly 128,000, the lowest light value, while #7f7f7f weighs 127,000.
  expect(['white', '#808080', '#fbdf4b'].map(isLightColor)).toEqual([true, true, true]);
  expect(['black', '#7f7f7f', '#006b35'].map(isLightColor)).toEqual([false, false, false]);
});
