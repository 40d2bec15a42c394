import { Map } from 'immutable';

import { PronosticsActionTypes } from '@/core/actionTypes/PronosticsActionTypes';
import { deepUpdate } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';

/** Games, bets, rankings and prizes depend on the venue, so a tournament's id alone identifies none of them. */
export type VenueTournamentKey = { venueID: number; tournamentID: number };

/** Creates the reducer of a map that successful requests write to, and that is emptied when the user signs out. */
export const responsesReducer =
  <Key, Value>(handlers: Record<string, (state: Map<Key, Value>, action: Action) => Map<Key, Value>>) =>
  (state: Map<Key, Value> = Map(), action: Action): Map<Key, Value> => {
    if (action.type === PronosticsActionTypes.SET_CURRENT_USER && !action.payload) return state.clear();
    return (action.phase === 'success' && handlers[action.type]?.(state, action)) || state;
  };

/**
 * Creates the reducer of one value per venue and tournament, both of which the action's meta names. An updater that
 * returns undefined changes nothing.
 */
export const venueTournamentSlice = <Value>(
  updaters: Record<string, (action: Action, stored: Value | undefined) => Value | undefined>,
) =>
  responsesReducer<number, Map<number, Value>>(
    Object.fromEntries(
      Object.entries(updaters).map(([type, update]) => [
        type,
        (state, action) => {
          const key: VenueTournamentKey = action.meta;
          const value = update(action, valueFor(state, key));
          return value === undefined
            ? state
            : deepUpdate(state, [key.venueID, key.tournamentID], () => value);
        },
      ]),
    ),
  );

export const valueFor = <Value>(
  slice: Map<number, Map<number, Value>>,
  { venueID, tournamentID }: VenueTournamentKey,
) => slice.get(venueID)?.get(tournamentID);
