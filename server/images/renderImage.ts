import { Random } from '../demo/Random';
import { type SceneName, scenes } from './scenes';
import { frame } from './scenes/frame';

const MAX_CACHED = 400;
const MAX_WIDTH = 1600;

const isScene = (name: string): name is SceneName => Object.hasOwn(scenes, name);

const cache = new Map<string, Promise<Buffer>>();

const render = async (scene: SceneName, seed: string, width: number): Promise<Buffer> => {
  // The renderer is loaded on first use, to keep the server's start fast.
  const { renderAsync } = await import('@resvg/resvg-js');
  const shot = Number(/-(\d{1,3})$/.exec(seed)?.[1] ?? 0);
  const svg = frame(scene, scenes[scene](new Random(`${scene}/${seed}`)), shot);
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  });
  return Buffer.from(image.asPng());
};

/**
 * Renders the image for a path like "table/1203-1.png", or returns undefined for an unknown scene. The number after the
 * hyphen selects the shot. The result depends only on the path, so nothing is stored.
 */
export const renderImage = (path: string, width: number): Promise<Buffer> | undefined => {
  const [, scene = '', seed = ''] = /^(\w+)\/([\w-]+)\.png$/.exec(path) ?? [];
  if (!isScene(scene)) return undefined;

  const size = Math.round(Math.min(Math.max(width, 16), MAX_WIDTH));
  const key = `${path} ${size}`;
  const image = cache.get(key) ?? render(scene, seed, size);
  // Reinserting the entry keeps the map in least-recently-used order.
  cache.delete(key);
  cache.set(key, image);
  for (const oldest of cache.keys()) {
    if (cache.size <= MAX_CACHED) break;
    cache.delete(oldest);
  }
  return image;
};
