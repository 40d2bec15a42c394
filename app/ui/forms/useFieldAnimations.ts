import { useEffect, useState } from 'react';

import { AnimationsCoordinator } from '../animation/AnimationsCoordinator';

/** Gathers the parts of a field. They enter when the field is first shown, and whenever its owner asks. */
export const useFieldAnimations = () => {
  const [coordinator] = useState(() => new AnimationsCoordinator());
  useEffect(() => {
    void coordinator.animateIn();
  }, [coordinator]);
  return coordinator;
};
