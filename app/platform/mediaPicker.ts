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

export type PickOptions = {
  /** The image is scaled down to at most this many pixels per side, and never scaled up. */
  maxSize: number;
  /** The image is cropped to a square. On phones the user chooses the crop. */
  isSquare?: boolean;
};

/** Both resolve to an empty list when the user cancels, and reject on a denied permission or an error. */
export type MediaPicker = {
  openLibrary(options: PickOptions & { maxFiles: number }): Promise<PickedImage[]>;
  openCamera(options: PickOptions): Promise<PickedImage[]>;
};

export declare const mediaPicker: MediaPicker;
