/*
 * Turns the server's record of a match request into a read-only model that can tell which side of
 * the request a user is on. `fromJSON` parses the two embedded users and the two dates, and the
 * constructor fills in an absent status. The membership methods compare ids alone, so they also
 * work when the embedded users are null.
 */
import { parseOptionalDate } from '../serialization/serializationHelpers';
import { parseOptionalPublicUser, type PublicUserRecord } from './PublicUserRecord';

export type MatchRequestStatus = 'pending' | 'matched' | 'rejected' | 'blocked';

export type MatchRequestRecord = {
  id: number;
  requester_user_id: string;
  receiver_user_id: string;
  status?: MatchRequestStatus;
  /** The misspelling is the server's. */
  previus_block_status?: MatchRequestStatus | null;
  /** The chat feature parses this. */
  chat?: unknown;
  receiverUser?: PublicUserRecord | null;
  requesterUser?: PublicUserRecord | null;
  created_at?: string | null;
  updated_at?: string | null;
};

/** A match request is one user's invitation to meet another. */
export class MatchRequest {
  constructor(
    readonly id: number,
    readonly requesterUserId: string,
    readonly receiverUserId: string,
    readonly status: MatchRequestStatus = 'pending',
    /** This was the status before one user blocked the other. */
    readonly previousBlockStatus: MatchRequestStatus | null | undefined,
    readonly chat: unknown,
    readonly receiverUser: PublicUserRecord | null,
    readonly requesterUser: PublicUserRecord | null,
    readonly createdAt: Date | null,
    readonly updatedAt: Date | null,
  ) {}

  /**
   * A missing record gives null, so `UserProfile.fromJSON` can pass its optional field straight
   * in.
   */
  static fromJSON(record: MatchRequestRecord | null | undefined) {
    if (!record) return null;
    return new MatchRequest(
      record.id,
      record.requester_user_id,
      record.receiver_user_id,
      record.status,
      record.previus_block_status,
      record.chat,
      parseOptionalPublicUser(record.receiverUser),
      parseOptionalPublicUser(record.requesterUser),
      parseOptionalDate(record.created_at),
      parseOptionalDate(record.updated_at),
    );
  }

  isRequester(userId: string) {
    return this.requesterUserId === userId;
  }

  isReceiver(userId: string) {
    return this.receiverUserId === userId;
  }

  isMember(userId: string) {
    return this.isRequester(userId) || this.isReceiver(userId);
  }

  /**
   * Everybody but the receiver gets the receiver, even a user who is no member, so `isMember` has
   * to be asked separately. The result is null when the record came without that user.
   */
  getOtherUser(userId: string) {
    return this.isReceiver(userId) ? this.requesterUser : this.receiverUser;
  }
}
