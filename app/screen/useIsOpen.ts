import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Tells the callbacks of a screen whether it is still open, since a request may end after the user has left. `onClose` can
 * release what the request still holds, such as the loader.
 */
export const useIsOpen = (onClose?: () => void) => {
  const isOpen = useRef(true);
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      close();
    };
  }, []);
  return () => isOpen.current;
};
