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

export const androidTheme: Theme = defaultTheme;
