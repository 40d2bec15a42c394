/*
 * Checks how names from props turn into styles, with fallbacks for missing or unknown names. The
 * expected colours are ones that the Android palette leaves as they are, so they hold for every
 * theme.
 */
import { nativeColor, stylesForCurrentTheme, stylesForVariantInCurrentTheme } from './currentTheme';

const fontVariant = ['lining-nums'];
const body = {
  fontFamily: 'Raleway-Regular',
  fontSize: 17,
  lineHeight: 22,
  letterSpacing: 0.85,
  fontVariant,
};
const headline = {
  fontFamily: 'Raleway-Bold',
  fontSize: 17,
  lineHeight: 22,
  letterSpacing: 0.25,
  fontVariant,
};
const defaults = { variant: 'body', color: 'primary' };

// An unknown shadow has no default here, so it adds no key at all. A missing family loses the
// default variant too, which leaves only the colour.
test.each([
  ['nothing named', {}, 'Typography', { ...body, color: 'black' }],
  [
    'all named',
    { variant: 'headline', color: 'grey-medium' },
    'Typography',
    { ...headline, color: '#bcb8b8' },
  ],
  [
    'unknown names',
    { variant: 'huge', color: 'grue', shadow: 'dusk' },
    'Typography',
    { ...body, color: 'black' },
  ],
  ['a family that the theme lacks', { variant: 'headline' }, 'TextArea', { color: 'black' }],
])('merges the props and the defaults into one style: %s', (_case, props, family, style) => {
  expect(stylesForCurrentTheme(props, family, defaults)).toEqual(style);
});

test('looks up a variant only within its family', () => {
  // Without a family there is no table to search, even for a variant name that exists.
  expect(stylesForVariantInCurrentTheme('body', undefined)).toEqual({});
  expect(stylesForVariantInCurrentTheme('huge', 'Typography', 'body')).toEqual(body);
});

test('resolves a palette name to its colour', () => {
  expect(nativeColor('links')).toBe('#006b35');
});
