import { type ItemRecord, parseEvent, parsePlace, type ServerItem } from '@/catalogue/items/itemRecord';
import { kindOfTypeTag } from '@/core/itemKinds';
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

const venueParsers = { place: parsePlace, event: parseEvent };

const parseVenue = ({ venue, venue_type }: ServerCheckIn) => {
  const kind = kindOfTypeTag(venue_type);
  return venue && kind ? venueParsers[kind](venue, true) : undefined;
};

export const parseCheckIns = (checkIns: ServerCheckIn[]): CheckInWithVenue[] =>
  checkIns.map((checkIn) => ({
    id: checkIn.id,
    venue_id: checkIn.venue_id,
    venue_type: checkIn.venue_type,
    venue: parseVenue(checkIn),
    active: checkIn.active,
    created_at: parseOptionalDate(checkIn.created_at),
    updated_at: parseOptionalDate(checkIn.updated_at),
  }));
