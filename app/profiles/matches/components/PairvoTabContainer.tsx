/*
 * Chooses what the matches tab shows. Owners get their own lists; for visitors the status of the
 * match request stored on the profile decides.
 */
import { useSelector } from '@/core/store/useSelector';
import { ListMatches } from '@/pairvo/matches/components/ListMatches';
import { MATCH_SECTION } from '@/pairvo/matches/matchSections';

import { PageMessage, PrivateContent } from '../../profile/components/PageMessage';
import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { getProfileRecord, type ProfileState } from '../../profile/profileSelectors';
import { OwnerContent } from './OwnerContent';

export const PairvoTabContainer = ({ userID, isCurrentUser }: ProfilePageProps) =>
  isCurrentUser ? <OwnerContent /> : <VisitorContent userID={userID} />;

const VisitorContent = ({ userID }: { userID: string }) => {
  const profile = useSelector((state: ProfileState) => getProfileRecord(state, { userID }));
  // A profile that is not loaded, has no request or has another status falls to the default, so
  // the matches stay hidden until the status is 'matched'.
  switch (profile?.pairvo_request?.status) {
    case 'matched':
      return (
        <ListMatches sectionFor={MATCH_SECTION.publicProfile} emptyIcon="user-matched" userID={userID} />
      );
    case 'blocked':
      return <PageMessage icon="eye-barred" textKey="pairvo.user_is_blocked" />;
    default:
      return <PrivateContent />;
  }
};
