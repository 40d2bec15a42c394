export type HardwareBack = {
  /**
   * The latest subscriber is asked first; one that returns true has dealt with it and ends the round.
   * Returns the way to stop.
   */
  subscribe(handler: () => boolean): () => void;
};

export declare const hardwareBack: HardwareBack;
