/*
 * Binds the navigation object and the current user's id to the profile screen, so that callers
 * pass just the author's id.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { navigateToUserProfile } from '@/screen/navigateToUserProfile';

/** Returns the handler that opens an author's profile. */
export const useAuthorPress = () => {
  const navigation = useNavigation();
  const currentUserID = useSelector(getCurrentUserID);
  // The handler keeps its identity until the user or the navigation object changes.
  return useCallback(
    (userID: string) => void navigateToUserProfile(userID, false, currentUserID, navigation),
    [currentUserID, navigation],
  );
};
