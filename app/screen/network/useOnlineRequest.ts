/*
 * Holds requests back according to the last reported network status. The status is kept in a ref
 * that is read at the call, so a change of connection neither renders the component again nor
 * gives the returned function a new identity.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';

import type { Dispatch, Thunk } from '@/core/store/actions';
import type { AppState } from '@/core/store/AppState';
import { isKnownOffline, networkStatus } from '@/platform/networkStatus';

import { showError } from '../banners/infoMessageActions';

/** Returns a dispatch function that shows the no-connection banner instead of sending a request while offline. */
export const useOnlineRequest = () => {
  const dispatch: Dispatch = useDispatch();
  const isOffline = useRef(false);

  useEffect(
    () =>
      networkStatus.subscribe((status) => {
        isOffline.current = isKnownOffline(status);
      }),
    [],
  );

  return useCallback(
    async <Result>(request: Thunk<Promise<Result>, AppState>, { isSilent = false } = {}) => {
      // Before the first status arrives, the request is sent.
      if (!isOffline.current) return dispatch(request);
      if (!isSilent) dispatch(showError('general_errors_no_connection'));
      return undefined;
    },
    [dispatch],
  );
};
