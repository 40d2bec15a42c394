import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { hasInternet as hasInternetNow } from '@/core/app/netInfo';
import type { Dispatch } from '@/core/store/actions';
import { networkStatus } from '@/platform/networkStatus';

import { showError } from '../banners/infoMessageActions';

export type InternetCheck = {
  hasInternet: boolean;
  /** Creates a press handler that runs the action, or shows the no-connection message. */
  callActionCheckingInternet: (action?: () => unknown) => () => void;
};

export const useInternetCheck = (): InternetCheck => {
  const dispatch: Dispatch = useDispatch();
  const [hasInternet, setHasInternet] = useState(false);
  // A handler may outlive the render that created it.
  const latest = useRef(false);

  useEffect(
    () =>
      networkStatus.subscribe((status) => {
        latest.current = hasInternetNow(status);
        setHasInternet(latest.current);
      }),
    [],
  );

  const callActionCheckingInternet = (action?: () => unknown) => () => {
    if (latest.current) action?.();
    else dispatch(showError('general_errors_no_connection'));
  };

  return { hasInternet, callActionCheckingInternet };
};
