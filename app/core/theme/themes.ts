import type { TextStyle } from 'react-native';

import { type Gradient, palette } from './palette';
import { shadows, type ShadowStyle } from './shadows';
import { smallScreenSpacings, spacings } from './spacings';
import { typographyVariants } from './typographyVariants';

/** Every lookup may miss, so that an edition's theme can leave names out. */
export type Table<Value> = Readonly<Record<string, Value | undefined>>;

export type Theme = {
  /** Style records by variant name, under the name of their family. */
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
