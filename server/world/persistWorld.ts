import { existsSync, readFileSync } from 'node:fs';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';

import { World } from './World';

/** Increase it when the shape of the demo data changes, so that older files are ignored. */
const VERSION = 5;
const SAVE_DELAY = 300;

const restore = (file: string): Record<string, unknown> => {
  if (!existsSync(file)) return {};
  try {
    const stored: { version: number; slices: Record<string, unknown> } = JSON.parse(
      readFileSync(file, 'utf8'),
    );
    return stored.version === VERSION ? stored.slices : {};
  } catch (error) {
    console.error(`${file} can't be read, so the demo city starts anew: ${error}`);
    return {};
  }
};

/** Restores the world from `folder`, and saves it there after changes. */
export const persistWorld = (folder: string) => {
  const file = path.join(folder, 'world.json');
  const world = new World(restore(file), folder);
  let timer: NodeJS.Timeout | undefined;
  let writing = Promise.resolve();

  const write = async () => {
    await mkdir(folder, { recursive: true });
    // Writing to a temporary file and renaming it is atomic, so a crash or a second server can't corrupt the file.
    const temporary = `${file}.${process.pid}`;
    await writeFile(temporary, `{"version":${VERSION},"slices":${world.serialize()}}`, { mode: 0o600 });
    await rename(temporary, file);
  };
  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(write).catch((error) => console.error('The demo city could not be saved:', error));
    return writing;
  };

  return {
    world,
    scheduleSave: () => {
      timer ??= setTimeout(save, SAVE_DELAY);
    },
    save,
  };
};
