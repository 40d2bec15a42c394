import type { HeaderValues } from '../http/ApiHeaders';
import { type KeptAction, OfflineActionsDispatcher } from './OfflineActionsDispatcher';
import { ACTION_API_TYPE_USER, type ActionApiType, type WriteMethod } from './OfflineApiAction';

/** Passes the writes of one API to the offline queue. Without a dispatcher it queues nothing. */
export class OfflineApiActionHandler {
  static default(type?: ActionApiType) {
    return new OfflineApiActionHandler(OfflineActionsDispatcher.sharedInstance, type);
  }

  constructor(
    private readonly dispatcher: OfflineActionsDispatcher | undefined,
    private readonly type: ActionApiType = ACTION_API_TYPE_USER,
  ) {}

  queueApiAction(method: WriteMethod, endpoint: string, body: object = {}, headers: HeaderValues = {}) {
    this.dispatcher?.queueAction({ api: { method, endpoint, body, headers, type: this.type } });
  }

  /** Use this for a write that is sent now and queued only if that fails. */
  async keepApiActionWhileSending(
    method: WriteMethod,
    endpoint: string,
    body: object = {},
    headers: HeaderValues = {},
  ): Promise<KeptAction | undefined> {
    return this.dispatcher?.keepWhileSending({ api: { method, endpoint, body, headers, type: this.type } });
  }

  async processPendingOfflineActionsAtLeastOnce(): Promise<boolean> {
    return (await this.dispatcher?.waitUntilPendingActionsAreProcessedAtLeastOnce()) ?? false;
  }
}
