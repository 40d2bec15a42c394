/*
 * Wraps a message record for display: images and the date are converted once on creation, while
 * the sender and the statuses are read from the record when asked for.
 */
import { Image } from '@/core/media/Image';
import { parseOptionalDate } from '@/core/serialization/serializationHelpers';
import { modelCache } from '@/core/store/modelCache';

import { isPending, type MessageRecord } from './chatRecords';

export class PrivateMessage {
  static fromJSON = modelCache((record: MessageRecord) => new PrivateMessage(record));

  readonly id: number;
  readonly message: string;
  readonly files: readonly Image[];
  readonly createdAt: Date | null;

  private constructor(private readonly record: MessageRecord) {
    this.id = record.id;
    this.message = record.message;
    this.files = record.files.map(Image.fromJSON);
    this.createdAt = parseOptionalDate(record.created_at);
  }

  get senderUserId() {
    return this.record.sender_user_id;
  }

  get isPending() {
    return isPending(this.record);
  }

  isMyMessage(userId: string | null) {
    return this.senderUserId === userId;
  }

  /**
   * The status speaks of the receiver, so a message of the user's own doesn't count as unread for
   * them.
   */
  isUnreaded(userId: string | null) {
    return !this.isMyMessage(userId) && this.record.receiver_status === 'unreaded';
  }

  /**
   * JSON.stringify calls this, so a serialized message is its plain record again.
   */
  toJSON() {
    return this.record;
  }
}
