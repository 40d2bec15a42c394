import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

import { useSelector } from '@/core/store/useSelector';
import { isMenuDrawerOpen } from '@/screen/drawer/menuDrawerReducer';

/**
 * Returns the ref of an input that takes the focus while `isWanted`. `autoFocus` won't do after a row of the menu
 * drawer: the drawer holds the focus until it has closed, and then hands it back to the button that opened it.
 */
export const useFocusAfterMenu = (isWanted = true) => {
  const input = useRef<TextInput>(null);
  const isMenuOpen = useSelector(isMenuDrawerOpen);
  useEffect(() => {
    if (isWanted && !isMenuOpen) input.current?.focus();
  }, [isWanted, isMenuOpen]);
  return input;
};
