/*
 * Combines an item's favourite state with handlers for toggling and sharing it. The item may be
 * missing, and then isFavorite is false and both handlers return at once. Toggling passes through
 * the login check, while sharing turns the outcome of shareItem into a message for the user.
 */
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { FavoriteItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { isFavoriteItem } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useRequireLogin } from '@/screen/navigation/useRequireLogin';
import { useActionCreators } from '@/screen/useActionCreators';

import { shareItem } from './shareItem';

/** Gives a card its favourite and share actions. It re-renders the card only when that item's own heart changes. */
export const useItemActions = (item: ItemPropType | null | undefined) => {
  const { t, locale } = useTranslation();
  const { markItemAsFavorite, unmarkItemAsFavorite, showSuccessMessage, showError } = useActionCreators();
  const requireLogin = useRequireLogin();
  const isFavorite = useSelector(
    (state: FavoriteItemsState) => !!item && isFavoriteItem(state, { itemID: item.id }),
  );

  const toggleFavorite = () => {
    if (!item) return;
    // The action is wrapped in a function because requireLogin takes it as a callback instead of a
    // finished call.
    const toggle = () => void (isFavorite ? unmarkItemAsFavorite(item) : markItemAsFavorite(item));
    requireLogin('favorite_unauthenticated_popup_message', toggle);
  };

  const share = async () => {
    if (!item) return;
    // No catch is needed, since shareItem turns errors into 'failed'. Outcomes other than the two
    // below show no message.
    const outcome = await shareItem(item, locale);
    if (outcome === 'linkCopied') showSuccessMessage(t('share_button_text'), t('share_link_copied'));
    if (outcome === 'failed') showError('share_failed');
  };

  return {
    isFavorite,
    /** This is the accessible name of a heart button. */
    favoriteLabel: t(isFavorite ? 'accessibility_remove_favorite' : 'accessibility_add_favorite'),
    toggleFavorite,
    share,
  };
};
