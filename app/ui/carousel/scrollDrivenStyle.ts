import type { ViewStyle } from 'react-native';

import type { SideSlides } from './SideSlides';

/** Phones need no such style, because the native driver already animates the slides off the JavaScript thread. */
export const scrollDrivenStyle = (_sideSlides: Required<SideSlides>): ViewStyle | undefined => undefined;
