import { useEffect, useEffectEvent, useRef } from 'react';

import { keyboard } from '@/platform/keyboard';

type Options = {
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  marginOnScroll: number;
  paddingOnScroll: number;
  scrollToInit: boolean;
  onKeyboardToggle?: (isShown: boolean) => void;
};

/** Keeps the field that has the focus clear of the keyboard. Returns what to call with its place in the form. */
export const useScrollToField = (options: Options) => {
  const { scrollTo, marginOnScroll, paddingOnScroll, scrollToInit, onKeyboardToggle } = options;
  const focusedIndex = useRef<number>(undefined);

  const scrollToFocused = () => {
    if (focusedIndex.current === undefined) return;
    scrollTo?.({ y: marginOnScroll * focusedIndex.current, animated: true });
  };

  // Owners make room below when the keyboard shows. Before that, there may be nowhere to scroll to.
  const onPaddingChange = useEffectEvent(scrollToFocused);
  useEffect(() => onPaddingChange(), [paddingOnScroll]);

  const onKeyboardMove = useEffectEvent((isShown: boolean) => {
    if (!isShown) focusedIndex.current = undefined;
    if (!isShown && scrollToInit) scrollTo?.({ y: 0, animated: true });
    onKeyboardToggle?.(isShown);
  });
  useEffect(
    () => keyboard.subscribe({ onShow: () => onKeyboardMove(true), onHide: () => onKeyboardMove(false) }),
    [],
  );

  return (index: number) => {
    focusedIndex.current = index;
    scrollToFocused();
  };
};
