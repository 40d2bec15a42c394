import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { height, tabBarHeight, width } from '@/core/edition/layoutConstants';
import { nativeDriver } from '@/ui/animation/nativeDriver';

import { cardHeight, cardWidth } from './carouselLayout';
import type { Overlay } from './mapSelection';

const ANIMATION_DURATION = 300;
/** By then the overlay fills the map, and the header can go without a gap showing. */
const HIDE_HEADER_DELAY = ANIMATION_DURATION - 50;

const HIDE_FULL_INFORMATION_ANIMATION_VALUES = {
  carouselOpacity: 1,
  carouselItemTranslateY: 0,
  carouselItemScale: 1,
  itemFullInformationTop: height - cardHeight - tabBarHeight,
  itemFullInformationScale: Math.min(cardWidth / width, cardHeight / height),
};

const SHOW_FULL_INFORMATION_ANIMATION_VALUES: typeof HIDE_FULL_INFORMATION_ANIMATION_VALUES = {
  carouselOpacity: 0,
  carouselItemTranslateY: -200,
  carouselItemScale: width / cardWidth,
  itemFullInformationTop: 0,
  itemFullInformationScale: 1,
};

/** One progress value drives all the styles, so that they can't drift apart when a transition is reversed halfway. */
const createTransition = () => {
  const progress = new Animated.Value(0);
  const animated = (name: keyof typeof HIDE_FULL_INFORMATION_ANIMATION_VALUES) =>
    progress.interpolate({
      inputRange: [0, 1],
      outputRange: [
        HIDE_FULL_INFORMATION_ANIMATION_VALUES[name],
        SHOW_FULL_INFORMATION_ANIMATION_VALUES[name],
      ],
    });
  return {
    progress,
    carouselStyle: {
      opacity: animated('carouselOpacity'),
      transform: [
        { translateY: animated('carouselItemTranslateY') },
        { scale: animated('carouselItemScale') },
      ],
    },
    overlayStyle: {
      transform: [
        { translateY: animated('itemFullInformationTop') },
        { scale: animated('itemFullInformationScale') },
      ],
    },
  };
};

/** "bars" means that the overlay covers the map, and "header" that it covers the whole screen. */
export type OverlayCover = 'nothing' | 'bars' | 'header';

type Callbacks = { onCoverChange: (cover: OverlayCover) => void; onTransitionEnd: () => void };

/** Grows the current card into the overlay and shrinks it back, and tells the screen what to take out of the way. */
export const useOverlayTransition = (
  phase: Overlay['phase'] | undefined,
  { onCoverChange, onTransitionEnd }: Callbacks,
) => {
  const [{ progress, carouselStyle, overlayStyle }] = useState(createTransition);
  const reportCover = useEffectEvent(onCoverChange);
  const reportEnd = useEffectEvent(onTransitionEnd);

  useEffect(() => {
    if (phase !== 'opening' && phase !== 'closing') return undefined;
    const animation = Animated.timing(progress, {
      toValue: phase === 'opening' ? 1 : 0,
      duration: ANIMATION_DURATION,
      easing: Easing.bezier(0.3, 0, 0.2, 1),
      ...nativeDriver,
    });
    animation.start(({ finished }) => finished && reportEnd());
    return () => animation.stop();
  }, [phase, progress]);

  const isCovering = phase === 'opening' || phase === 'open';
  useEffect(() => {
    if (!isCovering) return undefined;
    reportCover('bars');
    const timer = setTimeout(() => reportCover('header'), HIDE_HEADER_DELAY);
    return () => {
      clearTimeout(timer);
      reportCover('nothing');
    };
  }, [isCovering]);

  return { carouselStyle, overlayStyle };
};
