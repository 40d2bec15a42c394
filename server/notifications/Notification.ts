export type NotificationTexts = { fr: string; en?: string };

export type Notification = {
  id: number;
  /** This is a user id, or `SIGNED_OUT` for all guests. */
  receiver: string;
  headings: NotificationTexts;
  contents: NotificationTexts;
  data: { notification_type: string; item_id: string | number; imagePath?: string; [more: string]: unknown };
  created_at: string;
  /** Both lists hold user ids or, for guests, device ids. */
  read_by: string[];
  removed_by: string[];
};

export const SIGNED_OUT = 'signed-out';
