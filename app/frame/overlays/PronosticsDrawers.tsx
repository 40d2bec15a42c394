import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';

import type { RootState } from '../rootReducer';
import { LaterOverlay } from './LaterOverlay';

export const PronosticsDrawers = () => {
  const { hidePronosticsTermsAndConditionsDrawer, hideTournamentInformationDrawer } = useActionCreators();
  const showsTerms = useSelector((state: RootState) => state.showingPronosticsTermsAndConditionsDrawer);
  const tournament = useSelector(
    (state: RootState) => state.showingTournamentInformationDrawer && state.informationDrawerTournament,
  );
  return (
    <>
      {showsTerms && (
        <LaterOverlay name="PronosticsTermsDrawer" onClose={hidePronosticsTermsAndConditionsDrawer} />
      )}
      {tournament && (
        <LaterOverlay
          name="TournamentInformationDrawer"
          venueTournament={tournament}
          onClose={hideTournamentInformationDrawer}
        />
      )}
    </>
  );
};
