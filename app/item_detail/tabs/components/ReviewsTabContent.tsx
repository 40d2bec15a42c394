/*
 * Lets the user rate an item with stars and shows the rating that the store holds for it. A press
 * passes the login requirement and the internet check before the rating is sent. The sending state
 * is read from the store too, and swaps the stars for a spinner in the meantime.
 */
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { getUserItemRate } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useRequireLogin } from '@/screen/navigation/useRequireLogin';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { StarRating } from '@/ui/icons/StarRating';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

/** Shows and takes the user's own rating. */
export const ReviewsTabContent = ({ item }: { item: ItemPropType }) => {
  const { t } = useTranslation();
  const { rateItem, showFailure } = useActionCreators();
  const requireLogin = useRequireLogin();
  const { callActionCheckingInternet } = useInternetCheck();
  const rating = useSelector((state: ItemsSlices) => getUserItemRate(state, { itemID: item.id }));
  // The requests are kept by item ID, so sending a rating for another item does not affect this
  // tab. Without a request the value is undefined and counts as not sending.
  const isSending = useSelector((state: ItemsSlices) => state.rateItemRequest.get(item.id)?.sending);

  const sendRating = async (stars: number) => {
    const { error, stale, payload } = await rateItem(item, stars);
    // A stale result is dropped without a message. Success needs no step here, since the rating
    // shown is read from the store.
    if (error && !stale) showFailure(payload, 'rate_failed');
  };

  const rate = (stars: number) => {
    // While sending, the stars are only transparent and can still be pressed, so this guard is
    // what prevents a second request.
    if (isSending) return;
    // The action is wrapped in the internet check first and then handed to the login requirement,
    // together with a message that suits an event or a place.
    requireLogin(
      item.isAnEvent ? 'rate_event_popup_message' : 'rate_place_popup_message',
      callActionCheckingInternet(() => sendRating(stars)),
    );
  };

  // With no rating, or one of zero, the text invites the user to rate and the stars are empty. The
  // spinner lies over the hidden content and takes no space, so the page keeps its height.
  return (
    <View aria-live="polite" style={styles.page}>
      {/* The stars stay mounted, so that the pressed one keeps the focus. */}
      <View style={[styles.content, isSending && { opacity: 0 }]}>
        <Typography variant="callout" align="center">
          {rating
            ? t('item_rated_with_x_points', { item_name: item.name, count: rating })
            : t('rate_this_item', { item_name: item.name })}
        </Typography>
        <StarRating rating={rating ?? 0} starSize={34} gap={10} onRate={rate} />
      </View>
      {isSending && <Spinner size="large" style={StyleSheet.absoluteFill} />}
    </View>
  );
};

/**
 * The minimum height leaves room for the large spinner even when the text is short.
 */
const styles = StyleSheet.create({
  page: { minHeight: 180, justifyContent: 'center', padding: 22 },
  content: { alignItems: 'center', gap: 16 },
});
