import { createContext, use, useEffect, useEffectEvent } from 'react';

/** Whether the enclosing tab page is the active one. Content outside any tab page counts as active. */
export const TabFocusContext = createContext(true);

type Handlers = { onTabFocus?: () => void; onTabBlur?: () => void };

/**
 * Tells a component anywhere inside a tab page when that page becomes active, also on mount, and when it stops being
 * so, also on unmount. The old page's `onTabBlur` runs before the new page's `onTabFocus`.
 */
export const useTabFocusHandlers = ({ onTabFocus, onTabBlur }: Handlers) => {
  const isActive = use(TabFocusContext);
  const focus = useEffectEvent(() => onTabFocus?.());
  const blur = useEffectEvent(() => onTabBlur?.());
  useEffect(() => {
    if (!isActive) return;
    focus();
    return () => blur();
  }, [isActive]);
};
