/*
 * Keeps sent pictures and reads them back by name. A world with a folder has them as files in it,
 * any other world in a map that is held only as long as the world itself. The extension that
 * keepUpload chooses tells readUpload the content type.
 */
import { randomUUID } from 'node:crypto';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { invalidFields } from '../http/Refusal';
import type { World } from '../World';

/** Told by its first bytes: what a caller names a picture may be anything. */
const KINDS = [
  { extension: 'jpg', type: 'image/jpeg', starts: /^\xff\xd8\xff/ },
  { extension: 'png', type: 'image/png', starts: /^\x89PNG/ },
  { extension: 'gif', type: 'image/gif', starts: /^GIF8/ },
  { extension: 'webp', type: 'image/webp', starts: /^RIFF.{4}WEBP/s },
];

const inMemory = new WeakMap<World, Map<string, Buffer>>();

/** Keeps a picture that somebody sent, and gives its path below the server's root. */
export const keepUpload = async (world: World, file: File, field: string): Promise<string> => {
  const bytes = Buffer.from(await file.arrayBuffer());
  // Latin-1 turns each byte into the one character with the same code, so the patterns can match
  // raw bytes. Twelve are enough for the longest pattern: RIFF, any four, WEBP.
  const kind = KINDS.find(({ starts }) => starts.test(bytes.subarray(0, 12).toString('latin1')));
  if (!kind) throw invalidFields({ [field]: ['This is not a picture.'] });

  const name = `${randomUUID()}.${kind.extension}`;
  if (world.folder) {
    const folder = path.join(world.folder, 'uploads');
    await mkdir(folder, { recursive: true });
    await writeFile(path.join(folder, name), bytes);
  } else {
    const kept = inMemory.get(world) ?? new Map<string, Buffer>();
    inMemory.set(world, kept.set(name, bytes));
  }
  return `pictures/uploads/${name}`;
};

export const readUpload = async (world: World, name: string) => {
  const kind = KINDS.find(({ extension }) => name.endsWith(`.${extension}`));
  // Only hex digits and hyphens may stand before the one dot, so a name with a slash never becomes
  // part of a file path.
  if (!kind || !/^[0-9a-f-]+\.\w+$/.test(name)) return undefined;
  const bytes = world.folder
    ? await readFile(path.join(world.folder, 'uploads', name)).catch(() => undefined)
    : inMemory.get(world)?.get(name);
  return bytes && { bytes, type: kind.type };
};
