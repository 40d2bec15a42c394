import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import { fitImage } from './fitImage';
import type { MediaPicker, PendingImage, PickedImage, PickOptions } from './mediaPicker';

const toPickedImage = async (
  id: string,
  asset: ImagePicker.ImagePickerAsset,
  options: PickOptions,
): Promise<PickedImage> => {
  const { crop, size } = fitImage(asset, options);
  const context = ImageManipulator.manipulate(asset.uri).crop(crop).resize(size);
  const image = await context.renderAsync();
  const { uri, width, height } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 });
  // These hold native bitmaps whose size the garbage collector doesn't see, so they are released explicitly.
  image.release();
  context.release();
  const file = new File(uri);
  return {
    id,
    fileName: file.name,
    uri,
    width,
    height,
    type: 'image/jpeg',
    size: file.size,
  };
};

const toPendingImages = (result: ImagePicker.ImagePickerResult, options: PickOptions) =>
  (result.assets ?? []).map((asset): PendingImage => {
    // Android seldom provides an asset id, but nearly always a file name.
    const id = asset.assetId ?? asset.fileName ?? asset.uri;
    return { id, toJPEG: () => toPickedImage(id, asset, options) };
  });

const pickerOptions = ({ isSquare = false }: PickOptions): ImagePicker.ImagePickerOptions => ({
  mediaTypes: ['images'],
  allowsEditing: isSquare,
  aspect: [1, 1],
});

export const mediaPicker: MediaPicker = {
  async openLibrary(options) {
    const result = await ImagePicker.launchImageLibraryAsync({
      ...pickerOptions(options),
      allowsMultipleSelection: options.maxFiles > 1,
      selectionLimit: options.maxFiles,
      orderedSelection: true,
    });
    return toPendingImages(result, options);
  },

  async openCamera(options) {
    const { granted } = await ImagePicker.requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera may not be used');
    return toPendingImages(await ImagePicker.launchCameraAsync(pickerOptions(options)), options);
  },
};
