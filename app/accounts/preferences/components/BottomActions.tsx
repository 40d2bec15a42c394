/*
 * Centres its children in a column of the shared content width, with a tiny gap between them and
 * small padding above and below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { contentWidth } from '@/core/edition/layoutConstants';
import { spacings } from '@/core/theme/spacings';

/** The buttons below a menu or a form. */
export const BottomActions = ({ children }: { children: ReactNode }) => (
  <View style={styles.actions}>{children}</View>
);

const styles = StyleSheet.create({
  actions: { alignSelf: 'center', width: contentWidth, gap: spacings.tiny, paddingVertical: spacings.small },
});
