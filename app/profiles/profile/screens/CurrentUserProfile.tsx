/*
 * Shows the signed-in user's own profile, or an invitation to sign in when there is none. A `tab`
 * parameter selects the page, as the initial tab on mounting and through the ref when the screen
 * is already open.
 */
import { useEffect, useRef } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserProfile } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { UnauthenticatedPlaceholder } from '@/ui/layout/UnauthenticatedPlaceholder';
import type { TabPagesHandle } from '@/ui/tabs/TabPages';

import { UserProfileView } from '../components/UserProfileView';

export const CurrentUserProfile = () => {
  const { t, navigation, navigationParams } = useBaseScreen<'currentUserProfile'>();
  const profile = useSelector(getCurrentUserProfile);
  const pages = useRef<TabPagesHandle>(null);
  const tab = navigationParams?.tab;

  // Clearing the parameter runs the effect again, which then stops at the first line. Without a
  // profile the ref is null, and the parameter is cleared all the same.
  useEffect(() => {
    if (!tab) return;
    pages.current?.goToPage(tab);
    // Clearing the parameter lets the same page be requested again later.
    navigation.setParams({ tab: undefined });
  }, [navigation, tab]);

  // The return has to stay below the hooks, which must run on each render.
  if (!profile) {
    return (
      <UnauthenticatedPlaceholder
        navigation={navigation}
        icon="user"
        message={t('my_profile_unauthenticated_message')}
        buttonText={t('my_profile_unauthenticated_button_label')}
      />
    );
  }
  return <UserProfileView ref={pages} profile={profile} initialTab={tab} />;
};

CurrentUserProfile.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('current_user_profile_title'),
}));
