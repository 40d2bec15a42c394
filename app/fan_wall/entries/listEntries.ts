import type { Map } from 'immutable';

/** Returns the models of a list's ids, in order. A list may still hold the ids of entries that were dropped. */
export const listEntries = <Entry, Model>(
  ids: Iterable<number | string> | undefined,
  records: Map<number | string, Entry>,
  modelOf: (record: Entry) => Model,
) =>
  Array.from(ids ?? [], (id) => records.get(id))
    .filter((record) => record !== undefined)
    .map((record) => modelOf(record));
