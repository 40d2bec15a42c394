import { useNavigation } from '@react-navigation/native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useSelector } from '@/core/store/useSelector';
import { capitalize } from '@/core/texts/textHelpers';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { UnauthenticatedPlaceholder } from '@/ui/layout/UnauthenticatedPlaceholder';
import { FailureMessage } from '@/ui/loading/FailureMessage';

import { getVenueTournaments, type PronosticsState } from '../tournamentsSelectors';
import { PronosticsTermsAcceptance } from './PronosticsTermsAcceptance';
import { TournamentsList } from './TournamentsList';

/** Lists a venue's tournaments for a signed-in user who has accepted the terms. */
export const PronosticsTabContent = ({ venue }: { venue: ItemPropType }) => {
  const venueID = venue.id;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const {
    acceptPronosticsTermsAndConditions,
    fetchVenueTournaments,
    showPronosticsTermsAndConditionsDrawer,
  } = useActionCreators();
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const hasAcceptedTerms = useSelector(
    (state: PronosticsState) => state.pronosticsTermsAndConditionsAccepted,
  );
  const tournaments = useSelector((state: PronosticsState) => getVenueTournaments(state, { venueID }));

  if (!isSignedIn) {
    return (
      <UnauthenticatedPlaceholder
        navigation={navigation}
        icon="pronostics"
        message={t('pronostics_unauthenticated_message')}
        buttonText={t('favorites_unauthenticated_button_label')}
      />
    );
  }
  if (!hasAcceptedTerms) {
    return (
      <PronosticsTermsAcceptance
        onStartButtonPress={acceptPronosticsTermsAndConditions}
        onShowTermsAndConditionsPress={showPronosticsTermsAndConditionsDrawer}
      />
    );
  }
  // The tab is there as soon as the venue is known to offer tournaments, also when these could not be loaded.
  if (tournaments.length === 0)
    return <FailureMessage failure="unknown" onRetry={() => void fetchVenueTournaments(venueID)} />;
  return (
    <TournamentsList
      tournaments={tournaments}
      onTournamentPress={(tournamentID) =>
        navigation.navigate('pronosticsTournament', {
          title: capitalize(venue.name ?? ''),
          venueID,
          tournamentID,
        })
      }
    />
  );
};
