/*
 * Builds the demo events from plans that are grouped by category slug. Plans give their times
 * relative to today, as a day offset and a decimal hour, so 20.5 means 20:30. Places have to be
 * built first, because an event takes over the address and id of its venue. eventDaysAt needs only
 * the plans, so it can be called while the places are still being built.
 */
import { accountID } from '../../accounts/demo/people';
import { demoAccounts } from '../../demo/accounts';
import { addressAt, streets } from '../../demo/geography/streets';
import { Random } from '../../demo/Random';
import { slugOf } from '../../demo/slugOf';
import type { Item } from '../Item';
import { addressRecord } from './addressRecord';
import { attributes as a, section, templates } from './attributes';
import { categoryOf } from './categories';
import { markets, matches, workshops } from './events/daytime';
import type { EventPlan, Range } from './events/EventPlan';
import { concerts, festivals } from './events/music';
import { exhibitions, stagePlays } from './events/stages';
import { tagID } from './filters';
import type { ItemDraft } from './withCovers';

/**
 * Each key must be the slug of a category. Event ids depend on the position in these lists, so a
 * plan inserted in the middle shifts the ids of those after it.
 */
const programme: Record<string, EventPlan[]> = {
  concerts,
  stage: stagePlays,
  exhibitions,
  markets,
  matches,
  festivals,
  workshops,
};

/** The hours are local wall-clock time, also on the days when daylight saving time changes. */
const instant = (today: Date, [day, hour]: Range['from']) =>
  new Date(
    today.getFullYear(),
    today.getMonth(),
    today.getDate() + day,
    Math.floor(hour),
    (hour % 1) * 60,
  ).toISOString();

/**
 * A place in the catalogue takes precedence over a street of the same name. On a street the event
 * is put halfway along and gets no place_id. A name that matches neither stops the build, so a
 * typo in a plan shows up at once.
 */
const venue = (name: string, places: Item[]) => {
  const place = places.find(({ translations }) => translations[0]?.name === name);
  if (place) return { place, address: place.address };
  const street = streets.find((known) => known.name === name);
  if (!street) throw new Error(`There is neither a place nor a street "${name}" for an event.`);
  return { address: addressRecord(addressAt(street, 0.5)) };
};

/**
 * A plan without a price becomes a free event with admission 0 and no booking link. Its first
 * scene is passed on as the cover, and the remaining ones become image paths numbered from 0.
 */
const buildEvent = (plan: EventPlan, slug: string, index: number, today: Date, places: Item[]): ItemDraft => {
  const category = categoryOf(slug);
  // The third plan of category 12 gets 12 * 100 + 2 + 1 = 1203. More than 99 plans in a category
  // would run into the ids of the next one.
  const id = category.id * 100 + index + 1;
  const { place, address } = venue(plan.at, places);
  const itemSlug = slugOf(plan.name[0]);
  const random = new Random(itemSlug);
  // The English translation is added only when both its name and its text exist; otherwise the
  // event has French alone.
  const [french, english] = plan.text;
  // The first plan of a category was created 14 days ago at 10:00, the second 15 days ago, and so
  // on. Date carries a day below 1 back into the previous month.
  const created = instant(today, [-14 - index, 10]);
  return {
    id,
    item_type: 'events',
    slug: itemSlug,
    owner_id: plan.ownedBy ? accountID(demoAccounts.professional) : null,
    status: 'published',
    featured: plan.isFeatured ?? false,
    featuring_rating: plan.isFeatured ? random.integer(4, 10) : 0,
    category_id: category.id,
    categories: [{ id: category.id }],
    translations: [
      { locale: 'fr', name: plan.name[0], description: french },
      ...(plan.name[1] && english ? [{ locale: 'en', name: plan.name[1], description: english }] : []),
    ],
    address,
    place_id: place?.id ?? null,
    dates: plan.when(today.getDay()).map(({ from, to }) => ({
      starting_at: instant(today, from),
      ending_at: instant(today, to),
    })),
    sections: [
      section(id, templates.visit, [
        a.free.value(plan.price === undefined),
        a.entryPrice.value(plan.price ?? 0),
        ...(plan.price === undefined ? [] : [a.booking.value([`https://billets.example/${itemSlug}`])]),
        ...(plan.programme ? [a.programme.value(plan.programme)] : []),
      ]),
    ],
    tags: plan.tags.map((tag) => ({ id: tagID(tag) })),
    covers: plan.scenes.slice(0, 1),
    imagePaths: plan.scenes.slice(1).map((scene, shot) => `${scene}/${id}-${shot}.png`),
    rating: { average: Number(random.between(3.8, 4.9).toFixed(1)), count: random.integer(3, 90) },
    created_at: created,
    updated_at: created,
  };
};

/** Returns the weekdays on which a place hosts an event, so that it isn't closed then. */
export const eventDaysAt = (place: string, today: Date) =>
  new Set(
    Object.values(programme)
      .flat()
      .filter(({ at }) => at === place)
      .flatMap(({ when }) => when(today.getDay()))
      .map(({ from: [day] }) => (today.getDay() + day) % 7),
  );

/**
 * The index restarts at 0 for each category, as the id formula expects.
 */
export const buildEvents = (today: Date, places: Item[]): ItemDraft[] =>
  Object.entries(programme).flatMap(([slug, plans]) =>
    plans.map((plan, index) => buildEvent(plan, slug, index, today, places)),
  );
