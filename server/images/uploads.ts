/*
 * Stores uploaded images under random names and reads them back with their content type. A world
 * with a folder keeps the bytes on disk, and one without keeps them in memory, so both functions
 * must choose by the same test. The extension given on storing is the only record of the format,
 * and reading derives the type from it.
 */
import { randomUUID } from 'node:crypto';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { invalidFields } from '../http/HttpError';
import type { World } from '../world/World';

/** The format is detected from the magic bytes, because the file name and content type can't be trusted. */
const FORMATS = [
  { extension: 'jpg', type: 'image/jpeg', signature: /^\xff\xd8\xff/ },
  { extension: 'png', type: 'image/png', signature: /^\x89PNG/ },
  { extension: 'gif', type: 'image/gif', signature: /^GIF8/ },
  { extension: 'webp', type: 'image/webp', signature: /^RIFF.{4}WEBP/s },
];

/**
 * The weak keys let a world's images be freed along with it, and worlds don't see each other's
 * uploads.
 */
const inMemory = new WeakMap<World, Map<string, Buffer>>();

/** Stores an uploaded image and returns its path, as `imageURL` takes it. */
export const storeUpload = async (world: World, file: File, field: string): Promise<string> => {
  const bytes = Buffer.from(await file.arrayBuffer());
  // Latin-1 turns each byte into the character of the same code, so the patterns can match raw
  // bytes. Twelve bytes cover the longest signature, WebP's 4 + 4 + 4.
  const format = FORMATS.find(({ signature }) => signature.test(bytes.subarray(0, 12).toString('latin1')));
  if (!format) throw invalidFields({ [field]: ['This is not an image.'] });

  const name = `${randomUUID()}.${format.extension}`;
  if (world.folder) {
    const folder = path.join(world.folder, 'uploads');
    await mkdir(folder, { recursive: true });
    await writeFile(path.join(folder, name), bytes);
  } else {
    const uploads = inMemory.get(world) ?? new Map<string, Buffer>();
    inMemory.set(world, uploads.set(name, bytes));
  }
  return `uploads/${name}`;
};

export const readUpload = async (world: World, name: string) => {
  const format = FORMATS.find(({ extension }) => name.endsWith(`.${extension}`));
  // The pattern admits no slash, so the joined path can't leave the uploads folder.
  if (!format || !/^[0-9a-f-]+\.\w+$/.test(name)) return undefined;
  // A failed read gives undefined, just like a name that memory doesn't hold.
  const bytes = world.folder
    ? await readFile(path.join(world.folder, 'uploads', name)).catch(() => undefined)
    : inMemory.get(world)?.get(name);
  return bytes && { bytes, type: format.type };
};
