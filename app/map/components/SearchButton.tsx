import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { width } from '@/core/edition/layoutConstants';
import { useReconnect } from '@/core/react/useReconnect';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { heightForSizes } from '@/ui/buttons/buttonStyles';
import { Touchable } from '@/ui/buttons/Touchable';
import { failureTextKey } from '@/ui/loading/FailureMessage';
import { Typography } from '@/ui/text/Typography';

import { mapLayout } from '../mapLayout';
import { MapNotice, OVERLAY_COLOR } from './MapNotice';

export type SearchButtonHandle = { showButton(): void };

type Props = {
  ref?: Ref<SearchButtonHandle>;
  /** The button stays out of the way for now, and then returns if it was showing. */
  isSuspended: boolean;
  /** A retry may repeat another request than a search, such as that for a category. */
  onPress: (isRetry: boolean) => void;
};

/**
 * Offers to fetch the items around the map's centre. It hides after every successful fetch, until its owner shows it
 * again. After a failure it says so and offers a retry.
 */
export const SearchButton = ({ ref, isSuspended, onPress }: Props) => {
  const { t } = useTranslation();
  const request = useSelector((state: ItemsSlices) => state.fetchItemsRequest);
  const [shownDespite, setShownDespite] = useState<typeof request>();
  useImperativeHandle(ref, () => ({ showButton: () => setShownDespite(request) }), [request]);

  const search = () => {
    if (!request.sending) onPress(!!request.error);
  };
  useReconnect(search, !!request.error);

  if (isSuspended || (request.success && request !== shownDespite)) return null;

  const label = t(request.error ? 'general_text_retry' : 'map_search_button_label');
  return (
    <View style={styles.container}>
      <Touchable
        aria-label={label}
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
          {label}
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
      {/* Above the button, the text would move it away from under the user's finger. */}
      {!!request.error && <MapNotice text={t(failureTextKey(request.error))} />}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    ...mapLayout.searchButton,
    alignItems: 'center',
    gap: 8,
    maxWidth: 260,
    pointerEvents: 'box-none',
  },
  button: {
    height: heightForSizes.tiny,
    justifyContent: 'center',
    paddingHorizontal: width <= 375 ? 16 : 28,
    borderRadius: 20,
    backgroundColor: OVERLAY_COLOR,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  /** The label keeps its place behind the spinner, so that the button doesn't change its width. */
  invisible: { opacity: 0 },
});
