export type FacebookSdk = {
  /** Resolves to an access token, or to null when the user cancels. The build must have a Facebook app id. */
  logIn(permissions: string[]): Promise<string | null>;
};

/** This is null in a browser, which opens Facebook's own dialog instead. */
export declare const facebookSdk: FacebookSdk | null;
