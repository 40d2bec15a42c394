/*
 * Declares the category tree and flattens it into records, with each main category followed by its
 * descendants. A branch gets its id from its position, levelsBelow numbers what lies beneath it,
 * and branchRecords merges the settings of the branch with those of each descendant. The finished
 * list feeds two maps, from slug to category and from id to parent id, which categoryOf and
 * lineageOf read. This happens once, when the module loads, so each constant has to stay below the
 * ones it is computed from.
 */
import { localized, type Texts } from '../../demo/texts';
import { attributes as a, filterAttribute, sectionTemplate, templates as t } from './attributes';
import { filters as f } from './filters';

/**
 * The three types follow from the imported objects and function, so a new filter or template can
 * be used here without editing a list of names.
 */
type Filter = (typeof f)[keyof typeof f];
type Attribute = Parameters<typeof filterAttribute>[0];
type Template = (typeof t)[keyof typeof t];

/**
 * A main category. Some of its settings also reach the subcategories and others stay on the main
 * record; branchRecords decides which.
 */
type Branch = {
  slug: string;
  name: Texts;
  description: Texts;
  icon: string;
  /**
   * Without a colour, the record's colours are null and a tint has no effect.
   */
  color?: string;
  tint?: string;
  /**
   * Subcategories inherit this display mode.
   */
  opensOnMap?: boolean;
  /**
   * Sets has_items to false, for the subcategories too.
   */
  isOutOfSeason?: boolean;
  website?: string;
  /**
   * These stay on the main record. A subcategory lists its own filters or has none.
   */
  filters?: Filter[];
  /**
   * Subcategories don't inherit these: their list of filter attributes is empty.
   */
  attributes?: Attribute[];
  /**
   * Subcategories inherit the templates, but sectionTemplate builds them again with the
   * subcategory's own id.
   */
  templates?: Template[];
  subcategories?: Subcategory[];
};
/**
 * It has no description of its own, because its record repeats that of the branch.
 */
type Subcategory = {
  slug: string;
  name: Texts;
  /**
   * The fallback is the icon of the branch, not of the direct parent: the artists' studios get the
   * culture icon, although they belong to the galleries.
   */
  icon?: string;
  filters?: Filter[];
  /**
   * Also gives the record a cover image named after the slug, such as topTen/top_tables.png.
   */
  isTop10?: boolean;
  /**
   * The nesting can go deeper, since levelsBelow repeats until a level is empty.
   */
  subcategories?: Subcategory[];
};

/** The home screen shows the categories in this order. */
const branches: Branch[] = [
  {
    slug: 'restaurants',
    name: ['Restaurants', 'Restaurants'],
    description: ['Du bouchon de quartier à la grande table.', 'From the corner bouchon to the grand table.'],
    icon: 'categories_restaurants',
    color: '#d9432f',
    tint: '#fbe3df',
    filters: [f.mood, f.budget],
    attributes: [a.cuisine, a.menuPrice, a.vegetarian, a.terrace],
    templates: [t.hours, t.contact, t.table],
    subcategories: [
      { slug: 'top_tables', name: ['Le top 10', 'Top 10'], icon: 'categories_vip', isTop10: true },
      { slug: 'bouchons', name: ['Bouchons', 'Bouchons'], icon: 'categories_maquis' },
      { slug: 'bistros', name: ['Bistrots', 'Bistros'] },
      { slug: 'world_food', name: ['Cuisines d’ailleurs', 'World kitchens'], icon: 'categories_tasting' },
      { slug: 'fine_dining', name: ['Grandes tables', 'Fine dining'], icon: 'categories_gastro' },
      { slug: 'street_food', name: ['Sur le pouce', 'Street food'], icon: 'categories_snack' },
      { slug: 'green_tables', name: ['Tables végétales', 'Green tables'], icon: 'categories_nature' },
    ],
  },
  {
    slug: 'events',
    name: ['Événements', 'Events'],
    description: ['Ce soir, ce week-end, bientôt.', 'Tonight, this weekend, soon.'],
    icon: 'categories_event',
    color: '#7b3fe4',
    tint: '#ebe2fc',
    filters: [f.period, f.atmosphere],
    attributes: [a.free, a.entryPrice],
    templates: [t.visit],
    subcategories: [
      {
        slug: 'concerts',
        name: ['Concerts', 'Concerts'],
        icon: 'categories_concert',
        filters: [f.evening, f.music],
      },
      { slug: 'stage', name: ['Théâtre et danse', 'Theatre and dance'], icon: 'categories_dance' },
      { slug: 'exhibitions', name: ['Expositions', 'Exhibitions'], icon: 'categories_hobbies' },
      {
        slug: 'markets',
        name: ['Marchés et brocantes', 'Markets'],
        icon: 'categories_seller',
        filters: [f.days],
      },
      { slug: 'matches', name: ['Matchs et courses', 'Matches and races'], icon: 'categories_foot' },
      { slug: 'festivals', name: ['Fêtes et festivals', 'Festivals'], icon: 'categories_going_out' },
      {
        slug: 'workshops',
        name: ['Ateliers et balades', 'Workshops and walks'],
        icon: 'categories_birthdays',
      },
    ],
  },
  {
    slug: 'bars',
    name: ['Bars', 'Bars'],
    description: ['Un verre, puis on verra.', 'One drink, and then we’ll see.'],
    icon: 'categories_bars',
    color: '#b3358f',
    tint: '#f7e1f0',
    filters: [f.mood],
    attributes: [a.terrace, a.glassPrice],
    templates: [t.hours, t.contact, t.drinks],
    subcategories: [
      { slug: 'wine_bars', name: ['Bars à vin', 'Wine bars'], icon: 'categories_caves' },
      { slug: 'cocktails', name: ['Cocktails', 'Cocktails'] },
      { slug: 'breweries', name: ['Bières artisanales', 'Craft beer'], icon: 'categories_tasting' },
      { slug: 'riverboats', name: ['Péniches', 'Riverboats'], icon: 'categories_lounges' },
    ],
  },
  {
    slug: 'cafes',
    name: ['Cafés', 'Cafés'],
    description: ['Pour commencer la journée, ou la recommencer.', 'To start the day, or start it over.'],
    icon: 'categories_cafes',
    color: '#a8622a',
    tint: '#f5e8dc',
    filters: [f.mood],
    attributes: [a.terrace, a.cupPrice],
    templates: [t.hours, t.contact, t.cups],
    subcategories: [
      { slug: 'coffee_shops', name: ['Cafés de quartier', 'Coffee shops'] },
      { slug: 'tea_rooms', name: ['Salons de thé', 'Tea rooms'], icon: 'categories_lounges' },
      { slug: 'bakeries', name: ['Boulangeries', 'Bakeries'], icon: 'categories_birthdays' },
    ],
  },
  {
    slug: 'culture',
    name: ['Culture', 'Culture'],
    description: ['Des salles, des œuvres, des histoires.', 'Halls, works and stories.'],
    icon: 'categories_cine',
    color: '#1f6fb2',
    tint: '#dcebf7',
    attributes: [a.free, a.entryPrice],
    templates: [t.hours, t.contact, t.visit],
    subcategories: [
      { slug: 'museums', name: ['Musées', 'Museums'], icon: 'categories_hobbies' },
      { slug: 'theatres', name: ['Théâtres', 'Theatres'], icon: 'categories_dance' },
      { slug: 'cinemas', name: ['Cinémas', 'Cinemas'] },
      {
        slug: 'galleries',
        name: ['Galeries', 'Galleries'],
        icon: 'categories_rooms',
        // The app also has to cope with a third level.
        subcategories: [{ slug: 'studios', name: ['Ateliers d’artistes', 'Artists’ studios'] }],
      },
    ],
  },
  {
    slug: 'night_life',
    name: ['Sortir la nuit', 'Night life'],
    description: ['Quand les quais s’allument.', 'When the quays light up.'],
    icon: 'categories_clubs',
    color: '#3b3fa8',
    tint: '#e1e2f6',
    filters: [f.music],
    templates: [t.hours, t.contact, t.visit],
    subcategories: [
      { slug: 'clubs', name: ['Clubs', 'Clubs'], icon: 'categories_dancing_nights' },
      { slug: 'live_music', name: ['Salles de concert', 'Live music'], icon: 'categories_concert' },
      { slug: 'karaoke', name: ['Karaokés', 'Karaoke'], icon: 'categories_karaoke' },
    ],
  },
  {
    slug: 'outdoors',
    name: ['Au grand air', 'Outdoors'],
    description: ['De l’ombre, de l’eau, des points de vue.', 'Shade, water and views.'],
    icon: 'categories_nature',
    color: '#2f8f4e',
    tint: '#def2e4',
    opensOnMap: true,
    templates: [t.hours, t.contact],
    subcategories: [
      { slug: 'gardens', name: ['Parcs et jardins', 'Parks and gardens'] },
      { slug: 'viewpoints', name: ['Points de vue', 'Viewpoints'], icon: 'categories_launches' },
      { slug: 'waterside', name: ['Au bord de l’eau', 'By the water'], icon: 'categories_lounges' },
    ],
  },
  {
    slug: 'shops',
    name: ['Boutiques', 'Shops'],
    description: ['Des adresses qui ont une âme.', 'Shops with a soul.'],
    icon: 'categories_ecommerce',
    color: '#e08a12',
    tint: '#fcefd9',
    filters: [f.finds],
    templates: [t.hours, t.contact],
    subcategories: [
      {
        slug: 'food_halls',
        name: ['Halles et épiceries', 'Food halls and grocers'],
        icon: 'categories_supermarkets',
      },
      { slug: 'books_records', name: ['Livres et disques', 'Books and records'], icon: 'categories_news' },
      { slug: 'makers', name: ['Créateurs', 'Makers'], icon: 'categories_hobbies' },
      { slug: 'vintage', name: ['Friperies et brocantes', 'Vintage'], icon: 'categories_seller' },
    ],
  },
  {
    slug: 'hotels',
    name: ['Dormir', 'Places to stay'],
    description: ['Une clé, un oreiller, une vue.', 'A key, a pillow, a view.'],
    icon: 'categories_hotels',
    color: '#12808a',
    tint: '#d9f0f1',
    filters: [f.budget],
    attributes: [a.nightPrice, a.services, a.pets],
    templates: [t.contact, t.rooms],
    subcategories: [
      { slug: 'city_hotels', name: ['Hôtels', 'Hotels'] },
      { slug: 'guest_houses', name: ['Chambres d’hôtes', 'Guest houses'], icon: 'categories_houses' },
      { slug: 'hostels', name: ['Auberges', 'Hostels'], icon: 'categories_where_to_stay' },
    ],
  },
  {
    slug: 'sport',
    name: ['Sport', 'Sport'],
    description: ['Bouger, grimper, nager, rouler.', 'Move, climb, swim, ride.'],
    icon: 'categories_sport',
    color: '#c4472b',
    tint: '#f8e2dc',
    attributes: [a.level, a.trial, a.entryPrice],
    templates: [t.hours, t.contact, t.training],
    subcategories: [
      { slug: 'climbing', name: ['Escalade', 'Climbing'], icon: 'categories_fitness' },
      { slug: 'pools', name: ['Piscines', 'Pools'] },
      { slug: 'grounds', name: ['Stades et terrains', 'Sports grounds'], icon: 'categories_foot' },
    ],
  },
  {
    slug: 'hidden_lyon',
    name: ['Lyon secret', 'Hidden Lyon'],
    description: ['Ce que l’on ne trouve qu’en poussant une porte.', 'What you only find by pushing a door.'],
    // The app doesn't know this icon, so the category exercises the fallback icon and custom colours.
    icon: 'categories_secret_door',
    templates: [t.hours, t.contact],
    subcategories: [
      { slug: 'passages', name: ['Passages et cours', 'Passages and courtyards'] },
      { slug: 'painted_walls', name: ['Murs peints', 'Painted walls'] },
    ],
  },
  {
    slug: 'winter_lights',
    name: ['Lumières d’hiver', 'Winter lights'],
    description: ['Une fois par an, toute la ville s’allume.', 'Once a year the whole city lights up.'],
    icon: 'categories_stvalentin',
    color: '#3f6c8f',
    tint: '#e0eaf1',
    isOutOfSeason: true,
  },
  {
    slug: 'magazine',
    name: ['Le journal', 'The journal'],
    description: ['Les histoires de la semaine.', 'This week’s stories.'],
    icon: 'categories_news',
    website: 'pages/news?reader=#user.firstName#',
  },
  {
    // This category has places but no subcategories.
    slug: 'fountains',
    name: ['Fontaines', 'Fountains'],
    description: ['De l’eau fraîche à tous les coins de rue.', 'Fresh water on every other corner.'],
    icon: 'categories_nature',
    color: '#1b7f9e',
    tint: '#daeef4',
    templates: [t.contact],
  },
];

/** The gap between the ids of two main categories leaves room for subcategories. */
const ID_STEP = 10;

/**
 * The top-level name and description are the French ones. Descriptions are matched to the
 * translations by position, so this relies on localized returning its entries in the order of the
 * texts.
 */
const commonRecord = (id: number, slug: string, name: Texts, description: Texts) => ({
  id,
  slug,
  name: name[0],
  description: description[0],
  translations: localized('name', name).map((entry, index) => ({
    ...entry,
    description: description[index] ?? '',
  })),
});

/**
 * The parent's id is kept because the levels end up in one flat list, where the nesting can no
 * longer be read from the position.
 */
type Child = Subcategory & { id: number; parentID: number };

/** Numbers the categories level by level, so that a deeper level doesn't change the ids above it. */
const levelsBelow = (parents: { id: number; subcategories?: Subcategory[] }[], firstID: number): Child[] => {
  // The children of all parents are gathered first and numbered afterwards, so ids run on across
  // parents. Under culture (50), the museums to the galleries get 51 to 54, and the studios on the
  // next level get 55 with parent 54.
  const level = parents
    .flatMap(({ id, subcategories = [] }) => subcategories.map((child) => ({ ...child, parentID: id })))
    .map((child, nth) => ({ ...child, id: firstID + nth }));
  // The next level continues after the last id of this one. The recursion ends at the first level
  // without children.
  return level.length > 0 ? [...level, ...levelsBelow(level, firstID + level.length)] : [];
};

/**
 * Returns the main record followed by one record for each descendant, whatever its depth.
 */
const branchRecords = (branch: Branch, index: number) => {
  // The first branch gets 10 and the second 20, so a branch can have nine descendants before they
  // run into the next one's id. Moving a branch changes its id, and with it the ids of its places,
  // which buildPlaces derives from the category id.
  const id = (index + 1) * ID_STEP;
  const { templates = [] } = branch;
  // The branch itself is passed as the only parent, so its direct subcategories form the first
  // level.
  const below = levelsBelow([{ ...branch, id }], id + 1);
  // Finds direct children only: for culture that includes the galleries but not the studios, which
  // appear under the galleries instead.
  const childrenOf = (parent: number) =>
    below
      .filter(({ parentID }) => parentID === parent)
      .map((child) => ({ id: child.id, is_top_10: child.isTop10 ?? false }));
  // These values go into the main record and from there into the descendants, where just the cover
  // image is replaced.
  const shared = {
    icon: null,
    colors: branch.color ? JSON.stringify({ primary: branch.color, primary_tint_1: branch.tint }) : null,
    mobile_default_display_mode: branch.opensOnMap ? 'map' : 'list',
    /** The top ten card shows only this image. */
    cover_image: null as string | null,
    has_items: !branch.isOutOfSeason,
  };
  // Descendants start as a copy of this record, so a field added here reaches them unless it is
  // overridden below. The cast on parent_id lets both kinds of record have the same shape, with
  // null for a main category and a number for the others.
  const main = {
    ...commonRecord(id, branch.slug, branch.name, branch.description),
    ...shared,
    icon_code: branch.icon,
    parent_id: null as number | null,
    descendants: childrenOf(id),
    is_top_10: false,
    website_url: branch.website ?? null,
    filter_sections: branch.filters ?? [],
    filter_attributes: (branch.attributes ?? []).map(filterAttribute),
    section_templates: templates.map((template) => sectionTemplate(id, template)),
  };
  // What isn't overridden here comes from the branch: the colours, the display mode, has_items and
  // the website. The fields from commonRecord must follow the copy of main, or the child would
  // keep the id and name of its parent branch.
  return [
    main,
    ...below.map(({ id: childID, parentID, slug, name, icon, filters = [], isTop10 = false }) => ({
      ...main,
      ...commonRecord(childID, slug, name, branch.description),
      icon_code: icon ?? branch.icon,
      parent_id: parentID,
      descendants: childrenOf(childID),
      is_top_10: isTop10,
      cover_image: isTop10 ? `topTen/${slug}.png` : null,
      filter_sections: filters,
      filter_attributes: [],
      section_templates: templates.map((template) => sectionTemplate(childID, template)),
    })),
  ];
};

/**
 * Derived from the function, so the type follows when a field is added to the records.
 */
export type Category = ReturnType<typeof branchRecords>[number];

/**
 * flatMap passes the position as the second argument, which branchRecords turns into the id.
 */
export const categories: Category[] = branches.flatMap(branchRecords);

/**
 * Slugs have to be unique across all levels: with a duplicate, the later category would replace
 * the earlier one here without an error.
 */
const bySlug = new Map(categories.map((category) => [category.slug, category]));

export const categoryOf = (slug: string): Category => {
  // A mistyped slug in a place or draft stops the build with its name, instead of leading to an
  // item without a category.
  const category = bySlug.get(slug);
  if (!category) throw new Error(`There is no category "${slug}".`);
  return category;
};

/**
 * Main categories are stored with null, which ends the climb in lineageOf.
 */
const parentIDs = new Map(categories.map(({ id, parent_id }) => [id, parent_id]));

/** Returns the category's id, followed by those of its ancestors. */
export const lineageOf = (id: number): number[] => {
  // For the studios the result is [55, 54, 50]. An id that isn't in the map is returned alone,
  // just like a main category.
  const parentID = parentIDs.get(id);
  return parentID ? [id, ...lineageOf(parentID)] : [id];
};
