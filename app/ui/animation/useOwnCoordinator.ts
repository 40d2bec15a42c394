import { type Ref, useImperativeHandle, useState } from 'react';

import { AnimationsCoordinator } from './AnimationsCoordinator';
import type { AnimatedComponent } from './useAnimations';

/**
 * This hook exposes a coordinator on `ref`, so the parent decides when the component's parts animate. It returns the
 * ref callback that registers a part.
 */
export const useOwnCoordinator = (ref?: Ref<AnimatedComponent>, external?: AnimationsCoordinator) => {
  const [coordinator] = useState(() => external ?? new AnimationsCoordinator());
  useImperativeHandle(ref, () => coordinator, [coordinator]);
  return coordinator.addComponent;
};
