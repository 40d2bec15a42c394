/*
 * Turns a section record into the object that the section lists, editors and serializers share.
 * The name is resolved for one language when the instance is made, so another language needs a new
 * instance. All translations are kept beside it, because serializeSection sends them.
 */
import { isOpeningHoursSection } from '@/catalogue/items/openingSchedule';
import type { SectionTemplateRecord } from '@/catalogue/sections/sectionTemplateRecord';
import { capitalizeWords } from '@/core/texts/textHelpers';
import { getLocalizedProperty, type LocalizedFields } from '@/localisation/localizedProperties';

import { type AttributeTemplate, buildAttributeTemplate } from './AttributeTemplate';

/** The server decides, for each category, which sections a professional may fill in. */
export class SectionTemplate {
  constructor(
    readonly id: number,
    readonly name: string,
    readonly slug: string,
    readonly displayOrder: number,
    readonly displayCollapsable: boolean,
    readonly attributes: readonly AttributeTemplate[],
    readonly categoryIDs: readonly number[],
    readonly translations: LocalizedFields<'label'>,
  ) {}

  /**
   * The slug stands in for a missing label. Attributes that buildAttributeTemplate rejects vanish,
   * since flatMap drops the empty array, so `attributes` may end up empty.
   */
  static fromJSON(record: SectionTemplateRecord, locale?: string | null) {
    return new SectionTemplate(
      record.id,
      capitalizeWords(getLocalizedProperty(record.translations, 'label', locale) ?? record.slug),
      record.slug,
      record.display_order,
      record.display_collapsable,
      record.attributes.flatMap((attribute) => buildAttributeTemplate(attribute, locale) ?? []),
      record.category_ids,
      record.translations,
    );
  }

  get isOpeningHoursSection() {
    // The name refers to the imported function here, not to this getter, so there is no recursion.
    return isOpeningHoursSection(this);
  }
}
