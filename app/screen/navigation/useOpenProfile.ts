import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';

import { navigateToUserProfile } from './navigateToUserProfile';

/** The returned handler keeps its identity, so it can be passed to memoised rows. */
export const useOpenProfile = () => {
  const navigation = useNavigation();
  const currentUserID = useSelector(getCurrentUserID);
  return useCallback(
    (userID: string, disabled = false) =>
      void navigateToUserProfile(userID, disabled, currentUserID, navigation),
    [currentUserID, navigation],
  );
};
