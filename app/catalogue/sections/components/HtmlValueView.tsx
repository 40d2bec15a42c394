/*
 * Fills the placeholders of an attribute's HTML and then renders the result. The alignment applies
 * both to the text and to the box around it.
 */
import { StyleSheet, View } from 'react-native';

import { getHTMLWithParams } from '@/core/links/placeholders';
import { nativeColor } from '@/core/theme/currentTheme';
import { HtmlText } from '@/ui/html/HtmlText';

import type { ValueViewProps } from './ValueViewProps';

/** The HTML may contain placeholders for the user and the item. */
export const HtmlValueView = ({
  value,
  align = 'left',
  currentUser,
  item,
}: ValueViewProps<string | null | undefined>) => (
  <View style={[styles.text, { alignItems: edges[align] }]}>
    <HtmlText html={getHTMLWithParams(value, { user: currentUser, item })} variant="subhead" align={align} />
  </View>
);

/**
 * `alignItems` doesn't know "left" or "right", so they become flex edges. `as const` keeps the
 * literal types that the style requires.
 */
const edges = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

const styles = StyleSheet.create({
  text: { flexGrow: 1, flexShrink: 1, backgroundColor: nativeColor('surface') },
});
