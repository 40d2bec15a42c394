import type { Map } from 'immutable';

import { trustySet } from '@/core/collections/collectionHelpers';
import type { AnyAction } from '@/core/store/actions';
import { followChoice } from '@/core/store/followChoice';
import { isPostNotFoundError, isReportableNotFound } from '@/core/store/missingRecords';

import { likeKey } from './entryKeys';
import type { EntryRecord } from './entryRecord';

/** A record that comes back unchanged keeps its identity, so a refresh re-renders only what has changed. */
export const storeEntries = <Entry extends EntryRecord>(entries: Map<string, Entry>, records: Entry[]) =>
  records.reduce((all, record) => trustySet(all, record.id, record), entries);

/** The response to an edit may not know of the user's like that is on its way, but it knows those of others. */
export const withOwnLike = <Entry extends EntryRecord>(entries: Map<string, Entry>, edited: Entry): Entry => {
  const { user_has_liked, own_like_counted = user_has_liked } = entries.get(edited.id) ?? edited;
  const othersLikes = edited.likes_quantity - Number(edited.user_has_liked);
  return {
    ...edited,
    likes_quantity: othersLikes + Number(own_like_counted),
    user_has_liked,
    own_like_counted,
  };
};

/** An entry that is not stored stays absent. */
export const changeEntry = <Entry extends EntryRecord>(
  entries: Map<string, Entry>,
  id: string,
  change: (entry: Entry) => Partial<Entry | EntryRecord>,
) => {
  const entry = entries.get(id);
  return entry ? entries.set(id, { ...entry, ...change(entry) }) : entries;
};

export const turnedOutGone = ({ phase, payload }: AnyAction) =>
  phase === 'failure' && isPostNotFoundError(payload);

export const wasDeleted = (action: AnyAction) => action.phase === 'success' || turnedOutGone(action);

/** A report whose target is already gone counts as received. */
export const wasReported = ({ phase, payload }: AnyAction) =>
  phase === 'success' || (phase === 'failure' && isReportableNotFound(payload));

/** The thumb follows the press at once, while the count waits for the server. */
export const handleLike = <Entry extends EntryRecord>(
  entries: Map<string, Entry>,
  id: string,
  action: AnyAction,
  isLike: boolean,
) => {
  if (turnedOutGone(action)) return entries.delete(id);
  return changeEntry(entries, id, ({ likes_quantity, user_has_liked, own_like_counted = user_has_liked }) => {
    const like = { shown: user_has_liked, stored: own_like_counted };
    const { shown, stored } = followChoice(like, action, isLike, likeKey(id));
    return {
      likes_quantity: Math.max(likes_quantity + Number(stored) - Number(own_like_counted), 0),
      user_has_liked: shown,
      own_like_counted: stored,
    };
  });
};
