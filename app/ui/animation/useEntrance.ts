import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

import { AnimationsCoordinator } from './AnimationsCoordinator';
import type { AnimatedComponent } from './useAnimations';

/**
 * For what enters as soon as it is there, such as an overlay or a field. Its parts join by `addComponent`; the owner of
 * `ref` can have them leave and enter again.
 */
export const useEntrance = (ref?: Ref<AnimatedComponent>) => {
  const [{ addComponent, animateIn, animateOut }] = useState(() => new AnimationsCoordinator());
  useImperativeHandle(ref, () => ({ animateIn, animateOut }), [animateIn, animateOut]);
  useEffect(() => void animateIn(), [animateIn]);
  return { addComponent, animateIn, animateOut };
};
