/*
 * Names the shadow styles that themes offer. Each entry sets both the iOS shadow fields and the
 * `elevation` that Android draws from.
 */
import type { ViewStyle } from 'react-native';

export type ShadowStyle = Pick<
  ViewStyle,
  'shadowColor' | 'shadowOffset' | 'shadowRadius' | 'shadowOpacity' | 'elevation' | 'borderRadius'
>;

/**
 * A negative offset height casts the shadow upwards, for a view at the bottom of the screen.
 * `satisfies` checks the entries but keeps their names, which `ShadowName` needs.
 */
export const shadows = {
  barShadowUp: {
    shadowColor: 'rgba(0, 0, 0, 0.25)',
    shadowOffset: { width: 0, height: -0.5 },
    shadowRadius: 0,
    shadowOpacity: 1,
    elevation: 0.5,
  },
  barShadowDown: {
    shadowColor: 'rgba(0, 0, 0, 0.25)',
    shadowOffset: { width: 0, height: 0.5 },
    shadowRadius: 0,
    shadowOpacity: 1,
    elevation: 0.5,
  },
  cardViewShadowUp: {
    shadowColor: 'rgba(0, 0, 0, 0.22)',
    shadowOffset: { width: 0, height: -1 },
    shadowRadius: 2,
    shadowOpacity: 0.5,
    elevation: 1,
  },
  carouselCardShadow: {
    shadowColor: 'rgba(0, 0, 0, 0.25)',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 1,
    shadowRadius: 15,
    elevation: 5,
    borderRadius: 15,
  },
} satisfies Record<string, ShadowStyle>;

export type ShadowName = keyof typeof shadows;
