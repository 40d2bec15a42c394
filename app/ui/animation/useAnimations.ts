import { type Ref, useImperativeHandle, useState } from 'react';

import { AnimatableElement } from './AnimatableElement';
import { animateComponentIn, animateComponentOut, type AnimationSettings } from './animateComponent';

/** What the reference to an animated component offers. Both resolve when the animation has ended. */
export type AnimatedComponent = { animateIn(): Promise<unknown>; animateOut(): Promise<unknown> };

type Options = {
  ref?: Ref<AnimatedComponent>;
  settings: AnimationSettings;
  animationOrder?: number;
  /** Invisible until its entrance. */
  startsHidden: boolean;
};

/** Lets the owner of `ref` run a component's entrance and exit. Returns the style that shows them. */
export const useAnimations = ({ ref, settings, animationOrder, startsHidden }: Options) => {
  const [element] = useState(() => new AnimatableElement({ startsHidden }));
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
