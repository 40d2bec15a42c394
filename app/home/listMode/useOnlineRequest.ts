import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import type { Dispatch, Thunk } from '@/core/store/actions';
import { translatorFor } from '@/localisation/i18n';
import type { LocaleState } from '@/localisation/localeSelectors';
import { type NetworkStatus, networkStatus } from '@/platform/networkStatus';
import { showErrorMessage } from '@/screen/infoMessageActions';

/** Reachability is unknown for a moment after the launch, and that must not hold back the first requests. */
export const isKnownOffline = ({ isConnected, isInternetReachable }: NetworkStatus) =>
  !isConnected || isInternetReachable === false;

/** Returns a dispatch function that shows the no-connection banner instead of sending a request while offline. */
export const useOnlineRequest = () => {
  const store = useStore<LocaleState>();
  const isOffline = useRef(false);

  useEffect(
    () =>
      networkStatus.subscribe((status) => {
        isOffline.current = isKnownOffline(status);
      }),
    [],
  );

  return useCallback(
    async <Result>(request: Thunk<Promise<Result>>) => {
      if (!isOffline.current) return (store.dispatch as Dispatch)(request);
      const t = translatorFor(store.getState().currentLocale);
      store.dispatch(showErrorMessage(t('error_banner_text_title'), t('general_errors_no_connection')));
      return undefined;
    },
    [store],
  );
};
