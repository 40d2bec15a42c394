import { defaultLogger } from '@/core/logging/logger';

import type { AnimatedComponent } from './useAnimations';

type Operation = keyof AnimatedComponent;

const supports = (component: unknown, operation: Operation): component is AnimatedComponent =>
  typeof (component as Partial<AnimatedComponent> | null)?.[operation] === 'function';

/** Lets the parts of a screen, a form or a field enter and leave together. */
export class AnimationsCoordinator {
  animatableComponents: unknown[] = [];

  /** Made to be passed as a reference callback: React calls what it returns when the component goes away. */
  addComponent = (component: unknown) => {
    if (!this.animatableComponents.includes(component)) this.animatableComponents.push(component);
    return () => this.removeComponent(component);
  };

  removeComponent = (component: unknown) => {
    this.animatableComponents = this.animatableComponents.filter((other) => other !== component);
  };

  animateIn = () => this.__animateAll('animateIn');

  animateOut = () => this.__animateAll('animateOut');

  /** Never rejects: a component that can't be animated must not keep the screen from going on. */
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
