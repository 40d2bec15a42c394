import { CANVAS, canvas, group } from '../shapes';
import type { SceneName } from './index';

type Crop = [x: number, y: number, zoom: number];

const WIDE: Crop = [400, 300, 1];

/** Each close-up is centred on something worth seeing. A scene that isn't listed zooms in on its middle. */
// prettier-ignore
const closeUps: Partial<Record<SceneName, Crop[]>> = {
  bakery: [[330, 260, 1.6], [600, 330, 1.6]],
  bookshelf: [[420, 200, 1.9], [330, 430, 1.6]],
  ceramics: [[300, 230, 2], [500, 400, 1.6]],
  climbing: [[400, 230, 1.7], [330, 330, 1.25]],
  clothesRail: [[300, 270, 1.7], [560, 320, 1.3]],
  coffee: [[460, 310, 1.7], [270, 230, 1.4]],
  concert: [[400, 330, 1.45], [250, 380, 1.2]],
  courtyard: [[500, 200, 1.4], [280, 430, 1.5]],
  gallery: [[450, 320, 1.3], [200, 320, 1.4]],
  garden: [[600, 420, 1.6], [230, 400, 1.6]],
  market: [[400, 340, 1.9], [200, 320, 1.4]],
  oldTown: [[560, 220, 1.7], [220, 340, 1.6]],
  riverboat: [[500, 400, 1.3]],
  stage: [[400, 340, 1.5]],
  table: [[400, 310, 1.4], [480, 260, 1.2]],
  teaTime: [[270, 340, 1.6], [560, 350, 1.4]],
  viewpoint: [[400, 400, 1.6], [280, 340, 1.2]],
};

const clamp = (value: number, max: number) => Math.min(Math.max(value, 0), max);

/** Crops and mirrors a scene so that consecutive shots of it look different. Shot 0 is the whole scene. */
export const frame = (scene: SceneName, svg: string, shot: number) => {
  const crops: Crop[] = [WIDE, ...(closeUps[scene] ?? [[400, 310, 1.2]])];
  const [x, y, zoom] = crops[shot % crops.length] ?? WIDE;
  const [width, height] = [CANVAS.width / zoom, CANVAS.height / zoom];
  const left = clamp(x - width / 2, CANVAS.width - width);
  const top = clamp(y - height / 2, CANVAS.height - height);
  // The icon on a shop's sign would read backwards.
  const isMirrored =
    !scene.endsWith('Front') && (shot % crops.length) % 2 !== Math.floor(shot / crops.length) % 2;
  const mirror = isMirrored ? `matrix(-1 0 0 1 ${CANVAS.width} 0)` : '';
  return canvas(group(`${mirror} scale(${zoom}) translate(${-left} ${-top})`, svg));
};
