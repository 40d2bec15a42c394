/*
 * Lists suggested places as pressable rows with the search term highlighted, or says that none was
 * found. It keeps no state of its own, and a press hands the whole place back to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

import type { GooglePlace } from '../GooglePlace';
import { HighlightedText } from './HighlightedText';

type Props = {
  places: readonly GooglePlace[];
  searchTerm: string;
  onPlacePress: (place: GooglePlace) => void;
};

export const PlaceSuggestions = ({ places, searchTerm, onPlacePress }: Props) => {
  const { t } = useTranslation();
  // An empty list counts as a search without success, so the caller must leave this component out
  // while there is no term.
  if (places.length === 0) {
    return (
      <View role="status" style={styles.empty}>
        <Typography variant="footnote-bold" color="grey-extra-dark" align="center">
          {t('search_locations_empty_label', { search_term: searchTerm })}
        </Typography>
        <Typography variant="footnote" color="grey-extra-dark" align="center">
          {t('search_locations_empty_note')}
        </Typography>
      </View>
    );
  }
  // The rows are returned as an array without a container, so the parent lays them out directly.
  // Their keys need place IDs that are unique within the list.
  return places.map((place) => (
    <Touchable
      key={place.placeId}
      hitSlop={null}
      activeOpacity={0.6}
      onPress={() => onPlacePress(place)}
      style={styles.row}
    >
      <Icon icon="marker2" size={16} tintColor="links" />
      <HighlightedText
        text={place.description}
        highlightTerm={searchTerm}
        variantBold="footnote-bold-2"
        style={styles.text}
      />
    </Touchable>
  ));
};

const styles = StyleSheet.create({
  empty: { gap: 4, paddingHorizontal: 34, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingHorizontal: 16 },
  text: { flex: 1 },
});
