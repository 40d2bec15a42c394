import { StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { spacings } from '@/core/theme/spacings';

/** Texts line up with the kit's image grid, which has this padding. */
export const ENTRY_PADDING = spacings.small;

export const entryStyles = StyleSheet.create({
  list: { flex: 1, backgroundColor: nativeColor('grey-extra-light-2') },
  empty: { paddingVertical: 48 },
  text: { paddingHorizontal: ENTRY_PADDING, paddingBottom: 4, gap: 2 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: ENTRY_PADDING,
  },
});
