/*
 * Turns the place families into one flat list of item drafts for a given day. Each spot goes
 * through buildPlace, which takes the id, the sentences and the default opening hours from the
 * spot's position in its kind, and draws the address, tags and rating from one generator seeded
 * with the slug. The address and section builders share that generator, so an extra draw shifts
 * whatever the place draws afterwards. Creation dates and the closed weekday depend on the day
 * passed in.
 */
import { accountID } from '../../accounts/demo/people';
import { demoAccounts } from '../../demo/accounts';
import { type Address, addressAt, nearestAddress, streetInName, streets } from '../../demo/geography/streets';
import { Random } from '../../demo/Random';
import { slugOf } from '../../demo/slugOf';
import type { Texts } from '../../demo/texts';
import { DAY } from '../../world/durations';
import { addressRecord } from './addressRecord';
import { eventDaysAt } from './buildEvents';
import { categoryOf } from './categories';
import { tagID } from './filters';
import { hoursSection } from './hours';
import { bars } from './places/bars';
import { cafes } from './places/cafes';
import { cuisineCovers } from './places/cuisines';
import { culture } from './places/culture';
import { hiddenLyon } from './places/hiddenLyon';
import { hotels } from './places/hotels';
import { nightLife } from './places/nightLife';
import { outdoors } from './places/outdoors';
import type { PlaceFamily, PlaceKind, Spot } from './places/PlaceFamily';
import { restaurants } from './places/restaurants';
import { shops } from './places/shops';
import { sport } from './places/sport';
import type { ItemDraft } from './withCovers';

const families: PlaceFamily[] = [
  restaurants,
  bars,
  cafes,
  culture,
  nightLife,
  outdoors,
  shops,
  hotels,
  sport,
  hiddenLyon,
];

/**
 * A top ten spot gets this category as a second one, next to that of its kind.
 */
const TOP_10 = 'top_tables';

/** A quarter is repeated to weight it: the centre is denser than the outskirts. */
const USUAL_QUARTERS = [
  ...Array<string>(5).fill('peninsula'),
  ...Array<string>(5).fill('slopes'),
  ...Array<string>(4).fill('old-town'),
  ...Array<string>(4).fill('east-bank'),
  ...Array<string>(3).fill('plateau'),
  ...Array<string>(3).fill('south-bank'),
  ...Array<string>(3).fill('park-side'),
  ...Array<string>(2).fill('workshops'),
  ...Array<string>(2).fill('north-quays'),
  'gratte-ciel',
  'airfield',
  'golden-hills',
  'lake',
];

/** Every nth place is closed today, whatever the weekday. */
const CLOSED_TODAY_EVERY = 11;

/**
 * The index wraps around, so index 7 in a list of three gives the second choice. An empty list
 * makes the remainder NaN and ends in the error.
 */
const cycle = <T>(choices: readonly T[], index: number): T => {
  const choice = choices[index % choices.length];
  if (choice === undefined) throw new Error('There is nothing to choose from.');
  return choice;
};

/** Cycles through the sentences, so that neighbours in a list have different descriptions. */
const describe = (family: PlaceFamily, kind: PlaceKind, spot: Spot, index: number, offset: number): Texts => {
  // The detail is shifted by the category id, so two kinds that share the family's details start
  // at different sentences. For index 3, category 12 and five details, (3 + 12) % 5 gives the
  // first one.
  const sentences = [
    cycle(kind.leads, index),
    cycle(kind.details ?? family.details, index + offset),
    // The owner's form accepts 200 characters at most.
    ...(spot.ownedBy ? [] : [cycle(kind.endings ?? family.endings, index * 2 + offset)]),
  ];
  // With a string pattern, replace fills just the first placeholder of a sentence.
  const special = spot.special ?? cycle(kind.specials, index);
  const text = (language: 0 | 1) =>
    sentences
      .map((sentence) => (sentence[language] ?? '').replace('{special}', special[language] ?? ''))
      .join(' ');
  return [text(0), text(1)];
};

const addressOf = ({ name, at }: Spot, kind: PlaceKind, random: Random): Address => {
  // The spot's own coordinates are spread last, so they override those of the nearest address.
  // This path draws nothing from the generator.
  if (at) return { ...nearestAddress(at), ...at };
  // The weighted list has 35 entries, five of which are the peninsula.
  const quarter = random.pick(kind.quarters ?? USUAL_QUARTERS);
  // The street is drawn even if the name already contains one, so both cases use the same number
  // of draws.
  const street = random.pick(
    streets.filter(
      (candidate) =>
        candidate.quarter.id === quarter && (!kind.isOnQuay || candidate.name.startsWith('Quai ')),
    ),
  );
  return addressAt(streetInName(name) ?? street, random.between(0.03, 0.97));
};

const imagesOf = (id: number, kind: PlaceKind, spot: Spot, count: number) => {
  const covers = spot.covers ?? (spot.cuisine && cuisineCovers[spot.cuisine]) ?? kind.covers;
  // Surroundings come before covers, and the id decides where in this list the pictures start.
  const scenes = [...(kind.surroundings ?? []), ...covers];
  const paths = Array.from({ length: count }, (_, shot) => `${cycle(scenes, id + shot)}/${id}-${shot}.png`);
  // Shot 0 is left out of the paths, so a count of 3 gives two paths, ending in -1 and -2. A count
  // of 0 empties both lists.
  return { covers: count > 0 ? covers : [], imagePaths: paths.slice(1) };
};

const buildPlace = (
  family: PlaceFamily,
  kind: PlaceKind,
  spot: Spot,
  index: number,
  today: Date,
): ItemDraft => {
  const { name } = spot;
  const category = categoryOf(kind.category);
  // The first spot of category 12 gets id 1201. A kind has room for 100 spots: the 101st would get
  // 1301, which belongs to category 13.
  const id = category.id * 100 + index + 1;
  const slug = slugOf(name);
  const random = new Random(slug);

  const [french, english] = describe(family, kind, spot, index, category.id);
  const featured = index % 9 === 2;
  const created = new Date(today.getTime() - random.integer(20, 900) * DAY).toISOString();
  // Just undefined falls back to the kind's hours. Another empty value means that the place has no
  // hours section.
  const hours = spot.hours === undefined ? kind.hours[index % kind.hours.length] : spot.hours;
  const closedOn = index % CLOSED_TODAY_EVERY === CLOSED_TODAY_EVERY - 1 ? today.getDay() : undefined;
  const budget = kind.budgets && random.pick(kind.budgets);
  const tags = [...random.sample(kind.tags, random.integer(1, 3)), ...(budget ? [budget] : [])];

  // The properties are evaluated from top to bottom and several of them draw from the generator,
  // so reordering them changes the generated values.
  return {
    id,
    item_type: 'places',
    slug,
    owner_id: spot.ownedBy ? accountID(demoAccounts.professional) : null,
    status: 'published',
    featured,
    featuring_rating: featured ? random.integer(1, 10) : 0,
    category_id: category.id,
    categories: [{ id: category.id }, ...(spot.isTop10 ? [{ id: categoryOf(TOP_10).id }] : [])],
    translations: [
      { locale: 'fr', name, description: french },
      ...(spot.isFrenchOnly ? [] : [{ locale: 'en', name, description: english ?? '' }]),
    ],
    address: addressRecord(addressOf(spot, kind, random)),
    sections: [
      ...(hours ? [hoursSection(id, hours, random, { closedOn, openOn: eventDaysAt(name, today) })] : []),
      ...family.sections({
        id,
        slug,
        category: kind.category,
        random,
        budget,
        cuisine: spot.cuisine ?? kind.cuisine,
      }),
    ],
    tags: tags.map((tag) => ({ id: tagID(tag) })),
    ...imagesOf(id, kind, spot, spot.imageCount ?? random.integer(2, 5)),
    rating: spot.isUnrated
      ? { average: 0, count: 0 }
      : {
          average: Number(random.between(3.4, 4.9).toFixed(1)),
          count: Math.round(8 + random.next() ** 2 * 600),
        },
    created_at: created,
    updated_at: created,
  };
};

export const buildPlaces = (today: Date): ItemDraft[] =>
  families.flatMap((family) =>
    family.kinds.flatMap((kind) =>
      kind.spots.map((spot, index) =>
        buildPlace(family, kind, typeof spot === 'string' ? { name: spot } : spot, index, today),
      ),
    ),
  );
