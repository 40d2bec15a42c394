export type Links = {
  /** The URL must have been checked already: use `openSafeURL`. */
  openURL(url: string): Promise<void>;
  /** Resolves to the link that launched the app, or to null. */
  getInitialURL(): Promise<string | null>;
  /** Reports links that arrive while the app is running. Returns an unsubscribe function. */
  subscribe(listener: (url: string) => void): () => void;
  /** A web page can't open the browser's settings, so screens must not offer a button for that there. */
  canOpenSettings: boolean;
  /** Opens the system settings for this app. */
  openSettings(): Promise<void>;
};

export declare const links: Links;
