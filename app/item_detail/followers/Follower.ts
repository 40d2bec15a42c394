/*
 * Turns raw follower JSON into typed records, and those records into model objects. parseFollower
 * shapes what the server sends, the plain records are what the store keeps, and fromJSON builds a
 * Follower from such a record when a list is read.
 */
import { numberFrom } from '@/core/numbers/mathUtils';
import { listOf, recordParser } from '@/core/serialization/recordParser';
import { parseOptionalDate, parseOptionalString, parseText } from '@/core/serialization/serializationHelpers';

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

export const parseFollower: (record: unknown) => FollowerRecord = recordParser({
  id: parseText,
  full_name: parseText,
  email: parseOptionalString,
  avatar: parseOptionalString,
  created_at: parseOptionalString,
  check_ins: listOf(recordParser({ venue_id: numberFrom, active: Boolean })),
  username: parseOptionalString,
});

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

  /**
   * A missing or null check_ins becomes an empty array, so isCheckedInOn and the sort by number of
   * check-ins need no null test.
   */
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

  /**
   * An entry counts only while it is active: { venue_id: 7, active: false } gives false for venue
   * 7.
   */
  isCheckedInOn(venueID: number) {
    return this.checkIns.some(({ venue_id, active }) => venue_id === venueID && active);
  }
}
