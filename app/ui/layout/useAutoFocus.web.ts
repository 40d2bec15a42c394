import { useEffect, useRef } from 'react';

export const useAutoFocus = (isOn: boolean) => {
  const element = useRef<HTMLElement>(null);
  useEffect(() => {
    // The browser would otherwise scroll to an element that is still sliding in.
    if (isOn) element.current?.focus({ preventScroll: true });
  }, [isOn]);
  return element;
};
