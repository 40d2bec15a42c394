/*
 * Turns network status into `start` and `stop` calls on the dispatcher. The status comes either
 * from a subscription or from a repeated fetch, and both ways end in one method that remembers the
 * last result and passes it on. Nothing is watched until `start()` is called, including on the
 * shared instance.
 */
import { device } from '@/platform/device';
import { networkStatus, type NetworkStatus } from '@/platform/networkStatus';

import { hasInternet } from '../app/netInfo';
import { isIOS } from '../edition/layoutConstants';
import { defaultLogger, type Logger } from '../logging/logger';
import type { OfflineActionsDispatcher } from './OfflineActionsDispatcher';

/** Runs the offline queue while the internet is reachable. */
export class OfflineActionsDispatcherConnectionObserver {
  static sharedInstance?: OfflineActionsDispatcherConnectionObserver;

  static async initSharedInstance(dispatcher: OfflineActionsDispatcher) {
    const observer = await this.forDispatcher(dispatcher);
    this.sharedInstance?.stop();
    this.sharedInstance = observer;
    return observer;
  }

  /** The iOS simulator misses network change events, so the status is polled there. */
  static async forDispatcher(dispatcher: OfflineActionsDispatcher) {
    const usePooling = isIOS && (await this.getDeviceIsEmulator());
    return new OfflineActionsDispatcherConnectionObserver(dispatcher, networkStatus, usePooling);
  }

  static getDeviceIsEmulator(): Promise<boolean> {
    // A failed check counts as a real device, so the observer then subscribes instead of polling.
    return device.isEmulator().catch(() => false);
  }

  private endWatching?: () => void;
  /**
   * This is undefined until the first result, so that even a first result of false differs from it
   * and stops the dispatcher.
   */
  private wasReachable?: boolean;

  constructor(
    private readonly dispatcher: Pick<OfflineActionsDispatcher, 'start' | 'stop'>,
    private readonly network: typeof networkStatus,
    private readonly usePooling = false,
    private readonly poolingInterval = 1000,
    private readonly logger: Pick<Logger, 'log'> = defaultLogger,
  ) {}

  /** Resolves to true when the internet is reachable now. */
  start(): Promise<boolean> {
    this.log('start - start...');
    // Ending the earlier watch first keeps a repeated `start()` from leaving a second timer or
    // subscription behind.
    this.endWatching?.();
    this.endWatching = this.usePooling
      ? this.poll()
      : this.network.subscribe(this._internetConnectionStatusChange);
    return this._updateConnectionStatus();
  }

  stop() {
    this.log('start - stop...');
    this.endWatching?.();
    this.endWatching = undefined;
  }

  private poll() {
    const timer = setInterval(() => void this._updateConnectionStatus(), this.poolingInterval);
    return () => clearInterval(timer);
  }

  private async _updateConnectionStatus() {
    const isConnected = hasInternet(await this.network.fetch());
    // Polling passes on changes only: the results false, false, true give one `stop` and one
    // `start`. Without this check, each tick online would start another pass and cut short the
    // dispatcher's wait after an outage.
    if (isConnected !== this.wasReachable) {
      this.log(`updateConnectionStatus | isConnected: ${isConnected}`);
      this.follow(isConnected);
    }
    return isConnected;
  }

  /**
   * This is an arrow function because it is handed to `subscribe` on its own and still needs
   * `this`.
   */
  private _internetConnectionStatusChange = (status: NetworkStatus) => {
    const isConnected = hasInternet(status);
    this.log(`internetConnectionStatusChange | isConnected: ${isConnected}`);
    this.follow(isConnected);
  };

  private follow(isConnected: boolean) {
    this.wasReachable = isConnected;
    if (isConnected) this.dispatcher.start();
    else this.dispatcher.stop();
  }

  private log(step: string) {
    this.logger.log(`OfflineActionsDispatcherConnectionObserver::${step}`);
  }
}
