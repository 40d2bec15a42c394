import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { FavoriteItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { isFavoriteItem } from '@/catalogue/itemsStore/itemsSelectors';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/connectScreen';

import { VenuePostsList } from '../../posts/components/VenuePostsList';
import type { TermsState } from '../fanWallTerms';
import { FanWallGate } from './FanWallGate';

/** Shows a venue's wall to a signed-in user who has it among their favourites and has accepted the terms. */
export const FanWallTabContent = ({ venue }: { venue: ItemPropType }) => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { acceptFanWallTermsAndConditions, markItemAsFavorite } = useActionCreators();
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const isFavorite = useSelector((state: FavoriteItemsState) => isFavoriteItem(state, { itemID: venue.id }));
  const hasAcceptedTerms = useSelector((state: TermsState) => state.fanWallTermsAndConditionsAccepted);

  if (!isSignedIn) {
    return (
      <FanWallGate
        icon="image"
        message={t('fan_wall_unauthenticated_message')}
        buttonText={t('favorites_unauthenticated_button_label')}
        onButtonPress={() => navigation.navigate('landing')}
      />
    );
  }
  if (!isFavorite) {
    return (
      <FanWallGate
        icon="heart-filled"
        message={t('fan_wall_add_to_favorites_message', { venue_name: venue.name })}
        buttonText={t('fan_wall_add_to_favorites_button')}
        asksForTerms={!hasAcceptedTerms}
        onButtonPress={() => {
          acceptFanWallTermsAndConditions();
          void markItemAsFavorite(venue);
        }}
      />
    );
  }
  if (!hasAcceptedTerms) {
    return (
      <FanWallGate
        icon="image"
        message={t('fan_wall_accept_terms_conditions_notice')}
        buttonText={t('age_confirmation_notice_proceed')}
        asksForTerms
        onButtonPress={acceptFanWallTermsAndConditions}
      />
    );
  }
  return <VenuePostsList venue={venue} />;
};
