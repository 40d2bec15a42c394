import { keyValueStore, type KeyValueStore } from '@/platform/keyValueStore';
import { lazily } from '@/platform/lazily';

import type { ApiClient } from '../http/ApiClient';
import { defaultLogger, type Logger } from '../logging/logger';
import { parseOptionalJSON } from '../serialization/serializationHelpers';
import { waitDelay } from '../time/waitDelay';
import {
  ACTION_API_TYPE_USER,
  isOfflineApiAction,
  type OfflineApiAction,
  type OfflineApiRequest,
  type WriteMethod,
} from './OfflineApiAction';

const STORAGE_KEY = 'offline-actions-queue';
const MAX_RETRIES = 3;
const WAIT_PER_RETRY = 200;
const API_NOT_AVAILABLE = new Error('API not available.');
const USER_HAS_CHANGED = new Error('Its user has signed out.');

type Api = Pick<ApiClient, WriteMethod>;

/** An entry stays in the queue while it is in flight, so storage always holds everything that may need a replay. */
type Entry = { action: OfflineApiAction; isBeingSent: boolean };

type Waiter = { resolver: (wereProcessed: boolean) => void; count: number };

/** The caller that sends the write must call exactly one of these afterwards. */
export type KeptAction = { queue(): void; forget(): void };

/** Persists writes while the device is offline, and replays them one at a time. */
export class OfflineActionsDispatcher {
  static sharedInstance?: OfflineActionsDispatcher;

  /**
   * There is one stored queue, so the process has one dispatcher, and a second call only replaces its clients.
   * `getCurrentUserID` returns null while nobody is signed in.
   */
  static initShareInstance(userApi: Api, clientsApi: Api, getCurrentUserID: () => string | null) {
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

  private entries: Entry[] = [];
  private waiters: Waiter[] = [];
  private saving = Promise.resolve();
  private _isEnabled = false;
  private _isProcessingQueue = false;

  constructor(
    private userApi: Api | undefined,
    private clientsApi: Api | undefined,
    private getCurrentUserID: () => string | null,
    private readonly store: Pick<KeyValueStore, 'getItem' | 'setItem'> = keyValueStore,
    private readonly logger: Pick<Logger, 'log'> = defaultLogger,
  ) {}

  get actionsQueue() {
    return this.entries.filter(({ isBeingSent }) => !isBeingSent).map(({ action }) => action);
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
    await this.load().catch(() => undefined);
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
    this.log(`clearWaitingForProcessingAfterDispatcherWasDisabled - resolve ${this.waiters.length} pending`);
    this.resolveWaiters(false);
  }

  queueAction({ api }: { api: OfflineApiRequest }) {
    this.queueEntry(this.addEntry(api, false));
  }

  /**
   * Persists a write before its caller sends it, so that the next launch replays it if the app is closed meanwhile.
   */
  async keepWhileSending({ api }: { api: OfflineApiRequest }): Promise<KeptAction> {
    const entry = this.addEntry(api, true);
    await this.saveQueueToStorage();
    return {
      queue: () => this.queueEntry(entry),
      forget: () => {
        this.removeEntry(entry);
        void this.saveQueueToStorage();
      },
    };
  }

  /**
   * Resolves to true once every action that is queued now has been tried, or to false when the dispatcher is
   * stopped.
   */
  waitUntilPendingActionsAreProcessedAtLeastOnce(): Promise<boolean> {
    const name = 'waitUntilPendingActionsAreProcessedAtLeastOnce';
    this.log(name);
    const count =
      this.entries.filter((entry) => this.canBeReplayed(entry)).length + (this._isProcessingQueue ? 1 : 0);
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

  private addEntry(api: OfflineApiRequest, isBeingSent: boolean) {
    const owner = api.type === ACTION_API_TYPE_USER ? { userID: this.getCurrentUserID() } : {};
    const entry: Entry = { action: { api, retries: 0, ...owner }, isBeingSent };
    this.entries.push(entry);
    return entry;
  }

  private removeEntry(settled: Entry) {
    this.entries = this.entries.filter((entry) => entry !== settled);
  }

  private queueEntry(entry: Entry) {
    this.log(`queueAction | action: ${JSON.stringify(entry.action)}`);
    entry.isBeingSent = false;
    void this.saveQueueToStorage().then(() => this._processActionsQueue());
  }

  /** A user's actions wait while nobody is signed in. They are sent or dropped depending on who signs in next. */
  private canBeReplayed({ action, isBeingSent }: Entry) {
    return !isBeingSent && !(action.userID && this.getCurrentUserID() === null);
  }

  private isSomebodyElses({ userID }: OfflineApiAction) {
    return userID !== undefined && userID !== this.getCurrentUserID();
  }

  private async _processActionsQueue() {
    if (this._isProcessingQueue || !this._isEnabled) return;
    this._isProcessingQueue = true;
    this.log('proccessActionQueue - start');
    for (let entry = this.nextEntry(); entry; entry = this.nextEntry()) {
      entry.isBeingSent = true;
      // A write must be persisted before it is sent.
      await this.saving;
      await this._processAction(entry);
      await this.saveQueueToStorage();
    }
    this._isProcessingQueue = false;
    this.log('proccessActionQueue - done');
    this.log(
      `clearWaitingForProcessingAfterQueueHasFinishedProcessing - resolve ${this.waiters.length} pending`,
    );
    this.resolveWaiters(true);
  }

  private nextEntry() {
    return this._isEnabled ? this.entries.find((entry) => this.canBeReplayed(entry)) : undefined;
  }

  private async _processAction(entry: Entry) {
    const { api: request, retries } = entry.action;
    this.log(`processAction - start | action: ${JSON.stringify(entry.action)}`);
    try {
      const api = request.type === ACTION_API_TYPE_USER ? this.userApi : this.clientsApi;
      if (!api) throw API_NOT_AVAILABLE;
      if (retries > 0) await waitDelay(WAIT_PER_RETRY * retries);
      // The user may have changed during the wait, so this check comes last.
      if (this.isSomebodyElses(entry.action)) throw USER_HAS_CHANGED;
      await api[request.method](request.endpoint, request.body, request.headers);
      this.log('processAction - success');
      this.removeEntry(entry);
    } catch (error) {
      this.log(`processAction - error | error: ${JSON.stringify(error)}`);
      this._queueActionAgainIfCanBeRetried(entry, error);
    }
    this.countReplayForWaiters();
  }

  private _queueActionAgainIfCanBeRetried(entry: Entry, error: unknown) {
    const { retries } = entry.action;
    if (error === USER_HAS_CHANGED && this.getCurrentUserID() === null) {
      // The action was not sent and waits for its user, so this doesn't count as a try.
      entry.isBeingSent = false;
      return;
    }
    if (error === API_NOT_AVAILABLE || error === USER_HAS_CHANGED || retries >= MAX_RETRIES) {
      this.log('processAction - action not retried');
      this.removeEntry(entry);
      return;
    }
    this.log('processAction - retried');
    entry.action = { ...entry.action, retries: retries + 1 };
    entry.isBeingSent = false;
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

  /** Stored actions are older than those queued before storage was read, so they go first. */
  private readonly load = lazily(async () => {
    const stored = parseOptionalJSON(await this.store.getItem(STORAGE_KEY));
    const actions = Array.isArray(stored) ? stored.filter(isOfflineApiAction) : [];
    this.entries.unshift(...actions.map((action) => ({ action, isBeingSent: false })));
  });

  /** Never rejects: after a failure, the next change saves the whole queue again. */
  private saveQueueToStorage(): Promise<void> {
    const save = async () => {
      // Saving before the stored queue is loaded would overwrite it.
      await this.load();
      this.log('saveQueueToStorage');
      await this.store.setItem(STORAGE_KEY, JSON.stringify(this.entries.map(({ action }) => action)));
    };
    this.saving = this.saving.then(save).catch((error: unknown) => {
      this.log(`saveQueueToStorage - error | error: ${error}`);
    });
    return this.saving;
  }

  private log(step: string) {
    this.logger.log(`OfflineActionsDispatcher::${step}`);
  }
}
