import { type ReactNode, useEffect } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { appState } from '@/platform/appState';
import { HeartbeatReference } from '@/screen/HeartbeatReference';
import { useActionCreators } from '@/screen/useActionCreators';

import { createHeartbeat } from './heartbeat';

const AN_HOUR = 3_600_000;

/** Keeps the app's data fresh and sends the heartbeat while the main app is open. */
export const HeartbeatContainer = ({ children }: { children: ReactNode }) => {
  const isUserLoggedIn = useSelector(getCurrentUserID) !== null;
  const { fetchAppData, notifyWithHeartbeat } = useActionCreators();

  // The heartbeat restarts for each user, so a sign-in is reported at once.
  useEffect(() => {
    const { start, stop } = createHeartbeat(() => notifyWithHeartbeat(HeartbeatReference.chatIdActive));
    HeartbeatReference.execute = start;
    HeartbeatReference.cancel = stop;
    start();
    return () => {
      stop();
      // A conversation that unmounts together with the main app would restart it.
      HeartbeatReference.execute = null;
      HeartbeatReference.cancel = null;
    };
  }, [isUserLoggedIn, notifyWithHeartbeat]);

  useEffect(() => {
    void fetchAppData();
    const timer = setInterval(fetchAppData, AN_HOUR);
    let wasActive = appState.current() === 'active';
    const unsubscribe = appState.subscribe((state) => {
      const isActive = state === 'active';
      if (isActive === wasActive) return;
      wasActive = isActive;
      if (isActive) {
        void fetchAppData();
        HeartbeatReference.execute?.();
      } else {
        HeartbeatReference.cancel?.();
      }
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [fetchAppData]);

  return children;
};
