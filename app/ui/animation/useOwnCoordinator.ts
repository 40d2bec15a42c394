import { type Ref, useImperativeHandle, useState } from 'react';

import { AnimationsCoordinator } from './AnimationsCoordinator';
import type { AnimatedComponent } from './useAnimations';

/**
 * For a component whose parts enter and leave together when the owner of `ref` says so. Returns the reference
 * callback by which the parts join. A coordinator that is given takes the place of one of its own.
 */
export const useOwnCoordinator = (ref?: Ref<AnimatedComponent>, external?: AnimationsCoordinator) => {
  const [coordinator] = useState(() => external ?? new AnimationsCoordinator());
  useImperativeHandle(ref, () => coordinator, [coordinator]);
  return coordinator.addComponent;
};
