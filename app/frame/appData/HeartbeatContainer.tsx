import { type ReactNode, useEffect } from 'react';

import { HeartbeatReference } from '@/core/realtime/HeartbeatReference';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { refreshHome } from '@/home/overview/homeKey';
import { appState } from '@/platform/appState';
import { useActionCreators } from '@/screen/useActionCreators';

import { createHeartbeat } from './heartbeat';

const AN_HOUR = 3_600_000;

/** Keeps the app's data fresh and sends the heartbeat while the main app is open. */
export const HeartbeatContainer = ({ children }: { children: ReactNode }) => {
  const userID = useSelector(getCurrentUserID);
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
  }, [userID, notifyWithHeartbeat]);

  // The user may change while the main app is open, and each one's data are their own.
  useEffect(() => void fetchAppData(), [userID, fetchAppData]);

  useEffect(() => {
    const timer = setInterval(fetchAppData, AN_HOUR);
    let wasActive = appState.current() === 'active';
    let leftAt = Date.now();
    const unsubscribe = appState.subscribe((state) => {
      const isActive = state === 'active';
      if (isActive === wasActive) return;
      wasActive = isActive;
      if (isActive) {
        void fetchAppData();
        if (Date.now() - leftAt >= AN_HOUR) refreshHome();
        HeartbeatReference.execute?.();
      } else {
        leftAt = Date.now();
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
