import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export type NetworkStatus = {
  isConnected: boolean;
  /** This is null while reachability is still unknown. */
  isInternetReachable: boolean | null;
};

/** Reachability is unknown for a moment after the launch, and that must not hold back the first requests. */
export const isKnownOffline = ({ isConnected, isInternetReachable }: NetworkStatus) =>
  !isConnected || isInternetReachable === false;

const toStatus = ({ isConnected, isInternetReachable }: NetInfoState): NetworkStatus => ({
  isConnected: isConnected === true,
  isInternetReachable,
});

export const networkStatus = {
  /** Never rejects: an unavailable status counts as offline. */
  async fetch(): Promise<NetworkStatus> {
    try {
      return toStatus(await NetInfo.fetch());
    } catch {
      return { isConnected: false, isInternetReachable: false };
    }
  },
  /** Reports the current status at once, then every change. Returns an unsubscribe function. */
  subscribe(listener: (status: NetworkStatus) => void): () => void {
    let last: NetworkStatus | undefined;
    return NetInfo.addEventListener((state) => {
      const status = toStatus(state);
      // NetInfo also reports changes to fields that we don't expose.
      if (
        status.isConnected === last?.isConnected &&
        status.isInternetReachable === last.isInternetReachable
      ) {
        return;
      }
      last = status;
      listener(status);
    });
  },
};

/** Calls the listener whenever the connection returns after it was lost. Returns an unsubscribe function. */
export const onReconnect = (listener: () => void) => {
  let wasOffline = false;
  return networkStatus.subscribe((status) => {
    const isOffline = isKnownOffline(status);
    if (wasOffline && !isOffline) listener();
    wasOffline = isOffline;
  });
};
