import { categories } from '../catalogue/demo/categories';
import { tagsByID } from '../catalogue/demo/filters';
import type { Item, ItemAddress } from '../catalogue/Item';
import { allItems } from '../catalogue/items';
import { imageID } from '../catalogue/serializeItems';
import { findCity } from '../demo/geography/cities';
import { metresBetween } from '../demo/geography/distance';
import { localized } from '../demo/texts';
import { invalidFields } from '../http/HttpError';
import { type Body, textField } from '../http/readBody';
import { storeUpload } from '../images/uploads';
import type { World } from '../world/World';
import { isStoredText } from './isStoredText';
import { fieldsOf, listOf, numberOf } from './nestedFields';

const invalid = (field: string) => invalidFields({ [field]: ['This value is not valid.'] });

const readIDs = (form: Body, field: string, exists: (id: number) => boolean) => {
  const ids = [...new Set(listOf(form[field]).map(numberOf))];
  if (ids.length === 0 || !ids.every(exists)) throw invalid(field);
  return ids.map((id) => ({ id }));
};

export const readCategories = (form: Body) => {
  const chosen = readIDs(form, 'category_ids', (id) => categories.some((category) => category.id === id));
  return { categories: chosen, category_id: chosen[0]?.id ?? null };
};

export const readTags = (form: Body) => readIDs(form, 'tags_ids', (id) => tagsByID.has(id));

export const readTranslations = (form: Body): Item['translations'] => {
  const translations = Object.entries(fieldsOf(form.translations)).map(([locale, texts]) => ({
    locale,
    name: textField(fieldsOf(texts), 'name'),
    description: textField(fieldsOf(texts), 'description'),
  }));
  if (translations.length === 0 || translations.some(({ name }) => !name)) throw invalid('name');
  return translations;
};

/**
 * A changed name or description also replaces its translations, which would go on showing the former one. They can't be
 * left blank, because the app shows a language whole.
 */
const mergeTranslations = (stored: Item['translations'], sent: Item['translations']) => {
  const outdated = (['name', 'description'] as const).filter((field) => !isStoredText(field, sent, stored));
  const replacements = Object.fromEntries(outdated.map((field) => [field, sent[0]?.[field]]));
  const others = stored.filter(({ locale }) => !sent.some((one) => one.locale === locale));
  return [...sent, ...others.map((texts) => ({ ...texts, ...replacements }))];
};

export const readAddress = (form: Body): ItemAddress => {
  const address = fieldsOf(form.address);
  const city = findCity(numberOf(address.city_id));
  const [lat, lng] = [numberOf(address.latitude), numberOf(address.longitude)];
  if (!city || !(Math.abs(lat) <= 90 && Math.abs(lng) <= 180)) throw invalid('address');
  const district = city.districts.find(({ id }) => id === numberOf(address.district_id));
  return {
    address_street: textField(address, 'street') || null,
    complementary: textField(address, 'complementary') || null,
    postal_code: textField(address, 'postal_code') || null,
    district: district?.name ?? null,
    district_object: district ? { id: district.id, name: district.name } : null,
    city: { id: city.id, translations: localized('name', [city.name, city.name]) },
    country: { alpha_2: city.country.alpha_2, translations: localized('name', city.country.texts) },
    lat,
    lng,
  };
};

/** The app sends UTC without a zone. The response must name the zone, or the app would read local time. */
export const readDates = (form: Body): Item['dates'] => {
  const ranges = listOf(form.dates).map((range) => {
    const timeOf = (field: string) => Date.parse(`${textField(fieldsOf(range), field).replace(' ', 'T')}Z`);
    const [start, end] = [timeOf('starting_at'), timeOf('ending_at')];
    if (!(start <= end)) throw invalid('dates');
    return { starting_at: new Date(start).toISOString(), ending_at: new Date(end).toISOString() };
  });
  if (ranges.length === 0) throw invalid('dates');
  return ranges;
};

/** Stores the uploads, and returns a function that applies the form to an item's image paths. */
export const readImages = async (world: World, form: Body) => {
  const upload = (field: string) =>
    Promise.all(
      listOf(form[field]).map((file) => {
        if (!(file instanceof File)) throw invalid(field);
        return storeUpload(world, file, field);
      }),
    );
  const [covers, added] = await Promise.all([upload('cover_image'), upload('images')]);
  const detached = listOf(form.detached_images).map(numberOf);

  return (paths: string[]) => {
    const kept = paths.filter((path) => !detached.includes(imageID(path)));
    const chosenCover = kept.filter((path) => imageID(path) === numberOf(form.cover_image_id));
    return [...new Set([...covers, ...chosenCover, ...kept, ...added])];
  };
};

/** The app sends the stored coordinates back as rounded texts. */
const isSamePoint = (a: ItemAddress, b: ItemAddress) =>
  Math.abs(a.lat - b.lat) < 1e-6 && Math.abs(a.lng - b.lng) < 1e-6;

/** In metres. An event may have a pin of its own beside its place, such as on the terrace. */
export const STAYS_WITHIN = 50;
/** In metres. An address search lands beside the place, but an event in the square before it is not at the place. */
export const JOINS_WITHIN = 10;

/** A moved event stays at its place while that is near, and joins one of its owner's when it is moved there. */
const findVenue = (world: World, event: Item, address: ItemAddress) => {
  const places = allItems(world).filter(({ item_type }) => item_type === 'places');
  const isNear = (place: Item, reach: number) => metresBetween(place.address, address) <= reach;
  return (
    places.find((place) => place.id === event.place_id && isNear(place, STAYS_WITHIN)) ??
    places.find((place) => place.owner_id === event.owner_id && isNear(place, JOINS_WITHIN))
  );
};

/** Returns what an update form changes, apart from the images. A missing field changes nothing. */
export const itemChanges = (world: World, item: Item, form: Body): Partial<Item> => {
  const changes: Partial<Item> = {};
  if (form.address) {
    changes.address = readAddress(form);
    // A floor or a corrected street doesn't move an event.
    if (item.item_type === 'events' && !isSamePoint(changes.address, item.address))
      changes.place_id = findVenue(world, item, changes.address)?.id ?? null;
  }
  if (form.dates && item.item_type === 'events') changes.dates = readDates(form);
  if (form.tags_ids) changes.tags = readTags(form);
  if (form.clean_tags) changes.tags = [];

  if (form.translations) changes.translations = mergeTranslations(item.translations, readTranslations(form));

  if (form.category_ids) {
    const sent = readCategories(form);
    const idsOf = (list: Item['categories']) => String(list.map(({ id }) => id).sort());
    // Sections follow the templates of the categories. The app warns that they will be removed.
    if (idsOf(sent.categories) !== idsOf(item.categories)) Object.assign(changes, sent, { sections: [] });
  }
  return changes;
};
