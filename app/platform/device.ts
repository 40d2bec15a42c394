export type Device = {
  /** The version of the installed app, as "1.9.3". */
  getVersion(): string;
  /** The same text for this installation each time. */
  getUniqueId(): Promise<string>;
  /** "iOS", "Android" or "Browser". */
  systemName: string;
  isEmulator(): Promise<boolean>;
};

export declare const device: Device;
