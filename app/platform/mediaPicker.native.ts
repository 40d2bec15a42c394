import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import { fitImage } from './fitImage';
import type { MediaPicker, PickedImage, PickOptions } from './mediaPicker';

const toPickedImage = async (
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
    // Android seldom provides an asset id, but always a file name.
    id: asset.assetId ?? asset.fileName ?? file.name,
    fileName: file.name,
    uri,
    width,
    height,
    type: 'image/jpeg',
    size: file.size,
  };
};

const toPickedImages = async (result: ImagePicker.ImagePickerResult, options: PickOptions) => {
  const images: PickedImage[] = [];
  // Images are processed one at a time, because ten full-size photos at once can exhaust a small phone's memory.
  for (const asset of result.assets ?? []) images.push(await toPickedImage(asset, options));
  return images;
};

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
    return toPickedImages(result, options);
  },

  async openCamera(options) {
    const { granted } = await ImagePicker.requestCameraPermissionsAsync();
    if (!granted) throw new Error('The camera may not be used');
    return toPickedImages(await ImagePicker.launchCameraAsync(pickerOptions(options)), options);
  },
};
