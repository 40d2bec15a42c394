import { type Ref, useEffect, useImperativeHandle, useState } from 'react';

import { AnimationsCoordinator } from './AnimationsCoordinator';
import type { AnimatedComponent } from './useAnimations';

/**
 * This hook runs the entrance on mount, as overlays and fields need. Parts register through `addComponent`, and the
 * parent can replay the exit and the entrance through `ref`.
 */
export const useEntrance = (ref?: Ref<AnimatedComponent>) => {
  const [{ addComponent, animateIn, animateOut }] = useState(() => new AnimationsCoordinator());
  useImperativeHandle(ref, () => ({ animateIn, animateOut }), [animateIn, animateOut]);
  useEffect(() => void animateIn(), [animateIn]);
  return { addComponent, animateIn, animateOut };
};
