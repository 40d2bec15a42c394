export type Links = {
  /** Only for addresses that were judged safe before. */
  openURL(url: string): Promise<void>;
  /** The link that started the app, or null. */
  getInitialURL(): Promise<string | null>;
  /** Links that arrive while the app runs. Returns the way to stop. */
  subscribe(listener: (url: string) => void): () => void;
  /** Browsers let no page open their settings: offer no button for it there. */
  canOpenSettings: boolean;
  /** The system's settings for this app. */
  openSettings(): Promise<void>;
};

export declare const links: Links;
