/*
 * Gives callers a way to write through the offline queue without handling the dispatcher or the
 * action type themselves. The type is fixed per handler and decides which client replays a queued
 * write.
 */
import type { HeaderValues } from '../http/ApiHeaders';
import { OfflineActionsDispatcher, type WritingApi } from './OfflineActionsDispatcher';
import {
  ACTION_API_TYPE_USER,
  type ActionApiType,
  type OfflineApiRequest,
  type WriteMethod,
} from './OfflineApiAction';

/** Passes the writes of one API to the offline queue. Without a dispatcher it queues nothing. */
export class OfflineApiActionHandler {
  /**
   * The shared dispatcher is read once, so a handler created before it exists stays without one.
   */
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

  /** Resolves to undefined when the write was queued. */
  sendOrQueue(api: WritingApi, request: Omit<OfflineApiRequest, 'type'>) {
    // With no queue to fall back on, a failed send rejects here even in an outage.
    if (!this.dispatcher) return api[request.method](request.endpoint, request.body, request.headers);
    return this.dispatcher.sendOrQueue(api, { ...request, type: this.type });
  }

  async processPendingOfflineActionsAtLeastOnce(): Promise<boolean> {
    // True means that the actions were tried, and some may still be queued for a retry.
    return (await this.dispatcher?.waitUntilPendingActionsAreProcessedAtLeastOnce()) ?? false;
  }
}
