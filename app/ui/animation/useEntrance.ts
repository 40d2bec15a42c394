import { useEffect, useState } from 'react';

import { AnimationsCoordinator } from './AnimationsCoordinator';

/** For what enters as soon as it is there, such as an overlay. Its parts join the coordinator that this returns. */
export const useEntrance = () => {
  const [coordinator] = useState(() => new AnimationsCoordinator());
  useEffect(() => void coordinator.animateIn(), [coordinator]);
  return coordinator;
};
