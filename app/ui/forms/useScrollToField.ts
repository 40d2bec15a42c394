import { useEffect, useEffectEvent, useRef } from 'react';

import { keyboard } from '@/platform/keyboard';

type Options = {
  scrollTo?: (target: { y: number; animated: boolean }) => void;
  marginOnScroll: number;
  paddingOnScroll: number;
  scrollToInit: boolean;
  onKeyboardToggle?: (isShown: boolean) => void;
};

/**
 * This hook keeps the focused field clear of the keyboard. The form calls the returned function with that field's
 * index.
 */
export const useScrollToField = (options: Options) => {
  const { scrollTo, marginOnScroll, paddingOnScroll, scrollToInit, onKeyboardToggle } = options;
  const focusedIndex = useRef<number>(undefined);

  const scrollToFocused = () => {
    // Without a margin the form leaves it to the platform, which scrolls only as far as the field needs.
    if (focusedIndex.current === undefined || marginOnScroll === 0) return;
    scrollTo?.({ y: marginOnScroll * focusedIndex.current, animated: true });
  };

  // Parents add bottom padding when the keyboard shows, and until then the content may be too short to scroll.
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
