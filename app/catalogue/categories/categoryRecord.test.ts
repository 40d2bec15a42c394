/*
 * Passes server-shaped lists through the two parsing steps and checks the records that come out:
 * which elements survive and in what order, what malformed fields become, and how filters, tags
 * and section templates are read. parse takes a whole list, and parseOne a single category with
 * some fields changed. Most expectations use toMatchObject, which ignores fields that a case
 * doesn't name. The filter type test depends on the order of its calls, because parsed templates
 * affect later ones.
 */
import type { ServerFilterAttribute } from '../filters/filterRecord';
import type { ServerSectionTemplate } from '../sections/sectionTemplateRecord';
import { parseAllTypesCachedCategories, parseCategoriesResponse } from './CategoriesApi';
import { malformedCategory, serverCategory } from './categoryFixtures';
import type { ServerCategory } from './categoryRecord';

const parse = (...data: ServerCategory[]) => parseAllTypesCachedCategories(parseCategoriesResponse({ data }));

/**
 * Fields that a case leaves out keep the fixture's valid values, such as the slug category_1.
 */
const parseOne = (fields: Partial<ServerCategory>) => parse(serverCategory(1, fields)).establishments;

test('orders categories and links together, and drops malformed ones, children of links, orphans and cycles', () => {
  const { establishments, links } = parse(
    serverCategory(5),
    serverCategory(6, { website_url: 'https://ulvara.com' }),
    serverCategory(7, { parent_id: 5 }),
    serverCategory(8, { parent_id: 6 }),
    serverCategory(9, { parent_id: 404 }),
    serverCategory(10, { parent_id: 10 }),
    serverCategory(11, { parent_id: 12 }),
    serverCategory(12, { parent_id: 11 }),
    serverCategory(13, { parent_id: 12 }),
    malformedCategory(14),
    serverCategory(15, { parent_id: 14 }),
    malformedCategory(16, { website_url: 'https://ulvara.com' }),
  );
  // Array lengths must match, so nothing else survived: 8 is under a link, 9 under a missing
  // parent, 10 under itself, 11 and 12 form a loop that 13 leads into, and 15 is under the
  // malformed 14. Positions count from 1 across both kinds, so link 6 takes 2 and category 7 gets
  // 3.
  expect(establishments.categories).toMatchObject([
    { id: 5, sort_order: 1 },
    { id: 7, sort_order: 3 },
  ]);
  // Element 16 has a URL but lacks required fields, so it is dropped from the links.
  expect(links).toMatchObject([{ id: 6, sort_order: 2, translations: { fr: { name: 'Catégorie 6' } } }]);
});

/**
 * The wide `object` type lets these wrongly typed values pass as server fields. They must fall
 * back to empty text or undefined without costing the whole category.
 */
const malformed: object = {
  slug: 5,
  name: { a: 1 },
  description: ['Bars'],
  icon: { url: true },
  colors: '{"primary":5}',
  website_url: {},
};

// Each row pairs server fields with the record fields they must give. A missing name comes from
// the slug, and a blank slug leaves it empty. The first row sends no display mode, so its LIST is
// the app's default. An icon's URL wins over its code unless it is empty, and a parent id of 0
// means no parent.
test.each<[Partial<ServerCategory>, object]>([
  [{ slug: 'night_clubs' }, { name: 'Night clubs', color: undefined, view_mode: 'LIST' }],
  [
    { slug: null, name: 'Clubs' },
    { slug: '', name: 'Clubs' },
  ],
  [
    { slug: ' ', parent_id: 0 },
    { name: '', parent_id: undefined },
  ],
  [
    { colors: '{"primary":"#f00","primary_tint_1":""}', mobile_default_display_mode: 'map' },
    { color: '#f00', tint_color: undefined, view_mode: 'MAP' },
  ],
  [{ icon_code: 'bars', icon: { url: 'https://ulvara.com/a.png' } }, { icon: 'https://ulvara.com/a.png' }],
  [{ icon_code: 'bars', icon: { url: '' } }, { icon: 'bars' }],
  [{ colors: 'red' }, { slug: 'category_1', color: undefined }],
  [malformed, { slug: '', name: '', description: '', icon: undefined, color: undefined }],
  [{ descendants: [{ id: 7 }, { id: 9, is_top_10: true }] }, { descendants: [7, 9], top_10_id: 9 }],
])('parses %j', (fields, record) => {
  expect(parseOne(fields).categories[0]).toMatchObject(record);
});

type ServerAttribute = ServerSectionTemplate['attributes'][number];

const attribute = (id: number, fieldType: ServerAttribute['field_type'], order = 0): ServerAttribute => ({
  id,
  field_type: fieldType,
  pivot: { mobile_display_order_in_section: order, mobile_display_type: 'split_col' },
  translations: [{ locale: 'fr', label: 'Terrasse' }],
});

const template = (...attributes: ServerAttribute[]): ServerSectionTemplate => ({
  id: 1,
  slug: 'table',
  pivot: { category_id: 1 },
  translations: [],
  attributes,
});

const filterAttribute = (fields: Partial<ServerFilterAttribute>): ServerFilterAttribute => ({
  id: 123,
  field_type_id: 0,
  items: [],
  translations: [{ locale: 'fr', label: 'Terrasse' }],
  ...fields,
});

test('resolves the filter type of an attribute from the templates parsed so far', () => {
  // Attribute 123 and field type 70 both recur in the template below, which is what links the
  // filter to it.
  const overYesNo = { filter_attributes: [filterAttribute({ field_type_id: 70 })] };
  // Nothing parsed so far describes this field type, so the filter falls back to a select.
  expect(parseOne(overYesNo).filters[0]?.type).toBe('FILTER_TYPE_SELECT');

  const yesNo = template(attribute(123, { id: 70, slug: 'boolean_field' }));
  expect(parseOne({ ...overYesNo, section_templates: [yesNo] }).filters[0]?.type).toBe('FILTER_TYPE_BOOLEAN');
  // This call has no template, yet the type is still known, because what a template teaches
  // outlives the call. Moving the first expectation down here would make it fail.
  expect(parseOne(overYesNo).filters[0]?.type).toBe('FILTER_TYPE_BOOLEAN');
});

test('puts tag filters before attribute filters, and keeps the options of each', () => {
  const { categories, filters, tags, attribute_values } = parseOne({
    filter_sections: [
      {
        id: 20,
        filter_type: { slug: 'dropdown' },
        tags: [{ id: 4, slug: 'calm', translations: [{ locale: 'fr', name: 'Au calme' }] }],
        translations: [{ locale: 'fr', title: 'Envies' }],
      },
    ],
    filter_attributes: [
      filterAttribute({
        items: [{ id: 8, translations: [{ locale: 'fr', content: 'Sur cour' }] }],
        range: { min_value: '5', max_value: '0', step_value: 'x', translations: [] },
      }),
    ],
  });
  // The category holds only ids, and the full filters and tags are in the lists beside it.
  expect(categories[0]).toMatchObject({ filters: [20, 123], tags: [4] });
  // Range values arrive as text: "5" is read as 5, while "0" and "x" both end up as 1.
  expect(filters).toMatchObject([
    { id: 20, type: 'SINGLE_TAGS_SELECTION', tags: [4] },
    { id: 123, items: [8], range: { min_value: 5, max_value: 1, step_value: 1 } },
  ]);
  // A filter section keeps its text as `title`, whereas an attribute's label is stored as
  // `content`.
  expect(filters.map(({ translations }) => translations.get('fr'))).toEqual([
    { title: 'Envies' },
    { content: 'Terrasse' },
  ]);
  expect(tags[0]?.translations.get('fr')?.name).toBe('Au calme');
  expect(attribute_values[0]?.translations.get('fr')?.content).toBe('Sur cour');
});

test('orders the attributes of a section template, and leaves unknown kinds without a type', () => {
  const text = { id: 1, slug: 'raw_text_field' };
  const [section] = parseOne({
    section_templates: [
      template(attribute(1, text, 2), attribute(2, text, 1), attribute(3, { id: 99, slug: 'video' }, 2)),
    ],
  }).section_templates;
  expect(section).toMatchObject({ display_collapsable: false, category_ids: [1] });
  // The display orders of 1, 2 and 3 are 2, 1 and 2, so 2 comes first, and the tied 1 and 3 keep
  // their incoming order. Attribute 3 stays in the list although its kind is unknown.
  expect(section?.attributes).toMatchObject([
    { id: 2, type: 'RAW_TEXT', display_type: 'SPLIT_COL', translations: { fr: { label: 'Terrasse' } } },
    { id: 1 },
    { id: 3, type: undefined },
  ]);
});
