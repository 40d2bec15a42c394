import { modelCache } from '@/core/store/modelCache';
import { UserProfile } from '@/core/user/UserProfile';

import { type ChatRecord, ChatStatus } from './chatRecords';
import { PrivateMessage } from './PrivateMessage';

const profileOf = modelCache(UserProfile.fromJSON);

/** A chat is between two users. The sender is the one who wrote first. */
export class Chat {
  static fromJSON = modelCache((record: ChatRecord) => new Chat(record));

  readonly id: number;
  readonly status: string | number;
  readonly senderUserId: string;
  readonly receiverUserId: string;
  /** A participant is null when their account is gone. */
  readonly sender: UserProfile | null;
  readonly receiver: UserProfile | null;
  readonly lastMessage: PrivateMessage | null;

  private constructor(record: ChatRecord) {
    this.id = record.id;
    this.status = record.status || ChatStatus.READONLY;
    this.senderUserId = record.sender_user_id;
    this.receiverUserId = record.receiver_user_id;
    this.sender = record.sender && profileOf(record.sender);
    this.receiver = record.receiver && profileOf(record.receiver);
    this.lastMessage = record.last_message && PrivateMessage.fromJSON(record.last_message);
  }

  getOtherUser(userId: string | null) {
    return userId === this.senderUserId ? this.receiver : this.sender;
  }

  isUnreadFor(userId: string | null) {
    return this.lastMessage?.isUnreaded(userId) ?? false;
  }

  get isUserDeleted() {
    return !this.sender !== !this.receiver;
  }

  get isReadOnly() {
    return this.status !== ChatStatus.OK || this.isUserDeleted;
  }

  /** This is null unless the signed-in user has blocked the other. */
  get blockingRequestId() {
    return Number(this.status) || null;
  }
}
