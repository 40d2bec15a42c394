import { createBlobURL } from './blobURLs';
import { fitImage } from './fitImage';
import type { MediaPicker, PendingImage, PickedImage, PickOptions } from './mediaPicker';

const chooseFiles = (attributes: { multiple?: boolean; capture?: string }) =>
  new Promise<File[]>((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: 'image/*',
      hidden: true,
      ...attributes,
    });
    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.onchange = finish;
    input.oncancel = finish;
    // Safari fires no events for an input that isn't in the document.
    document.body.append(input);
    input.click();
  });

const toJPEG = (canvas: HTMLCanvasElement) =>
  new Promise<Blob>((resolve, reject) => {
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error('The image is too large'))),
      'image/jpeg',
      0.8,
    );
  });

const toPickedImage = async (id: string, file: File, options: PickOptions): Promise<PickedImage> => {
  const bitmap = await createImageBitmap(file);
  const { crop, size } = fitImage(bitmap, options);
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no 2D canvas');
  // JPEG has no transparency, so transparent pixels would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, size.width, size.height);
  context.imageSmoothingQuality = 'high';
  const { originX, originY, width, height } = crop;
  context.drawImage(bitmap, originX, originY, width, height, 0, 0, size.width, size.height);
  bitmap.close();

  const blob = await toJPEG(canvas);
  return {
    id,
    fileName: `${file.name.replace(/\.[^.]*$/, '')}.jpg`,
    uri: createBlobURL(blob),
    ...size,
    type: 'image/jpeg',
    size: blob.size,
  };
};

const toPendingImage = (file: File, options: PickOptions): PendingImage => {
  // Cameras reuse file names, so the name alone doesn't identify a photo.
  const id = `${file.name}-${file.lastModified}-${file.size}`;
  return { id, toJPEG: () => toPickedImage(id, file, options) };
};

export const mediaPicker: MediaPicker = {
  async openLibrary(options) {
    const files = await chooseFiles({ multiple: options.maxFiles > 1 });
    return files.map((file) => toPendingImage(file, options));
  },
  async openCamera(options) {
    const files = await chooseFiles({ capture: 'environment' });
    return files.map((file) => toPendingImage(file, options));
  },
};
