import { waitDelay } from '@/core/time/waitDelay';

import type { AnimatableElement, AnimationName } from './AnimatableElement';

type Animation = { name: AnimationName; duration: number };

/** Omitted values fall back to `defaultAnimationSettings`. */
export type AnimationSettings = { in?: Partial<Animation>; out?: Partial<Animation> };

export const defaultAnimationSettings = {
  in: { name: 'fadeIn', duration: 200 },
  out: { name: 'fadeOut', duration: 200 },
} satisfies AnimationSettings;

/** Entrances are staggered, so a screen's elements appear one after another. */
export const delayForAnimationOrder = (order = 0) => 50 * order;

type Animatable = Pick<AnimatableElement, 'animate'>;

const run = async (element: Animatable | null, animation: Animation, delay: number) => {
  await waitDelay(delay);
  if (!element) throw new Error('There is no element to animate');
  await element.animate(animation.name, animation.duration);
};

export const animateComponentIn = (element: Animatable | null, settings: AnimationSettings, order?: number) =>
  run(element, { ...defaultAnimationSettings.in, ...settings.in }, delayForAnimationOrder(order));

/** Exits are never staggered, because the user is waiting for the next screen. */
export const animateComponentOut = (element: Animatable | null, settings: AnimationSettings) =>
  run(element, { ...defaultAnimationSettings.out, ...settings.out }, 0);
