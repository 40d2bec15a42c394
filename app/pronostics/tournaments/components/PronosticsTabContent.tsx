/*
 * Decides what a venue's tab shows, in a fixed order: a request to sign in, then the terms, then
 * the tournaments or a way to load them again. Each condition is read from the store, so signing
 * in, accepting the terms or a successful load moves the tab on by itself, without any callback
 * between the steps. Pressing a tournament opens its screen with the ids that this screen needs to
 * find it in the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useSelector } from '@/core/store/useSelector';
import { capitalize } from '@/core/texts/textHelpers';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { UnauthenticatedPlaceholder } from '@/ui/layout/UnauthenticatedPlaceholder';
import { LoadingPlaceholder } from '@/ui/loading/LoadingPlaceholder';

import { getVenueTournaments, type PronosticsState } from '../tournamentsSelectors';
import { PronosticsTermsAcceptance } from './PronosticsTermsAcceptance';
import { TournamentsList } from './TournamentsList';

/** Lists a venue's tournaments for a signed-in user who has accepted the terms. */
export const PronosticsTabContent = ({ venue }: { venue: ItemPropType }) => {
  const venueID = venue.id;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { acceptPronosticsTermsAndConditions, showPronosticsTermsAndConditionsDrawer } = useActionCreators();
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const hasAcceptedTerms = useSelector(
    (state: PronosticsState) => state.pronosticsTermsAndConditionsAccepted,
  );
  // The key has no tournament ID here, because the list covers the whole venue.
  const tournaments = useSelector((state: PronosticsState) => getVenueTournaments(state, { venueID }));

  // This check has to come before the one for the terms: their acceptance survives a logout, so a
  // signed-out user may well have accepted them.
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
  // The retry lives in a component of its own, which goes away together with its state once the
  // store has tournaments to list.
  if (tournaments.length === 0) return <MissingTournaments venueID={venueID} />;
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

/** The tab is there as soon as the venue is known to offer tournaments, also when these could not be loaded. */
const MissingTournaments = ({ venueID }: { venueID: number }) => {
  const { t } = useTranslation();
  const { fetchVenueTournaments } = useActionCreators();
  // It starts as failed, since this component makes no request on mount and the user needs the
  // retry button right away.
  const [failure, setFailure] = useState<unknown>('missing');

  // Clearing the failure first shows that a request is running. Afterwards a failed request passes
  // on its own error. A successful one that brought nothing to list returns to 'missing', and
  // otherwise the parent replaces this component with the list.
  const retry = async () => {
    setFailure(undefined);
    const { error, payload } = await fetchVenueTournaments(venueID);
    setFailure(error ? payload : 'missing');
  };
  return (
    <LoadingPlaceholder
      failure={failure}
      failureText={t('general_errors_unknown_error')}
      onRetry={() => void retry()}
    />
  );
};
