export type NotificationTexts = { fr: string; en?: string };

export type Notification = {
  id: number;
  /** A person, or everybody who has not signed in. */
  receiver: string;
  headings: NotificationTexts;
  contents: NotificationTexts;
  data: { notification_type: string; item_id: string | number; imagePath?: string; [more: string]: unknown };
  created_at: string;
  /** The persons or devices that have read it, and those that have removed it. */
  read_by: string[];
  removed_by: string[];
};

export const SIGNED_OUT = 'signed-out';
