/*
 * Lays out a whole profile, the user's own or somebody else's, as a header above a set of tabs. A
 * visitor also gets the match actions in between. The list of profile pages is turned into tabs
 * here, and the privacy flags decide whether a tab mounts its page or shows the private notice.
 */
import type { Ref } from 'react';
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import type { UserProfile } from '@/core/user/UserProfile';
import { useTranslation } from '@/localisation/useTranslation';
import { ProfileMatchActions } from '@/pairvo/matches/components/ProfileMatchActions';
import { TabBarContainer } from '@/screen/network/TabBarContainer';
import type { ProfileTabKey } from '@/screen/routes';
import { TabPages, type TabPagesHandle } from '@/ui/tabs/TabPages';

import { getUserContentPrivacySelector, type ProfileState } from '../profileSelectors';
import { PrivateContent } from './PageMessage';
import { ProfileHeader } from './ProfileHeader';
import { profilePages } from './profilePages';

/**
 * The ref is handed on to the tabs, so that a screen can switch pages from outside.
 */
type Props = { ref?: Ref<TabPagesHandle>; profile: UserProfile; initialTab?: ProfileTabKey };

/** This many labels fit side by side on the narrowest phone. With more of them the bar scrolls. */
const MAX_FIXED_TABS = 3;

export const UserProfileView = ({ ref, profile, initialTab }: Props) => {
  const { t } = useTranslation();
  const isMyProfile = useSelector(getCurrentUserID) === profile.id;
  // The flags come from the store of opened profiles. If the record is missing they are undefined,
  // and a visitor sees each tab as private. The owner's pages don't depend on them.
  const privacy = useSelector((state: ProfileState) =>
    getUserContentPrivacySelector(state, { userID: profile.id }),
  );
  const status = profile.pairvoRequest?.status;

  // A pending request and no request share the empty key, so sending one keeps the pages mounted.
  // Going from pending to matched changes the key from '' to 'matched' and mounts them anew.
  const pages = profilePages.map(({ key, labelKey, privacyFlag, Page }) => ({
    key,
    label: t(labelKey),
    content:
      isMyProfile || privacy?.[privacyFlag] ? (
        // A match or a block changes what the server sends, so the pages load again.
        <Page
          key={status === 'matched' || status === 'blocked' ? status : ''}
          userID={profile.id}
          isCurrentUser={isMyProfile}
        />
      ) : (
        <PrivateContent />
      ),
  }));

  // The tabs are keyed by user id, so another profile starts with fresh ones. The five pages
  // exceed the limit of three, so the bar scrolls.
  return (
    <View style={containerStyles}>
      <ProfileHeader profile={profile} />
      {!isMyProfile && <ProfileMatchActions profile={profile} match={profile.pairvoRequest} />}
      <TabPages
        key={profile.id}
        ref={ref}
        pages={pages}
        initialActiveTab={initialTab}
        renderTabBar={(bar) => (
          <TabBarContainer
            {...bar}
            checkInternet={!isMyProfile}
            isFixedTab={pages.length <= MAX_FIXED_TABS}
            spacing="spread"
          />
        )}
      />
    </View>
  );
};
