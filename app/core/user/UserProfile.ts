import { MatchRequest, type MatchRequestRecord } from './MatchRequest';
import type { PublicUserRecord } from './PublicUserRecord';

export type UserProfileRecord = PublicUserRecord & { pairvo_request?: MatchRequestRecord | null };

/** A user as others see them. */
export class UserProfile {
  constructor(
    readonly id: string,
    readonly firstName: string,
    readonly lastName: string,
    readonly email: string | null | undefined,
    readonly avatar: string | null | undefined,
    /** In years. */
    readonly age: number | null | undefined,
    readonly country: string | null | undefined,
    readonly city: string | null | undefined,
    /** Between this user and the one who is signed in. */
    public pairvoRequest: MatchRequest | null = null,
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

  updatePairvoRequest(pairvoRequest: MatchRequest | null) {
    this.pairvoRequest = pairvoRequest;
  }

  get fullName() {
    return `${this.firstName} ${this.lastName}`;
  }
}
