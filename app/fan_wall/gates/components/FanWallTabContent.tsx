/*
 * Picks one of four views from three facts in the store: signed in, favourite, terms accepted. The
 * checks run in that order and the first that fails decides, so the wall is mounted only when all
 * three hold. The prompts dispatch actions, and the changed state then brings up the next view.
 */
import { useNavigation } from '@react-navigation/native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { FavoriteItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { isFavoriteItem } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { UnauthenticatedPlaceholder } from '@/ui/layout/UnauthenticatedPlaceholder';

import { VenuePostsListContainer } from '../../posts/components/VenuePostsListContainer';
import type { TermsState } from '../fanWallTerms';
import { AddToFavoritesPrompt, FanWallTermsAcceptance } from './fanWallGates';

/** Shows a venue's wall to a signed-in user who has it among their favourites and has accepted the terms. */
export const FanWallTabContent = ({ venue }: { venue: ItemPropType }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { acceptFanWallTermsAndConditions, markItemAsFavorite } = useActionCreators();
  // Only null counts as signed out.
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const isFavorite = useSelector((state: FavoriteItemsState) => isFavoriteItem(state, { itemID: venue.id }));
  const hasAcceptedTerms = useSelector((state: TermsState) => state.fanWallTermsAndConditionsAccepted);

  // The hooks stand above this first return because React needs the same hooks in the same order
  // at each render.
  if (!isSignedIn) {
    return (
      <UnauthenticatedPlaceholder
        navigation={navigation}
        icon="image"
        message={t('fan_wall_unauthenticated_message')}
        buttonText={t('favorites_unauthenticated_button_label')}
      />
    );
  }
  // This check precedes the one for the terms because its prompt can settle both with one press.
  if (!isFavorite) {
    return (
      <AddToFavoritesPrompt
        venueName={venue.name}
        showTermsAndConditionsCheckbox={!hasAcceptedTerms}
        onAddToFavoritesPress={() => {
          // Accepting first means that the terms gate doesn't appear between this prompt and the
          // wall. If the terms were accepted before, the action changes nothing.
          acceptFanWallTermsAndConditions();
          void markItemAsFavorite(venue);
        }}
      />
    );
  }
  if (!hasAcceptedTerms)
    return <FanWallTermsAcceptance onProceedButtonPress={acceptFanWallTermsAndConditions} />;
  return <VenuePostsListContainer venue={venue} />;
};
