/*
 * Turns a stored record into the read-only model that the list and the opening of a notification
 * work with. The texts are settled in one language at construction, so a change of locale needs a
 * new instance.
 */
import { parseOptionalDate, parseOptionalString } from '@/core/serialization/serializationHelpers';
import { fallbackLanguage } from '@/localisation/i18n';

import type { NotificationRecord, TextsByLocale } from './notificationRecord';
import { isMatchRequestType, NEW_MESSAGE } from './notificationTypes';

/** Unlike the lookup for items, this one falls back text by text, and gives an empty text in the end. */
export const getLocalizedProperty = (texts: TextsByLocale, locale: string | null | undefined) =>
  parseOptionalString(texts[locale ?? fallbackLanguage]) ||
  parseOptionalString(texts[fallbackLanguage]) ||
  '';

export class Notification {
  readonly id: number;
  readonly title: string;
  readonly description: string;
  readonly image?: string;
  readonly itemID: NotificationRecord['item_id'];
  readonly itemType?: string;
  readonly itemSlug?: string;
  readonly createdAt: Date;
  readonly wasRead: boolean;
  readonly fromDraftItem: boolean;
  readonly status?: string;
  readonly notificationType: string;
  readonly extraData: Record<string, unknown>;

  private constructor(record: NotificationRecord, locale: string | null | undefined) {
    this.id = record.id;
    this.title = getLocalizedProperty(record.localized_titles, locale);
    this.description = getLocalizedProperty(record.localized_descriptions, locale);
    this.image = record.image;
    this.itemID = record.item_id;
    this.itemType = record.item_type;
    this.itemSlug = record.item_slug;
    // Without a usable date the notification gets the epoch. The date is therefore never missing,
    // and the sort by time puts such an entry behind the recent ones.
    this.createdAt = parseOptionalDate(record.created_at) ?? new Date(0);
    this.wasRead = record.was_read;
    this.fromDraftItem = record.from_draft_item;
    this.status = record.status;
    // A missing type becomes an empty text, which is neither a match request nor a chat message,
    // so both checks below answer false.
    this.notificationType = record.notification_type ?? '';
    this.extraData = record.extra_data;
  }

  /**
   * This doesn't use "this", so the selectors can hand it to their cache as a bare function.
   */
  static fromJSON(record: NotificationRecord, locale: string | null | undefined) {
    return new Notification(record, locale);
  }

  isMatchRequestType() {
    return isMatchRequestType(this.notificationType);
  }

  isNewMessagesOnChat() {
    return this.notificationType === NEW_MESSAGE;
  }
}
