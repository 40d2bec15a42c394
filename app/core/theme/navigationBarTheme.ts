/*
 * Describes the navigation bar per platform: the colours are shared, while the margins differ and
 * only iOS names a shadow.
 */
import { isIOS } from '../edition/layoutConstants';
import type { ColorName } from './palette';
import type { ShadowName } from './shadows';

type NavigationBarTheme = {
  color: ColorName;
  backgroundColor: ColorName;
  statusBarContentStyle: 'light-content' | 'dark-content';
  backButtonMargin: number;
  actionsMargin: number;
  shadow?: ShadowName;
};

/**
 * Without `as const` these values would widen to `string`, which the theme's type doesn't accept.
 */
const colors = {
  color: 'onPrimary',
  backgroundColor: 'navigationColor',
  statusBarContentStyle: 'light-content',
} as const;

export const navigationBarTheme: NavigationBarTheme = isIOS
  ? { ...colors, backButtonMargin: 8, actionsMargin: 8, shadow: 'barShadowDown' }
  : { ...colors, backButtonMargin: 3, actionsMargin: 16 };
