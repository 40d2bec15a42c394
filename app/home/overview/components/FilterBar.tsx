/*
 * Shows the label of the home screen's location as a button for the search, with a filters button
 * beside it. A named location brings its own text, whereas the other kinds are translated through
 * a table of keys. The bar holds no state and hands both presses to its parent.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { Typography } from '@/ui/text/Typography';

import type { LocationLabel } from '../referencePoint';

type Props = { location: LocationLabel; onLocationPress: () => void; onFiltersPress: () => void };

/**
 * The kind of a location is the index here, so a new kind without a text of its own needs an
 * entry.
 */
const TEXT_KEYS = {
  current: 'filter_bar_current_location_label',
  moving: 'filter_bar_commuting_label',
  unnamedArea: 'filter_bar_unnamed_area_label',
} as const;

export const FilterBar = ({ location, onLocationPress, onFiltersPress }: Props) => {
  const { t } = useTranslation();
  // The visible label and the accessibility label share this text. A moving location, for example,
  // gets the translation of filter_bar_commuting_label.
  const text = location.kind === 'named' ? location.text : t(TEXT_KEYS[location.kind]);
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Touchable
          accessibilityLabel={`${t('search_title')}, ${text}`}
          hitSlop={null}
          activeOpacity={0.6}
          onPress={onLocationPress}
          style={styles.search}
        >
          <View style={[styles.location, location.kind === 'moving' && styles.dimmed]}>
            <Icon icon="crosshair" size={16} tintColor="links" />
            <Typography variant="footnote" numberOfLines={1} style={styles.text}>
              {text}
            </Typography>
            <Icon icon="arrow-down-simple" size={14} />
          </View>
          <Icon icon="lens-alternative" size={20} />
        </Touchable>
        <IconButton
          icon="filter-alternative"
          accessibilityLabel={t('filters_title')}
          hitSlop={null}
          onPress={onFiltersPress}
          style={styles.filters}
        />
      </View>
    </View>
  );
};

/**
 * The text may shrink, so a long name is cut to its one line and the arrow after it stays in view.
 */
const styles = StyleSheet.create({
  bar: { height: 44, zIndex: 11, paddingHorizontal: 8, backgroundColor: nativeColor('surface') },
  row: { flex: 1, flexDirection: 'row', borderBottomWidth: 1, borderColor: nativeColor('grey-light') },
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  location: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** A lower opacity would take the text below the contrast that WCAG asks for. */
  dimmed: { opacity: 0.55 },
  text: { flexShrink: 1 },
  filters: { width: 44, justifyContent: 'center' },
});
