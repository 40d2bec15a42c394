import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export type NetworkStatus = {
  isConnected: boolean;
  /** Null while nobody knows yet. */
  isInternetReachable: boolean | null;
};

const toStatus = ({ isConnected, isInternetReachable }: NetInfoState): NetworkStatus => ({
  isConnected: isConnected === true,
  isInternetReachable,
});

export const networkStatus = {
  /** Never fails: a device that can't tell counts as not connected. */
  async fetch(): Promise<NetworkStatus> {
    try {
      return toStatus(await NetInfo.fetch());
    } catch {
      return { isConnected: false, isInternetReachable: false };
    }
  },
  /** Tells the present status at once, then every change. Returns the way to stop. */
  subscribe(listener: (status: NetworkStatus) => void): () => void {
    let last: NetworkStatus | undefined;
    return NetInfo.addEventListener((state) => {
      const status = toStatus(state);
      // It also tells changes of what we leave out.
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
