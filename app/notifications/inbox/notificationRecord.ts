import {
  parseOptionalJSON,
  parseOptionalString,
  tryWithDefault,
} from '@/core/serialization/serializationHelpers';

import { parseSubjectID, STATUS_CHANGE } from './notificationTypes';

/** An entry of the in-app list as the server sends it. The texts hold JSON. */
type NotificationAnswer = {
  id: number;
  /** By language. */
  headings?: string | null;
  contents?: string | null;
  /** What the notification is about. */
  data?: string | null;
  created_at: string;
  notification_status: { read: unknown };
};

export type TextsByLocale = Record<string, string | undefined>;

/** This is the form in which a notification is stored and persisted. */
export type NotificationRecord = {
  id: number;
  localized_titles: TextsByLocale;
  localized_descriptions: TextsByLocale;
  image?: string;
  /** It is a number for a place, an event or a chat, and a string for a user. */
  item_id?: number | string;
  item_slug?: string;
  item_type?: string;
  created_at: string;
  was_read: boolean;
  /** It tells a professional about an item of their own. */
  from_draft_item: boolean;
  notification_type?: string;
  status?: string;
  extra_data: Record<string, unknown>;
};

const parseNotification = (answer: NotificationAnswer): NotificationRecord => {
  const data = (parseOptionalJSON(answer.data) ?? {}) as Record<string, unknown>;
  const { thumb_url, item_id, item_slug, item_type, notification_type, status, ...extra_data } = data;
  const type = parseOptionalString(notification_type);
  return {
    id: answer.id,
    localized_titles: (parseOptionalJSON(answer.headings) ?? {}) as TextsByLocale,
    localized_descriptions: (parseOptionalJSON(answer.contents) ?? {}) as TextsByLocale,
    image: parseOptionalString(thumb_url),
    item_id: parseSubjectID(type, item_id),
    item_slug: parseOptionalString(item_slug),
    item_type: parseOptionalString(item_type),
    created_at: answer.created_at,
    was_read: Boolean(answer.notification_status.read),
    from_draft_item: type === STATUS_CHANGE,
    notification_type: type,
    status: parseOptionalString(status),
    extra_data,
  };
};

/** Malformed entries are dropped, since the others are still worth showing. */
export const parseNotifications = ({ data }: { data: NotificationAnswer[] }): NotificationRecord[] =>
  data.flatMap((answer) => tryWithDefault(() => [parseNotification(answer)], []));
