/** The token is stored exactly as the server sends it, including fields that we don't read. */
export type AuthenticationToken = {
  access_token: string;
  refresh_token: string;
  [field: string]: unknown;
};
