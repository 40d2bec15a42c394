import { MatchRequest, type MatchRequestRecord } from './MatchRequest';
import type { PublicUserRecord } from './PublicUserRecord';

export type UserProfileRecord = PublicUserRecord & { pairvo_request?: MatchRequestRecord | null };

/** This models a user's public profile. */
export class UserProfile {
  constructor(
    readonly id: string,
    readonly firstName: string,
    readonly lastName: string,
    readonly email: string | null | undefined,
    readonly avatar: string | null | undefined,
    /** The age is in years. */
    readonly age: number | null | undefined,
    readonly country: string | null | undefined,
    readonly city: string | null | undefined,
    /** This is the match request between this user and the signed-in user. */
    readonly pairvoRequest: MatchRequest | null = null,
  ) {}

  static fromJSON(record: UserProfileRecord) {
    return new UserProfile(
      record.id,
      record.first_name,
      record.last_name,
      record.email,
      record.avatar,
      record.age,
      record.country,
      record.city,
      MatchRequest.fromJSON(record.pairvo_request),
    );
  }

  get fullName() {
    return `${this.firstName} ${this.lastName}`;
  }
}
