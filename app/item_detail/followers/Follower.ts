import { parseOptionalDate } from '@/core/serialization/serializationHelpers';

import type { CheckInRecord } from '../checkIn/checkInApi';

export type FollowerRecord = {
  id: string;
  full_name: string;
  email?: string;
  avatar?: string | null;
  created_at?: string | null;
  check_ins?: readonly CheckInRecord[] | null;
  username?: string | null;
};

/** A follower is a user who has the item among their favourites. */
export class Follower {
  constructor(
    readonly id: string,
    readonly fullName: string,
    readonly email: string | undefined,
    readonly avatar: string | null | undefined,
    readonly createdAt: Date | null,
    readonly checkIns: readonly CheckInRecord[],
    readonly username: string | null | undefined,
  ) {}

  static fromJSON({ id, full_name, email, avatar, created_at, check_ins, username }: FollowerRecord) {
    return new Follower(
      id,
      full_name,
      email,
      avatar,
      parseOptionalDate(created_at),
      check_ins ?? [],
      username,
    );
  }

  isCheckedInOn(venueID: number) {
    return this.checkIns.some(({ venue_id, active }) => venue_id === venueID && active);
  }
}
