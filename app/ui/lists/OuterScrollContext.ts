import { createContext } from 'react';

/** Lets a vertical `ScrollArea` cooperate with a scroll view around it, so that the two act as one. */
type OuterScroll = {
  /** On phones: the user has started to scroll the inner content down. */
  onInnerScroll?: () => void;
  /** In a browser: hands the inner element's scrolling to the outer view until the result is called. */
  attach?: (inner: HTMLElement) => () => void;
  /** In a browser: while the outer view can scroll up, a pull scrolls it and must not refresh. */
  canScrollUp?: boolean;
};

export const OuterScrollContext = createContext<OuterScroll | null>(null);
