import { useEffect, useEffectEvent, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useActionCreators } from '@/screen/useActionCreators';
import { failureOfRequest } from '@/ui/loading/FailureMessage';

import { hasServerSettings } from './accountSettingsSelectors';

/** Reads the user's settings when a screen opens that shows them. Until `isKnown`, the store may hold defaults. */
export const useAccountSettings = () => {
  const { fetchAccountSettings } = useActionCreators();
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const isKnown = useSelector(hasServerSettings) || !isSignedIn;
  const [loadError, setLoadError] = useState<unknown>();

  const load = () =>
    fetchAccountSettings().then(({ error, stale, payload }) => {
      if (!stale) setLoadError(error && payload);
    });
  const onOpen = useEffectEvent(() => isSignedIn && load());
  useEffect(() => void onOpen(), []);

  const retry = () => {
    setLoadError(undefined);
    void load();
  };
  useReconnect(retry, !!loadError);

  return { isKnown, failure: !isKnown && !!loadError && failureOfRequest(loadError), retry };
};
