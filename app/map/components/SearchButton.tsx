import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import type { Category } from '@/catalogue/categories/Category';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import type { Coordinates } from '@/core/distance/Coordinates';
import { width } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { heightForSizes } from '@/ui/buttons/buttonStyles';
import { Touchable } from '@/ui/buttons/Touchable';
import { Typography } from '@/ui/text/Typography';

import { mapLayout } from '../mapLayout';

export type SearchButtonHandle = { showButton(): void };

type Props = {
  ref?: Ref<SearchButtonHandle>;
  center: Coordinates;
  /** The button stays out of the way for now, and then returns if it was showing. */
  isSuspended: boolean;
  selectedCategory?: Category | null;
  onSearchButtonPress?: () => void;
};

/** Fetches the items around the map's centre. It hides after every successful fetch, until its owner shows it again. */
export const SearchButton = ({ ref, center, isSuspended, selectedCategory, onSearchButtonPress }: Props) => {
  const { t } = useTranslation();
  const { fetchItems } = useActionCreators();
  const request = useSelector((state: ItemsSlices) => state.fetchItemsRequest);
  const [shownDespite, setShownDespite] = useState<typeof request>();
  useImperativeHandle(ref, () => ({ showButton: () => setShownDespite(request) }), [request]);

  if (isSuspended || (request.success && request !== shownDespite)) return null;

  const search = () => {
    if (request.sending) return;
    void fetchItems(center, selectedCategory?.id);
    onSearchButtonPress?.();
  };

  return (
    <Touchable
      aria-label={t('map_search_button_label')}
      aria-busy={request.sending}
      activeOpacity={0.7}
      onPress={search}
      style={styles.button}
    >
      <Typography
        variant="search-area-label"
        color="surface"
        align="center"
        numberOfLines={1}
        style={request.sending && styles.invisible}
      >
        {t('map_search_button_label')}
      </Typography>
      {request.sending && (
        <ActivityIndicator
          aria-hidden
          size="small"
          color={nativeColor('surface')}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    ...mapLayout.searchButton,
    height: heightForSizes.tiny,
    justifyContent: 'center',
    paddingHorizontal: width <= 375 ? 16 : 28,
    borderRadius: 20,
    backgroundColor: 'rgba(64, 64, 64, 0.88)',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  /** The label keeps its place behind the spinner, so that the button doesn't change its width. */
  invisible: { opacity: 0 },
});
