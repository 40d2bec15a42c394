/** A picked image is always a local JPEG. */
export type PickedImage = {
  /** The id is stable for a library photo, where the system provides one. */
  id: string;
  fileName: string;
  /** The URI can be rendered directly, and uploaded with `appendFile`. */
  uri: string;
  width: number;
  height: number;
  type: 'image/jpeg';
  /** The size is in bytes. */
  size: number;
};

/** A photo that the user has picked, but whose JPEG doesn't exist yet. Making it takes seconds on a slow phone. */
export type PendingImage = {
  /** The JPEG has the same id. */
  id: string;
  /** Rejects when the file can't be read. */
  toJPEG: () => Promise<PickedImage>;
};

export type PickOptions = {
  /** The image is scaled down to at most this many pixels per side, and never scaled up. */
  maxSize: number;
  /** The image is cropped to a square. On phones the user chooses the crop. */
  isSquare?: boolean;
};

/** Both resolve to an empty list when the user cancels, and reject on a denied permission or an error. */
export type MediaPicker = {
  /** A browser, and an old Android, let the user choose more than `maxFiles`. */
  openLibrary(options: PickOptions & { maxFiles: number }): Promise<PendingImage[]>;
  openCamera(options: PickOptions): Promise<PendingImage[]>;
};

export declare const mediaPicker: MediaPicker;
