/*
 * Builds the unpublished items of the professional demo account: five places followed by five
 * events. Both lists are joined, and the position in the joined list gives buildDraft the id, the
 * item type and the dates. Addresses come from a generator seeded with the name, so they stay the
 * same from day to day, whereas the dates move with the demo day.
 */
import { accountID } from '../../accounts/demo/people';
import { demoAccounts } from '../../demo/accounts';
import { addressAt, streets } from '../../demo/geography/streets';
import { Random } from '../../demo/Random';
import { slugOf } from '../../demo/slugOf';
import type { Texts } from '../../demo/texts';
import type { SceneName } from '../../images/scenes';
import { perDemoDay } from '../../world/World';
import type { Item, ItemStatus } from '../Item';
import { addressRecord } from './addressRecord';
import { categoryOf } from './categories';

/**
 * The scenes are the open end of the tuple. A draft may have none, and then gets no image paths.
 */
type Draft = [status: ItemStatus, category: string, name: string, description: Texts, ...scenes: SceneName[]];

const places: Draft[] = [
  [
    'draft',
    'street_food',
    'Le Comptoir de Marthe',
    ['Quenelles et gratins à emporter.', 'Quenelles and gratins to take away.'],
  ],
  [
    'in_review',
    'bakeries',
    'Pralines et Compagnie',
    ['La tarte aux pralines a enfin sa boutique.', 'The praline tart has its own shop at last.'],
    'teaTime',
  ],
  [
    'rejected',
    'wine_bars',
    'La Cave de Gustin',
    ['Quarante beaujolais et un seul tabouret.', 'Forty Beaujolais and a single stool.'],
    'wineRack',
  ],
  [
    'approved',
    'bistros',
    'La Terrasse des Canuts',
    ['Notre table d’été, sous les platanes.', 'Our summer table, under the plane trees.'],
    'terrace',
    'table',
  ],
  [
    'paid',
    'guest_houses',
    'Les Chambres de Marthe',
    ['Trois chambres au-dessus du bouchon.', 'Three rooms above the bouchon.'],
    'hotelFront',
  ],
];

/**
 * The events must follow the places in the joined list, because their position is what marks them
 * as events.
 */
const events: Draft[] = [
  ['draft', 'workshops', 'Bugnes en famille', ['On pétrit, on frit, on goûte.', 'Knead, fry, taste.']],
  [
    'in_review',
    'concerts',
    'Accordéon au dessert',
    ['Un duo entre le fromage et le café.', 'A duo between the cheese and the coffee.'],
    'microphone',
  ],
  [
    'rejected',
    'festivals',
    'La Nuit du mâchon',
    ['À table de minuit à l’aube.', 'At the table from midnight until dawn.'],
    'table',
  ],
  [
    'approved',
    'markets',
    'Le Marché de nos producteurs',
    ['Ceux qui nous fournissent vous servent.', 'Meet the people who supply us.'],
    'market',
  ],
  [
    'paid',
    'workshops',
    'Accords mets et beaujolais',
    ['Cinq verres, cinq bouchées.', 'Five glasses, five bites.'],
    'wineRack',
  ],
];

/**
 * The ten drafts get 900001 to 900010, far above the ids from buildPlaces, where category 140
 * starts at 14001.
 */
const FIRST_ID = 900_001;

const buildDraft = (
  [status, categorySlug, name, [french, english = ''], ...scenes]: Draft,
  index: number,
  today: Date,
): Item => {
  const id = FIRST_ID + index;
  // The street is drawn before the position on it; swapping the two draws would move the
  // addresses.
  const random = new Random(name);
  const street = random.pick(streets.filter(({ quarter }) => quarter.id === 'slopes'));
  // The Date constructor carries days past the end of a month and below 1 into the neighbouring
  // month, so negative offsets work. The hour is local, while the result is in UTC.
  const at = (day: number, hour: number) =>
    new Date(today.getFullYear(), today.getMonth(), today.getDate() + day, hour).toISOString();
  // The first event has index 5, so it takes place 15 days from today, and the last has index 9,
  // which gives 27 days. Places get neither dates nor a place_id.
  const isEvent = index >= places.length;
  const category = categoryOf(categorySlug);
  return {
    id,
    item_type: isEvent ? 'events' : 'places',
    slug: slugOf(name),
    owner_id: accountID(demoAccounts.professional),
    status,
    featured: false,
    featuring_rating: 0,
    category_id: category.id,
    categories: [{ id: category.id }],
    translations: [
      { locale: 'fr', name, description: french },
      { locale: 'en', name, description: english },
    ],
    address: addressRecord(addressAt(street, random.between(0.1, 0.9))),
    ...(isEvent && {
      place_id: null,
      dates: [{ starting_at: at(index * 3, 19), ending_at: at(index * 3, 22) }],
    }),
    sections: [],
    tags: [],
    imagePaths: scenes.map((scene, nth) => `${scene}/${id}-${nth + 1}.png`),
    rating: { average: 0, count: 0 },
    created_at: at(index - 30, 10),
    updated_at: at(index - 12, 9 + index),
  };
};

/** The professional has a place and an event in each status before publication. */
export const demoDrafts = perDemoDay((today) =>
  [...places, ...events].map((draft, index) => buildDraft(draft, index, today)),
);
