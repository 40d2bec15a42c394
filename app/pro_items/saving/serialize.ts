/*
 * Picks fields from the item form and passes them to serializeObjectAsFormData as one object. The
 * address, the sections and the dates have their own helpers because they depend on conditions: an
 * address needs a selected city, and dates go out only for an event. Sections pass through
 * serializeSection with the item's name but no stored section, so they are written as new ones.
 */
import { defaultLanguage } from '@/core/edition/appConfig';
import { serializeImage, serializeObjectAsFormData } from '@/core/serialization/serializationHelpers';

import type { ItemForm } from './ItemForm';
import { serializeMap } from './serializeMap';
import { serializeSection } from './serializeSection';

/**
 * The optional parts are spread only when they are truthy, so an empty street leaves no `street`
 * key at all.
 */
const serializeAddress = (form: ItemForm) => ({
  city_id: form.selectedCity,
  latitude: form.latitude,
  longitude: form.longitude,
  ...(form.street && { street: form.street }),
  ...(form.selectedDistrict && { district_id: form.selectedDistrict }),
  ...(form.addressComplementary && { complementary: form.addressComplementary }),
  ...(form.postalCode && { postal_code: form.postalCode }),
});

/**
 * A section in which nothing was filled in yields no attribute values and is dropped. Without
 * `additionalInformation` the result is that falsy value, not an empty list.
 */
const serializeSections = ({ name, additionalInformation, sectionTemplates = [], currentLocale }: ItemForm) =>
  additionalInformation &&
  sectionTemplates
    .map((section) =>
      serializeSection({
        section,
        itemName: name,
        additionalInformation,
        locale: currentLocale ?? defaultLanguage,
      }),
    )
    .filter(({ attribute_values }) => attribute_values.length > 0);

/** The server expects UTC without a zone, as in "2021-05-03 10:00:00". */
const serializeDate = (date?: Date | null) => date?.toISOString().slice(0, 19).replace('T', ' ');

/**
 * A missing date stays undefined, as does the whole list when the form has no `dateInformation`.
 */
const serializeDates = ({ dateInformation }: ItemForm) =>
  dateInformation?.map(({ startingDate, endingDate }) => ({
    starting_at: serializeDate(startingDate),
    ending_at: serializeDate(endingDate),
  }));

/** Builds the multipart body that creates or updates an item. */
export const serialize = (form: ItemForm, isEvent: boolean) =>
  serializeObjectAsFormData(
    {
      slug: form.slug,
      name: form.name,
      category_ids: form.selectedCategory,
      address: form.selectedCity ? serializeAddress(form) : undefined,
      place_id: form.placeID,
      images: form.images?.map(serializeImage),
      cover_image: form.coverImage && serializeImage(form.coverImage),
      section: serializeSections(form),
      tags_ids: form.tagsIDs && serializeMap(form.tagsIDs),
      translations: form.translations,
      cover_image_id: form.coverImageId,
      detached_images: form.detached_images,
      clean_tags: form.cleanTags ? 1 : undefined,
      dates: isEvent ? serializeDates(form) : undefined,
    },
    false,
    ['cover_image', 'images'],
    false,
  );
