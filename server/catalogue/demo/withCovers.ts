import { CITY_CENTRE } from '../../demo/geography/centre';
import { metresBetween } from '../../demo/geography/distance';
import type { SceneName } from '../../images/scenes';
import type { Item } from '../Item';
import { categories, lineageOf } from './categories';

/** `covers` lists the scenes that show the item's subject, the best first. Without any, the item has no cover. */
export type ItemDraft = Item & { covers: SceneName[] };

const FIRST_BAND_METRES = 3000;
/** These are the costs of repeating a look from one, two or three covers back. */
const PENALTIES = [9, 3, 1];

/** All shop fronts differ only in their sign. */
const lookOf = (scene: SceneName) => (scene.endsWith('Front') ? 'shopFront' : scene);

/** This is the order of a home screen row for a guest at the city centre. */
const inRowOrder = (drafts: ItemDraft[]) =>
  drafts
    .map((draft) => {
      const distance = metresBetween(CITY_CENTRE, draft.address);
      return { draft, distance, band: distance < FIRST_BAND_METRES ? 0 : 1 };
    })
    .sort(
      (a, b) =>
        a.band - b.band || b.draft.featuring_rating - a.draft.featuring_rating || a.distance - b.distance,
    )
    .map(({ draft }) => draft);

/** Picks the covers row by row, so that neighbours get different scenes, or else different shots of one scene. */
export const withCovers = (drafts: ItemDraft[]): Item[] => {
  const looksByCategory = new Map<number, string[]>(categories.map(({ id }) => [id, []]));
  const coverPaths = new Map<number, string>();

  for (const { id, categories: own, covers } of inRowOrder(drafts)) {
    // An item appears in the row of its main category and in those of its subcategories.
    const rowIDs = new Set(own.flatMap(({ id }) => lineageOf(id).toReversed()));
    const rows = [...rowIDs].map((rowID) => looksByCategory.get(rowID) ?? []);
    const penalty = (scene: SceneName) =>
      rows.reduce((sum, looks) => sum + (PENALTIES[looks.toReversed().indexOf(lookOf(scene))] ?? 0), 0);
    const [scene] = covers.toSorted((a, b) => penalty(a) - penalty(b));
    if (!scene) continue;
    const shot = rows[0]?.filter((look) => look === lookOf(scene)).length;
    coverPaths.set(id, `${scene}/cover${id}-${shot}.png`);
    for (const looks of rows) looks.push(lookOf(scene));
  }

  return drafts.map(({ covers: _, ...item }) => {
    const cover = coverPaths.get(item.id);
    return cover ? { ...item, imagePaths: [cover, ...item.imagePaths] } : item;
  });
};
