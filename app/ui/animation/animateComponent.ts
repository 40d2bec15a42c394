import { waitDelay } from '@/core/time/waitDelay';

import type { AnimatableElement, AnimationName } from './AnimatableElement';

type Animation = { name: AnimationName; duration: number };

/** How something enters and leaves. What is left out is taken from `defaultAnimationSettings`. */
export type AnimationSettings = { in?: Partial<Animation>; out?: Partial<Animation> };

export const defaultAnimationSettings = {
  in: { name: 'fadeIn', duration: 200 },
  out: { name: 'fadeOut', duration: 200 },
} satisfies AnimationSettings;

/** The elements of a screen enter one after the other. */
export const delayForAnimationOrder = (order = 0) => 50 * order;

type Animatable = Pick<AnimatableElement, 'animate'>;

const run = async (element: Animatable | null, animation: Animation, delay: number) => {
  await waitDelay(delay);
  if (!element) throw new Error('There is nothing on the screen to animate');
  await element.animate(animation.name, animation.duration);
};

export const animateComponentIn = (element: Animatable | null, settings: AnimationSettings, order?: number) =>
  run(element, { ...defaultAnimationSettings.in, ...settings.in }, delayForAnimationOrder(order));

/** Leaving is never staggered: nobody should have to wait for it. */
export const animateComponentOut = (element: Animatable | null, settings: AnimationSettings) =>
  run(element, { ...defaultAnimationSettings.out, ...settings.out }, 0);
