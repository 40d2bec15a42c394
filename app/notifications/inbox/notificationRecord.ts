import { parseOptionalJSON, tryWithDefault } from '@/core/serialization/serializationHelpers';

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

type TextsByLocale = Record<string, string | undefined>;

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

type NotificationData = Pick<
  NotificationRecord,
  'item_id' | 'item_slug' | 'item_type' | 'notification_type' | 'status'
> & { thumb_url?: string };

const parseNotification = (answer: NotificationAnswer): NotificationRecord => {
  const data = (parseOptionalJSON(answer.data) ?? {}) as NotificationData;
  const { thumb_url, item_id, item_slug, item_type, notification_type, status, ...extra_data } = data;
  return {
    id: answer.id,
    localized_titles: (parseOptionalJSON(answer.headings) ?? {}) as TextsByLocale,
    localized_descriptions: (parseOptionalJSON(answer.contents) ?? {}) as TextsByLocale,
    image: thumb_url,
    item_id,
    item_slug,
    item_type,
    created_at: answer.created_at,
    was_read: Boolean(answer.notification_status.read),
    from_draft_item: notification_type === 'status_change',
    notification_type,
    status,
    extra_data,
  };
};

/** Malformed entries are dropped, since the others are still worth showing. */
export const parseNotifications = ({ data }: { data: NotificationAnswer[] }): NotificationRecord[] =>
  data.flatMap((answer) => tryWithDefault(() => [parseNotification(answer)], []));
