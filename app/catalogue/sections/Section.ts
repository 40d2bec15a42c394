import { getLocalizedProperty } from '@/localisation/localizedProperties';

import { AttributeBuilder } from './attributes/AttributeBuilder';
import type { AttributeValue } from './attributes/AttributeValue';
import type { SectionRecord } from './sectionRecord';

/** A part of an item's page: what the item says about the attributes that belong together. */
export class Section {
  constructor(
    readonly id: number,
    readonly slug: string,
    readonly label: string | null | undefined,
    /** Whether the page may fold it to its first attribute. */
    readonly displayCollapsable: boolean,
    readonly displayOrder: number,
    readonly attributes: readonly AttributeValue[],
  ) {}

  static fromJSON(record: SectionRecord, locale?: string | null) {
    return new Section(
      record.id,
      record.slug,
      getLocalizedProperty(record.translations, 'label', locale),
      record.display_collapsable,
      record.display_order,
      record.attributes.map((attribute) => AttributeBuilder.builFromProps(attribute, locale)),
    );
  }

  containsAnyAttributeMatchingSearch(text: string) {
    return this.attributes.some((attribute) => attribute.matchesSearchText(text));
  }
}
