/** A signed-in user's token as the server sends it. It is kept whole. */
export type AuthenticationToken = {
  access_token: string;
  refresh_token: string;
  [field: string]: unknown;
};
