export type HardwareBack = {
  /** Handlers run from newest to oldest, until one returns true. Returns an unsubscribe function. */
  subscribe(handler: () => boolean): () => void;
};

export declare const hardwareBack: HardwareBack;
