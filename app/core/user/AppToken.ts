/** What the app itself signs in with, whoever uses it. */
export type AppToken = {
  access_token: string;
  /** In seconds, counted from `created_at`. */
  expires_in: number;
  /** When the answer came. */
  created_at: Date;
};
