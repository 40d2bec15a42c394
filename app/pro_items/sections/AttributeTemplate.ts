/*
 * Reduces an attribute record to what the editors and the serializer need, with the label in the
 * requested language. The display settings are kept together, because serializeSection sends them
 * back with the value.
 */
import type { AttributeTemplateRecord } from '@/catalogue/sections/sectionTemplateRecord';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

/** Returns undefined for a type that this version has no editor for. */
export const buildAttributeTemplate = (record: AttributeTemplateRecord, locale?: string | null) => {
  // A record without a type yields that falsy type instead of an object, which callers have to
  // filter out.
  const { id, type, items, range, display_label, display_type, display_alignment, display_order } = record;
  return (
    type && {
      id,
      type,
      label: getLocalizedProperty(record.translations, 'label', locale) ?? '',
      displayOptions: { display_label, display_type, display_alignment, display_order },
      items,
      range,
    }
  );
};

export type AttributeTemplate = Readonly<NonNullable<ReturnType<typeof buildAttributeTemplate>>>;
