export type Device = {
  /** Returns the version of the installed app, such as "1.9.3". */
  getVersion(): string;
  /** The id is stable for this installation. */
  getUniqueId(): Promise<string>;
  /** The name is "iOS", "Android" or "Browser". */
  systemName: string;
  isEmulator(): Promise<boolean>;
};

export declare const device: Device;
