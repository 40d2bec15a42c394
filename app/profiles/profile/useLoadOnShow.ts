import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

/**
 * Loads a page of a profile when it mounts. The user's own profile loads again whenever it regains focus, because
 * they may have added to it in the meantime.
 */
export const useLoadOnShow = (load: () => unknown, isCurrentUser: boolean) => {
  const isDue = useIsFocused() || !isCurrentUser;
  const onDue = useEffectEvent(load);
  // A passive effect would let the empty message show for a frame before the loading state does.
  useLayoutEffect(() => {
    if (isDue) onDue();
  }, [isDue]);
};
