/*
 * Turns a key and the current position into the position to move to, without touching any state,
 * so the list applies the result itself.
 */
import { normalizeText } from '@/core/texts/normalizeText';

import type { PickerItem } from './PickerItem';

const PAGE = 6;

/**
 * This implements a list box's keyboard navigation, including type-ahead. It returns undefined for keys that it does
 * not handle.
 */
export const optionForKey = (key: string, items: readonly PickerItem<unknown>[], index: number) => {
  const last = items.length - 1;
  switch (key) {
    case 'ArrowDown':
      return Math.min(index + 1, last);
    case 'ArrowUp':
      return Math.max(index - 1, 0);
    case 'PageDown':
      return Math.min(index + PAGE, last);
    case 'PageUp':
      return Math.max(index - PAGE, 0);
    case 'Home':
      return 0;
    case 'End':
      return last;
  }
  // Named keys such as Tab are longer than one character and do not count as typing.
  if (key.length !== 1 || key === ' ') return undefined;
  const startsWithKey = ({ label }: PickerItem<unknown>) =>
    normalizeText(label).startsWith(normalizeText(key));
  // The search starts below the current option and then wraps to the top, so repeating a letter
  // cycles through its matches. From position 2, "a" finds nothing below and returns to Albigny at
  // 0.
  const below = items.findIndex((item, position) => position > index && startsWithKey(item));
  const found = below >= 0 ? below : items.findIndex(startsWithKey);
  return found >= 0 ? found : undefined;
};
