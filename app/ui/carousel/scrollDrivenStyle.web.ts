import { StyleSheet, type ViewStyle } from 'react-native';

import type { SideSlides } from './SideSlides';

const isSupported = globalThis.CSS?.supports?.('animation-timeline', 'view()') ?? false;
const styleCache = new Map<string, ViewStyle>();

/**
 * Returns a style with which the compositor animates a slide as it scrolls, where `Animated` would render in every
 * frame. The carousel's scroll padding narrows the timeline to one slide on each side of the centre.
 */
export const scrollDrivenStyle = ({ opacity, scale, shift }: Required<SideSlides>) => {
  if (!isSupported) return undefined;
  const key = `${opacity} ${scale} ${shift}`;
  const cached = styleCache.get(key);
  if (cached) return cached;
  const beside = { opacity, transform: `translateY(${shift}px) scale(${scale})` };
  const { slide } = StyleSheet.create({
    slide: {
      animationKeyframes: [{ '0%': beside, '50%': { opacity: 1, transform: 'none' }, '100%': beside }],
      animationTimeline: 'view(inline)',
      animationTimingFunction: 'linear',
      animationFillMode: 'both',
    } as ViewStyle,
  });
  styleCache.set(key, slide);
  return slide;
};
