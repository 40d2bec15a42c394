import type { KeyValueStore } from '@/platform/keyValueStore';

import { storeWithTimeout } from '../cache/storeWithTimeout';
import { type ApiClient, withIdempotencyKey } from '../http/ApiClient';
import { ApiResponse, isOutage } from '../http/ApiResponse';
import { withResponseTimeout } from '../http/transportFailure';
import { defaultLogger, type Logger } from '../logging/logger';
import { createLogErrorInBugsnag } from '../reporting/createLogErrorInBugsnag';
import { waitDelay } from '../time/waitDelay';
import { canReachServer } from './canReachServer';
import { createLock } from './createLock';
import {
  ACTION_API_TYPE_USER,
  type OfflineApiAction,
  type OfflineApiRequest,
  type WriteMethod,
} from './OfflineApiAction';
import { type QueuedAction, StoredQueue } from './StoredQueue';

const MAX_RETRIES = 3;
const WAIT_PER_RETRY = 200;
const FIRST_OUTAGE_WAIT = 5000;
const LONGEST_OUTAGE_WAIT = 5 * 60_000;
const API_NOT_AVAILABLE = new Error('API not available.');
const USER_HAS_CHANGED = new Error('Its user has signed out.');

export type WritingApi = Pick<ApiClient, WriteMethod>;

type Waiter = { resolver: (wereProcessed: boolean) => void; count: number };

const logQueueError = createLogErrorInBugsnag('Offline Queue Error');

const send = (api: WritingApi, { method, endpoint, body, headers }: OfflineApiRequest) =>
  withResponseTimeout(api[method](endpoint, body, headers));

/** Sends writes one at a time and in order, and persists each until the server has responded to it. */
export class OfflineActionsDispatcher {
  static sharedInstance?: OfflineActionsDispatcher;

  /**
   * There is one stored queue, so the process has one dispatcher, and a second call only replaces its clients.
   * `getCurrentUserID` returns null while nobody is signed in.
   */
  static initShareInstance(
    userApi: WritingApi,
    clientsApi: WritingApi,
    getCurrentUserID: () => string | null,
  ) {
    const shared = (this.sharedInstance ??= new OfflineActionsDispatcher(
      userApi,
      clientsApi,
      getCurrentUserID,
    ));
    shared.userApi = userApi;
    shared.clientsApi = clientsApi;
    shared.getCurrentUserID = getCurrentUserID;
    return shared;
  }

  private readonly queue: StoredQueue;
  /** These actions are stored only in case the app is closed. Their callers are still waiting to send them. */
  private readonly awaitedIDs = new Set<string>();
  private readonly inTurn = createLock('offline-actions-sending');
  private waiters: Waiter[] = [];
  private outageWait = FIRST_OUTAGE_WAIT;
  private outageTimer?: ReturnType<typeof setTimeout>;
  private _isEnabled = false;
  private _isProcessingQueue = false;

  constructor(
    private userApi: WritingApi | undefined,
    private clientsApi: WritingApi | undefined,
    private getCurrentUserID: () => string | null,
    store: Pick<KeyValueStore, 'getItem' | 'setItem'> = storeWithTimeout,
    private readonly logger: Pick<Logger, 'log'> = defaultLogger,
    private readonly isServerThere = canReachServer,
  ) {
    this.queue = new StoredQueue(store);
  }

  get actionsQueue() {
    return this.queue.actions.filter(({ id }) => !this.awaitedIDs.has(id));
  }

  get isEnabled() {
    return this._isEnabled;
  }

  get isProcessingQueue() {
    return this._isProcessingQueue;
  }

  /** Resolves to the number of queued actions. An unreadable queue counts as empty. */
  async initQueueFromStorage(): Promise<number> {
    this.log('initQueueFromStorage - loading');
    await this.syncWithStorage();
    const { length } = this.actionsQueue;
    this.log(`initQueueFromStorage - done | loaded actions: ${length}`);
    return length;
  }

  start() {
    this.log('start');
    this._isEnabled = true;
    void this._processActionsQueue();
  }

  stop() {
    this.log('stop');
    this._isEnabled = false;
    clearTimeout(this.outageTimer);
    this.log(`clearWaitingForProcessingAfterDispatcherWasDisabled - resolve ${this.waiters.length} pending`);
    this.resolveWaiters(false);
  }

  queueAction({ api }: { api: OfflineApiRequest }) {
    this.replayLater(this.addAction(api));
  }

  /**
   * Sends a write, or queues it when the server gives no response or older writes are queued. Resolves to undefined when it
   * was queued. It is persisted first, so that the next launch replays it if the app is closed meanwhile.
   */
  async sendOrQueue(api: WritingApi, request: OfflineApiRequest): Promise<ApiResponse | undefined> {
    const action = this.addAction(request);
    this.awaitedIDs.add(action.id);
    await this.syncWithStorage();
    try {
      const response = this.mustWait(action)
        ? undefined
        : await this.inTurn(() => this.sendAwaited(api, action));
      if (!response) this.replayLater(action);
      return response;
    } finally {
      this.awaitedIDs.delete(action.id);
    }
  }

  /**
   * Resolves to true once every action that is queued now has been tried, or to false when the dispatcher is
   * stopped.
   */
  waitUntilPendingActionsAreProcessedAtLeastOnce(): Promise<boolean> {
    const name = 'waitUntilPendingActionsAreProcessedAtLeastOnce';
    this.log(name);
    const count = this.replayableActions.length;
    if (count === 0) {
      this.log(`${name} - no pending actions`);
      return Promise.resolve(true);
    }
    if (!this._isEnabled) {
      this.log(`${name} - dispatcher disabled`);
      return Promise.resolve(false);
    }
    this.log(`${name} - queue waiting (count: ${count})`);
    return new Promise((resolver) => {
      this.waiters.push({ resolver, count });
      // A returning user's actions become replayable, but signing in doesn't start a pass by itself.
      void this._processActionsQueue();
    });
  }

  private addAction(api: OfflineApiRequest) {
    const owner = api.type === ACTION_API_TYPE_USER ? { userID: this.getCurrentUserID() } : {};
    const headers = withIdempotencyKey(api.headers);
    return this.queue.add({ api: { ...api, headers }, retries: 0, ...owner });
  }

  private async sendAwaited(api: WritingApi, action: QueuedAction) {
    await this.syncWithStorage();
    if (this.mustWait(action)) return undefined;
    try {
      const response = await send(api, action.api);
      this.queue.remove(action);
      return response;
    } catch (failure) {
      if (!isOutage(failure)) {
        this.queue.remove(action);
        throw failure;
      }
      return undefined;
    } finally {
      this.awaitedIDs.delete(action.id);
      await this.syncWithStorage();
    }
  }

  /** A write must not overtake a queued one. It is missing from the queue when another tab has sent it. */
  private mustWait(action: QueuedAction) {
    const position = this.queue.actions.findIndex(({ id }) => id === action.id);
    if (position === -1 || this.isSomebodyElses(action)) return true;
    return this.queue.actions.slice(0, position).some((older) => this.canBeReplayed(older));
  }

  private replayLater(action: QueuedAction) {
    this.log(`queueAction | action: ${JSON.stringify(action)}`);
    void this.syncWithStorage().then(() => this._processActionsQueue());
  }

  private get replayableActions() {
    return this.queue.actions.filter((action) => this.canBeReplayed(action));
  }

  private canBeReplayed(action: QueuedAction) {
    return !this.awaitedIDs.has(action.id) && !this.waitsForItsUser(action);
  }

  /** A user's actions wait while nobody is signed in. They are sent or dropped depending on who signs in next. */
  private waitsForItsUser({ userID }: OfflineApiAction) {
    return Boolean(userID) && this.getCurrentUserID() === null;
  }

  private isSomebodyElses({ userID }: OfflineApiAction) {
    return userID !== undefined && userID !== this.getCurrentUserID();
  }

  private async _processActionsQueue() {
    if (this._isProcessingQueue || !this._isEnabled) return;
    this._isProcessingQueue = true;
    clearTimeout(this.outageTimer);
    this.log('proccessActionQueue - start');
    let isServerAway = false;
    while (this._isEnabled && !isServerAway && this.replayableActions.length > 0) {
      isServerAway = (await this.inTurn(() => this.replayOldest())) === 'outage';
    }
    this._isProcessingQueue = false;
    this.log('proccessActionQueue - done');
    this.log(
      `clearWaitingForProcessingAfterQueueHasFinishedProcessing - resolve ${this.waiters.length} pending`,
    );
    this.resolveWaiters(true);
    if (!isServerAway) this.outageWait = FIRST_OUTAGE_WAIT;
    else if (this._isEnabled) this.repeatPassLater();
  }

  private repeatPassLater() {
    this.outageTimer = setTimeout(() => void this._processActionsQueue(), this.outageWait);
    this.outageWait = Math.min(2 * this.outageWait, LONGEST_OUTAGE_WAIT);
  }

  private async replayOldest() {
    // Another tab may have sent some actions while this one waited for its turn.
    await this.syncWithStorage();
    const [action] = this.replayableActions;
    if (!action || !this._isEnabled) return undefined;
    const outcome = await this._processAction(action);
    await this.syncWithStorage();
    this.countReplayForWaiters();
    return outcome;
  }

  private async _processAction(action: QueuedAction): Promise<'outage' | undefined> {
    const { api: request, retries } = action;
    this.log(`processAction - start | action: ${JSON.stringify(action)}`);
    try {
      const api = request.type === ACTION_API_TYPE_USER ? this.userApi : this.clientsApi;
      if (!api) throw API_NOT_AVAILABLE;
      if (retries > 0) await waitDelay(WAIT_PER_RETRY * retries);
      // The user may have changed during the wait, so this check comes last.
      if (this.isSomebodyElses(action)) throw USER_HAS_CHANGED;
      await send(api, request);
      this.log('processAction - success');
      this.queue.remove(action);
    } catch (error) {
      this.log(`processAction - error | error: ${JSON.stringify(error)}`);
      const hasNoResponse = isOutage(error);
      // Neither an outage nor an ended session says anything about the write, so they don't count as a try.
      if (hasNoResponse && !(await this.isServerThere())) return 'outage';
      if (this.waitsForItsUser(action)) return undefined;
      const isRetried = this._queueActionAgainIfCanBeRetried(action, error);
      // Only a part of the server may be away, so the next try waits as long as after an outage.
      if (hasNoResponse && isRetried) return 'outage';
    }
    return undefined;
  }

  private _queueActionAgainIfCanBeRetried(action: QueuedAction, error: unknown): boolean {
    if (error !== API_NOT_AVAILABLE && error !== USER_HAS_CHANGED && action.retries < MAX_RETRIES) {
      this.log('processAction - retried');
      this.queue.replace({ ...action, retries: action.retries + 1 });
      return true;
    }
    this.log('processAction - action not retried');
    this.queue.remove(action);
    const status = error instanceof ApiResponse ? error.status : undefined;
    logQueueError(error, 'A queued write was dropped', { method: action.api.method, status });
    return false;
  }

  private countReplayForWaiters() {
    const name = 'updateWaitingForProcessingAfterActionHasBeingProcessed';
    this.waiters.forEach((waiter) => waiter.count--);
    this.log(`${name} - pending: ${JSON.stringify(this.waiters)}`);
    const finished = this.waiters.filter(({ count }) => count === 0);
    this.waiters = this.waiters.filter(({ count }) => count > 0);
    finished.forEach(({ resolver }) => {
      this.log(`${name} - action finished waiting`);
      resolver(true);
    });
  }

  private resolveWaiters(wereProcessed: boolean) {
    const { waiters } = this;
    this.waiters = [];
    waiters.forEach(({ resolver }) => resolver(wereProcessed));
  }

  /** Never rejects: without storage the queue goes on in memory. */
  private syncWithStorage(): Promise<void> {
    this.log('saveQueueToStorage');
    return this.queue
      .sync()
      .catch((error: unknown) => this.log(`saveQueueToStorage - error | error: ${error}`));
  }

  private log(step: string) {
    this.logger.log(`OfflineActionsDispatcher::${step}`);
  }
}
