/**
 * Holds the default colours and gradients by name, and derives the type of valid colour names from
 * them. The themes use this palette as it is, except Android's, which replaces some colours and
 * both gradients. A change to one of those entries here therefore doesn't show on Android.
 */
export type Gradient = {
  colors: readonly [string, string];
  /** The points are fractions of the view's size. */
  start: { x: number; y: number };
  end: { x: number; y: number };
};

/**
 * Several names share this value, among them the links, the primary button and the navigation bar,
 * so a change here reaches them all.
 */
const brandColor = '#006b35';
const brand2Color = '#000000';

/**
 * Both points have the same y, so colours change only horizontally, from 30% of the width to the
 * right edge.
 */
const direction = { start: { x: 0.3, y: 1 }, end: { x: 1, y: 1 } };

export const palette = {
  colors: {
    brand: brandColor,
    brand2: brand2Color,
    primary: 'black',
    'primary-light': '#595959',
    onPrimary: 'white',
    surface: 'white',
    onSurface: 'black',
    /** This dims the screen behind a dialog or drawer. */
    backdrop: 'rgba(0, 0, 0, 0.3)',
    secondary: '#ff6900',
    'grey-dark': '#938e8e',
    'grey-extra-dark': '#6c6c6c',
    'grey-extra-dark-2': '#6f6969',
    'grey-extra-dark-3': '#3f3f3f',
    'grey-extra-dark-4': '#9f9f9f',
    'grey-medium': '#bcb8b8',
    'grey-light': '#d7d5d5',
    'grey-light-2': '#e0e0e0',
    'grey-extra-light': '#f2f1f1',
    'grey-extra-light-2': '#eaeaea',
    'grey-text-disabled': '#636363',
    'grey-date-caption': '#757575',
    'grey-more-icon': '#888888',
    'grey-extra-light-buttons': '#f9f9f9',
    placeholder: '#bcb8b8',
    error: '#fe3f67',
    success: '#23c62d',
    underlayError: '#fe6585',
    onError: 'white',
    onSuccess: 'white',
    links: brandColor,
    buttonPrimary: brandColor,
    facebook: '#3b5998',
    availability: '#4cd955',
    navigationColor: brandColor,
    tabsColor: '#fbdf4b',
    'blue-light': '#CCE2F9',
    'bottombar-inactive': '#9f9f9f',
    'bottombar-active': 'white',
  },
  gradients: {
    success: { colors: ['#23C62D', '#23C62D'], ...direction },
    error: { colors: ['#fe3f67', '#fe3f67'], ...direction },
  } satisfies Record<string, Gradient>,
};

/**
 * A colour added above becomes a valid name without further work, and removing one breaks the
 * compilation where its name is still used as a `ColorName`.
 */
export type ColorName = keyof typeof palette.colors;
