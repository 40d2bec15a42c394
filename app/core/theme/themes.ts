import type { TextStyle } from 'react-native';

import { type Gradient, palette } from './palette';
import { shadows, type ShadowStyle } from './shadows';
import { smallScreenSpacings, spacings } from './spacings';
import { typographyVariants } from './typographyVariants';

/** Any lookup may miss, because an edition's theme can omit names. */
export type Table<Value> = Readonly<Record<string, Value | undefined>>;

export type Theme = {
  /** Text styles are keyed by family, then by variant name. */
  variants: Table<Table<TextStyle>>;
  shadows: Table<ShadowStyle>;
  palette: { colors: Table<string>; gradients: Table<Gradient> };
  spacings: Table<number>;
};

export const defaultTheme: Theme = {
  variants: { Typography: typographyVariants },
  shadows,
  palette,
  spacings,
};

export const smallScreenTheme: Theme = { ...defaultTheme, spacings: smallScreenSpacings };

const error = '#dd012f';
const success = '#18891f';
const grey = '#726d6d';

/** Browsers use this theme too. Its colours reach the contrast that WCAG level AA asks for. */
export const androidTheme: Theme = {
  ...defaultTheme,
  palette: {
    colors: {
      ...palette.colors,
      error,
      success,
      'grey-dark': grey,
      placeholder: grey,
      'bottombar-inactive': '#d5d5d5',
    },
    gradients: {
      error: { ...palette.gradients.error, colors: [error, error] },
      success: { ...palette.gradients.success, colors: [success, success] },
    },
  },
};
