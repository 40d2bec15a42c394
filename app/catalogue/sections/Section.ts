/*
 * Turns a section record into a model whose texts are already in one language, and lets a search
 * look through its attributes. A change of locale therefore needs a new section from the record.
 */
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import { AttributeBuilder } from './attributes/AttributeBuilder';
import type { AttributeValue } from './attributes/AttributeValue';
import type { SectionRecord } from './sectionRecord';

/** A section is a group of attributes in the item view. */
export class Section {
  constructor(
    readonly id: number,
    readonly slug: string,
    readonly label: string | null | undefined,
    /** A collapsed section shows only its first attribute. */
    readonly displayCollapsable: boolean,
    readonly displayOrder: number,
    readonly attributes: readonly AttributeValue[],
  ) {}

  /**
   * The attributes keep the order of the record. One attribute of an unknown type throws and so
   * fails the whole section.
   */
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

  /**
   * An empty section never matches.
   */
  containsAnyAttributeMatchingSearch(text: string) {
    return this.attributes.some((attribute) => attribute.matchesSearchText(text));
  }
}
