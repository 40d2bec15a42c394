export type OAuthDialog = {
  /** Runs OAuth's implicit flow in a window of its own. Resolves to null when the user cancels. */
  requestToken(dialogURL: string, parameters: Record<string, string>): Promise<string | null>;
};

export declare const oauthDialog: OAuthDialog;
