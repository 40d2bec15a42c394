export type Screens = {
  /** How many screens Back can close before it leaves the app. */
  depth: number;
  /** What the address bar shows. Without it the URL is left alone. */
  path?: string;
  goBack: () => void;
};

/** Android's back button, and in a browser its Back and the Escape key. Components use `useHardwareBack`. */
export type HardwareBack = {
  /**
   * The latest subscriber is asked first, and the navigator last. A handler returns true if it has handled the press.
   * Subscribe only while there is something to close: each subscriber takes an entry in a browser's history.
   * Returns the function that unsubscribes.
   */
  subscribe(handler: () => boolean): () => void;
  /** Tells a browser which screens are open. On Android the navigator listens to the button itself. */
  setScreens(screens: Screens): void;
  /** Reports the URL that a browser's Forward leads to. Returns the function that unsubscribes. */
  subscribeToForward(listener: (url: string) => void): () => void;
};

export declare const hardwareBack: HardwareBack;
