import { networkStatus, type NetworkStatus } from '@/platform/networkStatus';

/** Not while it is still unknown whether there is more behind the connection. */
export const hasInternet = ({ isConnected, isInternetReachable }: NetworkStatus) =>
  isConnected && isInternetReachable === true;

let snapshot: NetworkStatus | undefined;
let waiting: ((status: NetworkStatus) => void)[] = [];

/** Asks once, at the start. Later changes of the network are not followed here. */
export const initNetInfo = async () => {
  const status = await networkStatus.fetch();
  snapshot = status;
  const resolvers = waiting.reverse();
  waiting = [];
  resolvers.forEach((resolve) => resolve(status));
};

/** The network as it was at the start. Whoever asks too early waits for it. */
export const getNetInfoStatus = (): Promise<NetworkStatus> =>
  snapshot ? Promise.resolve(snapshot) : new Promise((resolve) => waiting.push(resolve));
