/*
 * Turns a stored record into a read-only model, renaming the fields and keeping the dates as they
 * are.
 */
import type { EntryRecord } from './entryRecord';

/** This is what the models of a post and of a comment share. */
export abstract class FanWallEntry {
  readonly id: string;
  readonly body: string;
  readonly createdAt: Date | null;
  readonly updatedAt: Date | null;
  readonly likesQuantity: number;
  readonly userHasLiked: boolean;

  constructor(record: EntryRecord) {
    this.id = record.id;
    this.body = record.body;
    this.createdAt = record.created_at;
    this.updatedAt = record.updated_at;
    this.likesQuantity = record.likes_quantity;
    this.userHasLiked = record.user_has_liked;
  }

  /**
   * Times are compared because two Date objects are never equal by identity. An entry that lacks
   * either date counts as unedited.
   */
  get wasEdited() {
    const { createdAt, updatedAt } = this;
    return createdAt !== null && updatedAt !== null && createdAt.getTime() !== updatedAt.getTime();
  }
}
