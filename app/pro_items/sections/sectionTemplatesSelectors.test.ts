/*
 * Checks which templates are offered for a list of categories, in what order and under which
 * names.
 */
import { Map } from 'immutable';

import type { AttributeType } from '@/catalogue/sections/attributes/attributeTypes';
import type { SectionTemplateRecord } from '@/catalogue/sections/sectionTemplateRecord';

import { getSectionsTemplatesForCategory } from './sectionTemplatesSelectors';

/**
 * An undefined type stands for an attribute that has no editor. Attributes get no translations, so
 * their labels turn out empty.
 */
const template = (
  id: number,
  label: string,
  category_ids: number[],
  types: (AttributeType | undefined)[],
): SectionTemplateRecord => ({
  id,
  slug: label,
  display_order: 1,
  display_collapsable: false,
  category_ids,
  translations: { fr: { label } },
  attributes: types.map((type, index) => ({ id: index, type, display_label: true, translations: {} })),
});

const records = [
  template(1, 'LE MENU', [10], ['RAW_TEXT', undefined]),
  template(2, 'horaires', [10, 20], ['TIME_INTERVALS']),
  template(3, 'vidéos', [10, 20], [undefined]),
];

// Category 20 comes first and offers template 2; category 10 then adds template 1, while its
// repeated template 2 is ignored. Template 3 is missing because its only attribute has no type.
test('offers each editable template once, in the order of the categories', () => {
  const state = { currentLocale: 'fr', sectionTemplates: Map(records.map((record) => [record.id, record])) };
  expect(getSectionsTemplatesForCategory(state, { categoryID: [20, 10] })).toMatchObject([
    { name: 'Horaires' },
    { name: 'Le Menu', attributes: [{ type: 'RAW_TEXT', label: '' }] },
  ]);
});
