import { Random } from '../demo/Random';
import { type SceneName, scenes } from './scenes';

const MAX_KEPT = 400;
const MAX_WIDTH = 1600;

const isScene = (name: string): name is SceneName => Object.hasOwn(scenes, name);

const drawn = new Map<string, Promise<Buffer>>();

const draw = async (scene: SceneName, seed: string, width: number): Promise<Buffer> => {
  // Loaded with the first picture: the server starts without it.
  const { renderAsync } = await import('@resvg/resvg-js');
  const svg = scenes[scene](new Random(`${scene}/${seed}`));
  const picture = await renderAsync(svg, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  });
  return Buffer.from(picture.asPng());
};

/**
 * The picture of a path like "table/1203-1.png", or nothing for a scene that does not exist. The same path always
 * gives the same picture, so none has to be stored.
 */
export const drawPicture = (path: string, width: number): Promise<Buffer> | undefined => {
  const [, scene = '', seed = ''] = /^(\w+)\/([\w-]+)\.png$/.exec(path) ?? [];
  if (!isScene(scene)) return undefined;

  const size = Math.round(Math.min(Math.max(width, 16), MAX_WIDTH));
  const key = `${path} ${size}`;
  const picture = drawn.get(key) ?? draw(scene, seed, size);
  // The latest is last, so that the first is the one to forget.
  drawn.delete(key);
  drawn.set(key, picture);
  for (const oldest of drawn.keys()) {
    if (drawn.size <= MAX_KEPT) break;
    drawn.delete(oldest);
  }
  return picture;
};
