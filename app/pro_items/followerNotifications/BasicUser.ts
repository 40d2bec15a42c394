import { modelCache } from '@/core/store/modelCache';

import type { ReceiverRecord } from './followerNotificationsApi';

/** This is all that a professional learns about a user who received their notification. */
export class BasicUser {
  static fromJSON = modelCache((record: ReceiverRecord) => new BasicUser(record));

  readonly id: string;
  readonly fullName: string;
  readonly email?: string;
  readonly avatar?: string | null;

  private constructor(record: ReceiverRecord) {
    this.id = record.id;
    this.fullName = record.full_name;
    this.email = record.email;
    this.avatar = record.avatar;
  }
}
