import type { Map } from 'immutable';

import { deepUpdate } from '@/core/collections/collectionHelpers';

/** Games, bets, rankings and prizes depend on the venue, so a tournament's id alone identifies none of them. */
export type VenueTournamentKey = { venueID: number; tournamentID: number };

/** Holds one value per venue and tournament. */
export type ByVenueTournament<Value> = Map<number, Map<number, Value>>;

export const valueFor = <Value>(
  values: ByVenueTournament<Value>,
  { venueID, tournamentID }: VenueTournamentKey,
) => values.get(venueID)?.get(tournamentID);

export const withValue = <Value>(
  values: ByVenueTournament<Value>,
  { venueID, tournamentID }: VenueTournamentKey,
  value: Value,
) => deepUpdate(values, [venueID, tournamentID], () => value);
