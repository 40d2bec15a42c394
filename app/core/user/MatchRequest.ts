import { parseOptionalDate } from '../serialization/serializationHelpers';
import type { PublicUserRecord } from './PublicUserRecord';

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
    public status: MatchRequestStatus = 'pending',
    /** This was the status before one user blocked the other. */
    public previousBlockStatus: MatchRequestStatus | null | undefined,
    public chat: unknown,
    public receiverUser: PublicUserRecord | null,
    public requesterUser: PublicUserRecord | null,
    public createdAt: Date | null,
    public updatedAt: Date | null,
  ) {}

  static fromJSON(record: MatchRequestRecord | null | undefined) {
    if (!record) return null;
    return new MatchRequest(
      record.id,
      record.requester_user_id,
      record.receiver_user_id,
      record.status,
      record.previus_block_status,
      record.chat,
      record.receiverUser ?? null,
      record.requesterUser ?? null,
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

  getOtherUser(userId: string) {
    return this.isReceiver(userId) ? this.requesterUser : this.receiverUser;
  }

  /** Applies the fields that the record contains. The two timestamps are always overwritten, even when missing. */
  updateFromJSON(record: Partial<MatchRequestRecord> = {}) {
    this.status = record.status ?? this.status;
    this.previousBlockStatus = record.previus_block_status ?? this.previousBlockStatus;
    this.receiverUser = record.receiverUser ?? this.receiverUser;
    this.requesterUser = record.requesterUser ?? this.requesterUser;
    this.chat = record.chat ?? this.chat;
    this.createdAt = parseOptionalDate(record.created_at);
    this.updatedAt = parseOptionalDate(record.updated_at);
    return this;
  }
}
