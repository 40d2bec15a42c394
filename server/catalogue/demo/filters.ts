/*
 * Builds the catalogue's filters and two lookup tables derived from them. Each filter gets a fixed
 * id, and the ids of its tags are computed from that id and their position. The tables are filled
 * once at load, after `filters` exists: one leads from slug to id, the other from id back to the
 * tag and its filter. Both are snapshots, so a filter added to the object later would not appear
 * in them.
 */
import { localized, type Texts } from '../../demo/texts';

/**
 * The two tag selections come with a list of tags below; the three calendar selections have none.
 */
type FilterType =
  | 'single_tags_selection'
  | 'multi_tags_selection'
  | 'calendar_single_date_selection'
  | 'calendar_multi_dates_selection'
  | 'calendar_date_range_selection';

/**
 * Each filter owns a block of 20 tag ids: filter 201 starts at (201 - 200) * 20 = 20, so its third
 * tag, `couple` being the second, is 22, and filter 202 starts at 40. A 21st tag would collide
 * with the next block. Ids depend on position, so add new tags at the end: inserting or reordering
 * renumbers those that follow.
 */
const filter = (id: number, type: FilterType, title: Texts, tags: [slug: string, name: Texts][] = []) => ({
  id,
  filter_type: { slug: type },
  tags: tags.map(([slug, name], index) => ({
    id: (id - 200) * 20 + index,
    slug,
    translations: localized('name', name),
  })),
  translations: localized('title', title),
});

/** A filter that several categories share has the same id in each. */
export const filters = {
  mood: filter(
    201,
    'multi_tags_selection',
    ['Envies', 'In the mood for'],
    [
      ['friends', ['Entre amis', 'With friends']],
      ['couple', ['En amoureux', 'For two']],
      ['family', ['En famille', 'With children']],
      ['quiet', ['Au calme', 'Somewhere quiet']],
      ['view', ['Avec vue', 'With a view']],
      ['late', ['Tard le soir', 'Late at night']],
      ['quick', ['Sur le pouce', 'A quick bite']],
    ],
  ),
  budget: filter(
    202,
    'single_tags_selection',
    ['Budget', 'Budget'],
    [
      ['low', ['Petit budget', 'Easy on the wallet']],
      ['medium', ['Prix moyen', 'Mid-range']],
      ['high', ['Pour une occasion', 'A special occasion']],
    ],
  ),
  evening: filter(203, 'calendar_single_date_selection', ['Quel soir ?', 'Which evening?']),
  days: filter(204, 'calendar_multi_dates_selection', ['Quels jours ?', 'Which days?']),
  period: filter(205, 'calendar_date_range_selection', ['Quand ?', 'When?']),
  atmosphere: filter(
    206,
    'multi_tags_selection',
    ['Ambiance', 'Atmosphere'],
    [
      ['outdoors', ['En plein air', 'Outdoors']],
      ['dancing', ['Pour danser', 'For dancing']],
      ['seated', ['Assis', 'Seated']],
      ['children', ['Avec les enfants', 'With the children']],
      ['participate', ['On participe', 'Join in']],
    ],
  ),
  music: filter(
    207,
    'single_tags_selection',
    ['Musique', 'Music'],
    [
      ['jazz', ['Jazz', 'Jazz']],
      ['rock', ['Rock', 'Rock']],
      ['electronic', ['Électro', 'Electronic']],
      ['songs', ['Chanson', 'Songs']],
      ['classical', ['Classique', 'Classical']],
      ['world', ['Musiques du monde', 'World music']],
    ],
  ),
  finds: filter(
    208,
    'multi_tags_selection',
    ['Je cherche', 'Looking for'],
    [
      ['made_in_lyon', ['Fait à Lyon', 'Made in Lyon']],
      ['second_hand', ['Seconde main', 'Second hand']],
      ['organic', ['Bio', 'Organic']],
      ['gifts', ['Un cadeau', 'A present']],
    ],
  ),
};

/**
 * Slugs share one namespace across all filters; if two filters used the same slug, the later id
 * would replace the earlier one. `as const` keeps each pair a tuple, which the Map constructor
 * needs for its types.
 */
const tagIDs = new Map(
  Object.values(filters).flatMap(({ tags }) => tags.map((tag) => [tag.slug, tag.id] as const)),
);

export const tagID = (slug: string): number => {
  const id = tagIDs.get(slug);
  // A misspelt slug stops here instead of passing on an undefined id. The test is against
  // undefined, so an id of 0 would still count as found.
  if (id === undefined) throw new Error(`There is no tag "${slug}".`);
  return id;
};

/** Maps a tag to its filter and its name. */
export const tagsByID = new Map(
  Object.values(filters).flatMap((section) =>
    section.tags.map((tag) => [tag.id, { ...tag, filterID: section.id }]),
  ),
);
