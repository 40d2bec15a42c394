/*
 * Loads another user's profile on opening and shows it once the request has succeeded. The fetch
 * fills the store, from which the profile is selected, while local state records that the fetch is
 * done. A failure closes the screen with an error message.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { isRequestNotFound } from '@/core/store/missingRecords';
import { useSelector } from '@/core/store/useSelector';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { UserProfileView } from '../components/UserProfileView';
import { getUserProfileDataSelector, type ProfileState } from '../profileSelectors';
import { useLatestMatch } from '../useLatestMatch';

/** Shows another user's profile. The app's loader covers the screen until it has arrived. */
export const UserProfileScreen = () => {
  const { t, navigation, navigationParams } = useBaseScreen<'userProfile'>();
  const { userId } = navigationParams;
  const { fetchUserProfile, resetFetchUserProfileRequest, showErrorMessage } = useActionCreators();
  const profile = useSelector((state: ProfileState) => getUserProfileDataSelector(state, { userID: userId }));
  const [isFetched, setIsFetched] = useState(false);
  // The id is held back until the profile is loaded, so no match is read before that.
  useLatestMatch(isFetched ? userId : undefined);

  // As an effect event it sees the latest `t` and `navigation` without being a dependency, so a
  // change of either doesn't fetch the profile again.
  const onFailure = useEffectEvent((failure: unknown) => {
    navigation.goBack();
    showErrorMessage(
      t('user_profile_error_banner_title'),
      t(isRequestNotFound(failure) ? 'user_profile_not_found_message' : 'user_profile_error_banner_message'),
    );
  });

  useEffect(() => {
    let isWanted = true;
    void fetchUserProfile(userId).then(({ error, payload, stale }) => {
      // An answer after leaving must not navigate back a second time, and an outdated one leaves
      // the decision to the newer request.
      if (!isWanted || stale) return;
      if (error) onFailure(payload);
      else setIsFetched(true);
    });
    // The reset goes with the loader, which depends on the state of this request and shouldn't
    // outlast the screen.
    return () => {
      isWanted = false;
      resetFetchUserProfileRequest();
    };
  }, [userId, fetchUserProfile, resetFetchUserProfileRequest]);

  // The stored profile of an earlier visit may be outdated.
  return isFetched && profile ? <UserProfileView profile={profile} /> : null;
};

UserProfileScreen.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('user_profile_title'),
  headerLeft: () => <HeaderCloseButton />,
}));
