/*
 * Draws one entry as a pressable row, both for the header of a drop-down and for the entries in
 * its list. The parent decides what a press does by replacing `onPress` in the data it passes, and
 * the row only delays that call by a frame. The header variant adds a border, a background and an
 * arrow.
 */
import type { Ref } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getColorMixedInWhiteBackground, getColorWithAlpha } from '@/core/theme/colorUtils';
import { nativeColor } from '@/core/theme/currentTheme';

import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { Typography } from '../text/Typography';

export type DropDownItem = { label: string; description: string; onPress: () => void };

type Props = {
  ref?: Ref<View>;
  data: DropDownItem;
  isHeaderItem?: boolean;
  /**
   * The list's rows leave this undefined, so only the header reports an expanded state.
   */
  isExpanded?: boolean;
  /**
   * It comes last in the style array, so it overrides the row and header styles.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * `DropDown` passes this for the header, and derives the width and top of its list from the
   * result.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
};

export const DropDownRow = ({
  ref,
  data: { label, description, onPress },
  isHeaderItem = false,
  isExpanded,
  style,
  onLayout,
}: Props) => (
  <Touchable
    ref={ref}
    aria-expanded={isExpanded}
    activeOpacity={1}
    underlayColor={underlayColor}
    hitSlop={isHeaderItem ? undefined : null}
    // Waiting a frame lets the highlight render before any heavy work that the press starts.
    onPress={() => requestAnimationFrame(onPress)}
    onLayout={onLayout}
    style={[styles.row, isHeaderItem && styles.header, style]}
  >
    <View style={styles.texts}>
      <Typography variant="subhead" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
      <Typography variant="overline" color="grey-dark" numberOfLines={1}>
        {description}
      </Typography>
    </View>
    {isHeaderItem && <Icon icon="arrow-down-simple" size={16} tintColor="primary" />}
  </Touchable>
);

/**
 * This is computed once, when the module loads. The component above can use it because it reads it
 * only when it renders.
 */
const underlayColor = getColorMixedInWhiteBackground(getColorWithAlpha(nativeColor('error'), 0.15));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
    paddingVertical: 5,
    paddingHorizontal: 12,
  },
  header: {
    borderWidth: 1,
    borderColor: '#979797',
    borderRadius: 4,
    backgroundColor: nativeColor('surface'),
  },
  /** A description that doesn't fit beside the label goes below it. */
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  label: { flexShrink: 1, marginRight: 6 },
});
