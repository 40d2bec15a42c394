import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { type ChatState, getChatWithUser } from '@/pairvo/chat/chatSelectors';
import { appState } from '@/platform/appState';
import { useActionCreators } from '@/screen/useActionCreators';

/**
 * Reads the match with the user of a loaded profile again when the profile or the app returns, and when their chat opens
 * or closes. Nothing is read while `userID` is undefined.
 */
export const useLatestMatch = (userID: string | undefined) => {
  const { fetchMatchRequestWith } = useActionCreators();
  const isFocused = useIsFocused();
  const chatStatus = useSelector((state: ChatState) => getChatWithUser(state, { userId: userID })?.status);
  const loadedID = useRef<string>(undefined);

  useEffect(() => {
    if (!userID || !isFocused) return;
    const read = () => void fetchMatchRequestWith(userID);
    if (loadedID.current === userID) read();
    loadedID.current = userID;
    return appState.subscribe((status) => status === 'active' && read());
  }, [userID, isFocused, chatStatus, fetchMatchRequestWith]);
};
