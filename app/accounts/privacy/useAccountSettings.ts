import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';
import { failureOfRequest } from '@/ui/loading/FailureMessage';

import { hasServerSettings } from './accountSettingsSelectors';

/** Reads the user's settings when a screen opens that shows them. Until `isKnown`, the store may hold defaults. */
export const useAccountSettings = () => {
  const { fetchAccountSettings } = useActionCreators();
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const isKnown = useSelector(hasServerSettings) || !isSignedIn;
  const { failure, retry } = useLatestRecord(isSignedIn ? 'settings' : undefined, () =>
    fetchAccountSettings(),
  );
  return { isKnown, failure: !isKnown && !!failure && failureOfRequest(failure), retry };
};
