/*
 * Shows the app's logo as a part that a coordinator animates, either the one passed in or one of
 * its own. `ref` exposes that same coordinator, so with a shared one it animates all the
 * registered parts, not just the logo.
 */
import type { Ref } from 'react';
import type { ImageSourcePropType, ImageStyle } from 'react-native';

import { appName } from '@/core/edition/appConfig';

import { BundledImage } from '../images/BundledImage';
import { AnimatableView } from './AnimatableView';
import type { AnimationsCoordinator } from './AnimationsCoordinator';
import type { AnimatedComponent } from './useAnimations';
import { useOwnCoordinator } from './useOwnCoordinator';

type Props = {
  ref?: Ref<AnimatedComponent>;
  /**
   * An order of 2 delays the entrance by 100 ms. Without an order the logo is visible even before
   * its entrance.
   */
  animationOrder?: number;
  /** With the screen's coordinator, the logo animates in together with the screen. */
  animationsCoordinator?: AnimationsCoordinator;
  height?: number;
};

export const AnimatedLogo = ({ ref, animationOrder, animationsCoordinator, height = 98 }: Props) => {
  // The coordinator is chosen at the first render, and another one passed later has no effect.
  const addComponent = useOwnCoordinator(ref, animationsCoordinator);
  return (
    <AnimatableView ref={addComponent} animationOrder={animationOrder}>
      <BundledImage
        source={require('@/assets/ulvara-logo/ulvara-logo.png') as ImageSourcePropType}
        resizeMode="contain"
        accessibilityLabel={appName}
        style={[animatedLogoStyles, { height }]}
      />
    </AnimatableView>
  );
};

const animatedLogoStyles: ImageStyle = { width: 'auto' };
