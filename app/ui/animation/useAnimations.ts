import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

import { AnimatableElement } from './AnimatableElement';
import { animateComponentIn, animateComponentOut, type AnimationSettings } from './animateComponent';

/** The ref of an animated component exposes this handle. Both promises resolve when the animation ends. */
export type AnimatedComponent = { animateIn(): Promise<unknown>; animateOut(): Promise<unknown> };

type Options = {
  ref?: Ref<AnimatedComponent>;
  settings: AnimationSettings;
  animationOrder?: number;
  /** The component stays invisible until `animateIn` is called. */
  startsHidden: boolean;
};

/** This hook exposes `animateIn` and `animateOut` on `ref`, and returns the animated style that they drive. */
export const useAnimations = ({ ref, settings, animationOrder, startsHidden }: Options) => {
  const [element] = useState(() => new AnimatableElement({ startsHidden }));
  useEffect(() => element.mount(), [element]);
  useImperativeHandle(
    ref,
    () => ({
      animateIn: () => animateComponentIn(element, settings, animationOrder),
      animateOut: () => animateComponentOut(element, settings),
    }),
    [element, settings, animationOrder],
  );
  return element.style;
};
