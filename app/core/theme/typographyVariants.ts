import type { TextStyle } from 'react-native';

import { fonts } from './fonts';

const { Raleway, RalewayLight, RalewayBold, Calibri } = fonts;

/** Raleway takes this multiple of its size from the accents of capitals to the descenders. A lower line cuts them off. */
const FONT_HEIGHT = 1.174;

const variant = (
  fontFamily: string,
  fontSize: number,
  lineHeight: number,
  letterSpacing: number,
): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight: Math.max(lineHeight, Math.ceil(fontSize * FONT_HEIGHT)),
  letterSpacing,
  // Raleway defaults to old-style numerals, which hang below the baseline and make 0 look like an o.
  fontVariant: ['lining-nums'],
});

/** The arguments are font, size, least line height and letter spacing. The font family determines the weight. */
export const typographyVariants = {
  'large-title': variant(RalewayLight, 36, 41, -1),
  'title-1': variant(Raleway, 28, 33, 1.5),
  'title-2': variant(Raleway, 22, 26, 1.2),
  'title-2-bold': variant(RalewayBold, 22, 29, 1.25),
  'title-3': variant(RalewayBold, 20, 25, 1),
  'title-3-regular': variant(Raleway, 20, 20, 1),
  'title-3-small': variant(RalewayBold, 12, 17, 0.72),
  headline: variant(RalewayBold, 17, 22, 0.25),
  button: variant(Raleway, 17, 20, 0.96),
  'button-bold': variant(RalewayBold, 17, 20, 0.96),
  body: variant(Raleway, 17, 22, 0.85),
  callout: variant(Raleway, 16, 21, 0.8),
  'callout-bold': variant(RalewayBold, 16, 21, 0.8),
  subhead: variant(Raleway, 15, 20, 0.75),
  'subhead-bold': variant(RalewayBold, 15, 20, 0.75),
  footnote: variant(Raleway, 13, 18, 0.65),
  'footnote-bold': variant(RalewayBold, 13, 18, 0.65),
  'footnote-bold-2': variant(RalewayBold, 13, 18, 0.65),
  'footnote-bold-3': variant(RalewayBold, 12, 16, 0.35),
  'label-high': variant(Raleway, 14, 27, 1.15),
  'loading-label': variant(RalewayBold, 14, 17, 0.52),
  'loading-label-regular': variant(Raleway, 14, 17, 0.52),
  'loading-label-regular-small': variant(Raleway, 9, 9, 0.22),
  'search-area-label': variant(Raleway, 13, 15, 0.57),
  caption: variant(Raleway, 12, 16, 0.6),
  overline: variant(RalewayBold, 11, 13, 0.55),
  'overline-regular': variant(Raleway, 11, 13, 0.55),
  'overline-small': variant(RalewayBold, 7, 8, 0.34),
  'bet-result': variant(Raleway, 8, 8, 0.7),
  'bet-result-bold': variant(RalewayBold, 8, 8, 0.7),
  'fan-wall-post-footer': variant(RalewayBold, 12, 16, 0.6),
  'alternative-cateogory-bar-item': variant(Calibri, 11, 11, -0.5),
};

export type TypographyVariant = keyof typeof typographyVariants;

/** Text fields use these, because Safari on an iPhone zooms in on a field whose text is smaller than 16 points. */
export type FieldVariant = Extract<TypographyVariant, 'body' | 'headline' | 'callout'>;
