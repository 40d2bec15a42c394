/** A JPEG on this device. */
export type PickedImage = {
  /** The same for the same photo of the library, where the system tells. */
  id: string;
  fileName: string;
  /** Can be drawn as it is, and sent with `appendFile`. */
  uri: string;
  width: number;
  height: number;
  type: 'image/jpeg';
  /** In bytes. */
  size: number;
};

export type PickOptions = {
  /** The picture is made to fit into a square of this side, in pixels. Small ones stay small. */
  maxSize: number;
  /** Cut to a square; phones let the person choose the part. */
  isSquare?: boolean;
};

/** Both give an empty list when the person changes their mind, and fail when they may not or can't. */
export type MediaPicker = {
  openLibrary(options: PickOptions & { maxFiles: number }): Promise<PickedImage[]>;
  openCamera(options: PickOptions): Promise<PickedImage[]>;
};

export declare const mediaPicker: MediaPicker;
