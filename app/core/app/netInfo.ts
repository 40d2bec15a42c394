import { networkStatus, type NetworkStatus } from '@/platform/networkStatus';

import { transportFailure } from '../http/transportFailure';

/** Unknown reachability counts as offline. */
export const hasInternet = ({ isConnected, isInternetReachable }: NetworkStatus) =>
  isConnected && isInternetReachable === true;

/** Rejects at once without a network, which the API client would only report after seconds of retries. */
export const requireNetwork = async () => {
  if (!(await networkStatus.fetch()).isConnected) throw transportFailure(undefined);
};

let snapshot: NetworkStatus | undefined;
let waiting: ((status: NetworkStatus) => void)[] = [];

/** Takes one snapshot at launch. Later network changes don't update it. */
export const initNetInfo = async () => {
  const status = await networkStatus.fetch();
  snapshot = status;
  const resolvers = waiting.reverse();
  waiting = [];
  resolvers.forEach((resolve) => resolve(status));
};

/** Resolves to the network status at launch. A call before `initNetInfo` waits for it. */
export const getNetInfoStatus = (): Promise<NetworkStatus> =>
  snapshot ? Promise.resolve(snapshot) : new Promise((resolve) => waiting.push(resolve));
