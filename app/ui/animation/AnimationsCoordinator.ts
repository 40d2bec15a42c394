import { defaultLogger } from '@/core/logging/logger';

import type { AnimatedComponent } from './useAnimations';

type Operation = keyof AnimatedComponent;

const supports = (component: unknown, operation: Operation): component is AnimatedComponent =>
  typeof (component as Partial<AnimatedComponent> | null)?.[operation] === 'function';

/** A coordinator runs the entrance and exit animations of a screen's, form's or field's parts together. */
export class AnimationsCoordinator {
  animatableComponents: unknown[] = [];

  /** This is meant as a ref callback: React calls the returned cleanup function on unmount. */
  addComponent = (component: unknown) => {
    if (!this.animatableComponents.includes(component)) this.animatableComponents.push(component);
    return () => this.removeComponent(component);
  };

  removeComponent = (component: unknown) => {
    this.animatableComponents = this.animatableComponents.filter((other) => other !== component);
  };

  animateIn = () => this.__animateAll('animateIn');

  animateOut = () => this.__animateAll('animateOut');

  /** The promise never rejects, because a failed animation must not block navigation. */
  async __animateAll(operation: Operation) {
    const components = this.animatableComponents.filter((component) => supports(component, operation));
    await Promise.allSettled(
      components.map(async (component) => {
        const animation: Promise<unknown> | undefined = component[operation]();
        if (!animation?.then) {
          defaultLogger.log("WARNING :: Animation method didn't return a promise!", component, operation);
        }
        await animation;
      }),
    );
  }
}
