import { useSelector } from '@/core/store/useSelector';
import { ListMatches } from '@/pairvo/matches/components/ListMatches';
import { MATCH_SECTION } from '@/pairvo/matches/matchSections';

import { PageMessage, PrivateContent } from '../../profile/components/PageMessage';
import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { getUserProfileDataSelector } from '../../profile/profileSelectors';
import { OwnerContent } from './OwnerContent';

export const PairvoTabContainer = ({ userID, isCurrentUser }: ProfilePageProps) =>
  isCurrentUser ? <OwnerContent /> : <VisitorContent userID={userID} />;

const VisitorContent = ({ userID }: { userID: string }) => {
  switch (useSelector(getUserProfileDataSelector)?.pairvoRequest?.status) {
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
