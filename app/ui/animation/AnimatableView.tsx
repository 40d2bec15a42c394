import type { Ref } from 'react';
import { Animated, View, type ViewProps } from 'react-native';

import { type AnimationName, isFadeIn } from './AnimatableElement';
import { type AnimatedComponent, useAnimations } from './useAnimations';

type AnimatableViewProps = ViewProps & {
  ref?: Ref<AnimatedComponent>;
  animationInName?: AnimationName;
  animationOutName?: AnimationName;
  /** Both durations are in milliseconds. */
  animationInDuration?: number;
  animationOutDuration?: number;
  /** Any order, including 0, keeps the view invisible until its entrance. */
  animationOrder?: number;
};

const AnimatedBox = ({
  ref,
  animationInName = 'fadeIn',
  animationOutName = 'fadeOut',
  animationInDuration = 200,
  animationOutDuration = 200,
  animationOrder,
  style,
  ...props
}: AnimatableViewProps) => {
  const animationSettings = {
    in: { name: animationInName, duration: animationInDuration },
    out: { name: animationOutName, duration: animationOutDuration },
  };
  const startsHidden = animationOrder !== undefined && isFadeIn(animationInName);
  const animationStyles = useAnimations({ ref, settings: animationSettings, animationOrder, startsHidden });
  return <Animated.View {...props} style={[style, animationStyles]} />;
};

/** Without a ref or an order nothing can start an animation, so a cheaper plain view is rendered. */
export const AnimatableView = ({ ref, animationOrder, ...props }: AnimatableViewProps) => {
  if (ref || animationOrder !== undefined) {
    return <AnimatedBox ref={ref} animationOrder={animationOrder} {...props} />;
  }
  const { animationInName, animationOutName, animationInDuration, animationOutDuration, ...view } = props;
  return <View {...view} />;
};
