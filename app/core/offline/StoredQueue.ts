import type { KeyValueStore } from '@/platform/keyValueStore';

import { parseOptionalJSON } from '../serialization/serializationHelpers';
import { createLock } from './createLock';
import { isOfflineApiAction, type OfflineApiAction } from './OfflineApiAction';

const STORAGE_KEY = 'offline-actions-queue';

export type QueuedAction = OfflineApiAction & { id: string };

type Change = (actions: QueuedAction[]) => QueuedAction[];

const applyChanges = (actions: QueuedAction[], changes: Change[]) =>
  changes.reduce((changed, change) => change(changed), actions);

/**
 * Holds the queued writes, oldest first. Browser tabs share the stored list, so a tab never saves its own copy: it
 * applies its changes to what is stored at that moment.
 */
export class StoredQueue {
  actions: QueuedAction[] = [];
  private readonly unsaved: Change[] = [];
  private readonly withStorage = createLock(STORAGE_KEY);

  constructor(private readonly store: Pick<KeyValueStore, 'getItem' | 'setItem'>) {}

  add(action: OfflineApiAction): QueuedAction {
    const queued = { ...action, id: Math.random().toString(36).slice(2) };
    this.change((actions) => [...actions, queued]);
    return queued;
  }

  replace(next: QueuedAction) {
    this.change((actions) => actions.map((action) => (action.id === next.id ? next : action)));
  }

  remove({ id }: QueuedAction) {
    this.change((actions) => actions.filter((action) => action.id !== id));
  }

  /** Saves this tab's changes and loads the other tabs'. After a failure, the next call saves what is missing. */
  sync(): Promise<void> {
    return this.withStorage(async () => {
      const stored = await this.read();
      const { length } = this.unsaved;
      this.actions = applyChanges(stored, this.unsaved);
      if (length === 0) return;
      await this.store.setItem(STORAGE_KEY, JSON.stringify(this.actions));
      this.unsaved.splice(0, length);
    });
  }

  private change(change: Change) {
    this.unsaved.push(change);
    this.actions = change(this.actions);
  }

  private async read(): Promise<QueuedAction[]> {
    const stored = parseOptionalJSON(await this.store.getItem(STORAGE_KEY));
    const actions = Array.isArray(stored) ? stored.filter(isOfflineApiAction) : [];
    // Older app versions stored no ids.
    return actions.map((action, index) => ({ id: String(index), ...action }));
  }
}
