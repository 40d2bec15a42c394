import { Random } from '../demo/Random';
import { type SceneName, scenes } from '../images/scenes';

const MAX_CACHED = 400;
const MAX_WIDTH = 1600;

const isScene = (name: string): name is SceneName => Object.hasOwn(scenes, name);

const cache = new Map<string, Promise<Buffer>>();

const render = async (scene: SceneName, seed: string, width: number): Promise<Buffer> => {
  // Loaded with the first picture: the server starts without it.
  const { renderAsync } = await import('@resvg/resvg-js');
  const svg = scenes[scene](new Random(`${scene}/${seed}`));
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  });
  return Buffer.from(image.asPng());
};

/**
 * The picture of a path like "table/1203-1.png", or nothing for a scene that does not exist. The same path always
 * gives the same picture, so none has to be stored.
 */
export const renderImage = (path: string, width: number): Promise<Buffer> | undefined => {
  const [, scene = '', seed = ''] = /^(\w+)\/([\w-]+)\.png$/.exec(path) ?? [];
  if (!isScene(scene)) return undefined;

  const size = Math.round(Math.min(Math.max(width, 16), MAX_WIDTH));
  const key = `${path} ${size}`;
  const image = cache.get(key) ?? render(scene, seed, size);
  // The latest is last, so that the first is the one to forget.
  cache.delete(key);
  cache.set(key, image);
  for (const oldest of cache.keys()) {
    if (cache.size <= MAX_CACHED) break;
    cache.delete(oldest);
  }
  return image;
};
