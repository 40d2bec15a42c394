/*
 * Turns check-ins as the server sends them into records with parsed dates and a parsed venue. The
 * venue travels with the record only as far as the stores, since the check-in kept there has none.
 */
import { type ItemRecord, parseVenue, type ServerItem } from '@/catalogue/items/itemRecord';
import { parseOptionalDate } from '@/core/serialization/serializationHelpers';

type ServerCheckIn = {
  id: number;
  venue_id: number;
  venue_type: string;
  venue?: ServerItem | null;
  active: boolean;
  created_at?: string | null;
  updated_at?: string | null;
};

export type UserCheckIn = Pick<ServerCheckIn, 'id' | 'venue_id' | 'venue_type' | 'active'> & {
  created_at: Date | null;
  updated_at: Date | null;
};

/** The item store takes the venue from the page, and is the only one to keep it. */
export type CheckInWithVenue = UserCheckIn & { venue?: ItemRecord };

/**
 * Fields are copied by name, so a new server field reaches the records only once it is listed here
 * too.
 */
export const parseCheckIns = (checkIns: ServerCheckIn[]): CheckInWithVenue[] =>
  checkIns.map((checkIn) => ({
    id: checkIn.id,
    venue_id: checkIn.venue_id,
    venue_type: checkIn.venue_type,
    venue: parseVenue(checkIn.venue, checkIn.venue_type),
    active: checkIn.active,
    created_at: parseOptionalDate(checkIn.created_at),
    updated_at: parseOptionalDate(checkIn.updated_at),
  }));
