/** This token authenticates the app itself, whoever is using it. */
export type AppToken = {
  access_token: string;
  /** The lifetime is in seconds, counted from `created_at`. */
  expires_in: number;
  /** The app sets this when the response arrives. */
  created_at: Date;
};
