/*
 * Checks the multipart body that an item form turns into, at two levels. The tests of `serialize`
 * flatten the form data into lines of field and value, while those of `serializeSection` look at
 * the plain object for one section. The last test takes its form values from
 * `formValuesFromAttributes`, so it covers the way from stored attributes back to the body.
 */
import type { AttributeType } from '@/catalogue/sections/attributes/attributeTypes';
import type { AttributeRecord } from '@/catalogue/sections/sectionRecord';

import { formValuesFromAttributes } from '../sections/sectionValues';
import type { AttributeFormValue, SectionLayout } from './AdditionalInformationValues';
import type { ItemForm } from './ItemForm';
import { serialize } from './serialize';
import { serializeSection } from './serializeSection';

// A file becomes a short text here, so that the expected lines can show which file went into which
// field.
jest.mock('@/platform/fileParts', () => ({
  appendFile: (form: FormData, field: string, { name }: { name: string }) =>
    form.append(field, `file ${name}`),
}));

/**
 * Iterating the form data gives pairs of field and value, which are joined to lines such as
 * `tags_ids[0] = 8`.
 */
const partsOf = (form: ItemForm, isEvent = false) =>
  [...(serialize(form, isEvent) as unknown as Iterable<string[]>)].map((part) => part.join(' = '));

const photo = (fileName: string) => ({ uri: `file:///${fileName}`, fileName, type: 'image/jpeg' });
/**
 * Months count from 0, so this is a time on 15 May in the local zone.
 */
const at = (hours: number, minutes = 0) => new Date(2030, 4, 15, hours, minutes);

/**
 * Attribute 7 is the only one in the template. Tests that use an attribute 8 show what happens to
 * values that the template lacks.
 */
const templateOf = (type: AttributeType, isOpeningHoursSection = false): SectionLayout => ({
  slug: 'horaires',
  displayOrder: 1,
  displayCollapsable: true,
  translations: {},
  isOpeningHoursSection,
  attributes: [{ id: 7, type, displayOptions: { display_label: true } }],
});

/**
 * The explicit offset of one hour makes the result independent of the machine's zone: 20:30 is
 * 19:30 in UTC, and 00:15 on 16 May is 23:15 on the day before.
 */
const dateInformation = [
  { startingDate: new Date('2030-05-15T20:30:00+01:00'), endingDate: new Date('2030-05-16T00:15:00+01:00') },
];

// The whole list of lines is compared, so an unexpected field fails a case as well. `isEvent`
// keeps its default here, which is what the row about a place's dates relies on.
test.each<[string, ItemForm, string[]]>([
  [
    'selected tags in order',
    {
      tagsIDs: new Map([
        [8, true],
        [5, false],
        [3, true],
      ]),
    },
    ['tags_ids[0] = 8', 'tags_ids[1] = 3'],
  ],
  ['the removal of all tags', { cleanTags: true }, ['clean_tags = 1']],
  ['no address without a city', { latitude: '45.7', longitude: '4.8', street: 'Rue Neuve' }, []],
  [
    'an address without its empty fields',
    {
      selectedCity: '1',
      selectedDistrict: '',
      latitude: '45.7',
      longitude: '4.8',
      street: '',
      postalCode: '69001',
    },
    [
      'address[city_id] = 1',
      'address[latitude] = 45.7',
      'address[longitude] = 4.8',
      'address[postal_code] = 69001',
    ],
  ],
  [
    'changed photos',
    { images: [photo('a.jpg'), photo('b.jpg')], coverImage: photo('c.jpg'), detached_images: [4] },
    ['images[] = file a.jpg', 'images[] = file b.jpg', 'cover_image = file c.jpg', 'detached_images[0] = 4'],
  ],
  ['nothing for empty lists', { images: [], detached_images: [] }, []],
  ['no dates for a place', { dateInformation }, []],
  ['no section without values', { additionalInformation: {}, sectionTemplates: [templateOf('BOOLEAN')] }, []],
])('sends %s', (_, form, expected) => expect(partsOf(form)).toEqual(expected));

test('sends the dates of an event in UTC without a zone', () =>
  expect(partsOf({ dateInformation }, true)).toEqual([
    'dates[0][starting_at] = 2030-05-15 19:30:00',
    'dates[0][ending_at] = 2030-05-15 23:15:00',
  ]));

test("derives the slugs of a new item's sections from its name", () => {
  // The opening hours run past midnight, and their end is still sent as a plain time of day.
  const parts = partsOf({
    name: 'Chez Hélène',
    sectionTemplates: [templateOf('TIME_INTERVALS', true)],
    additionalInformation: { openingHours: { 7: { time_1_from: at(22), time_1_to: at(2, 30) } } },
  });
  // The suffix is random and may have fewer than four characters, so only its shape is checked.
  // Other fields of the section may be present too.
  expect(parts).toEqual(
    expect.arrayContaining([
      expect.stringMatching(/^section\[0]\[slug] = chez_hélène_horaires_\w{1,4}$/),
      'section[0][attribute_values][0][attributable][time_to] = 02:30:00',
    ]),
  );
});

const lunch = { time_1_from: at(12), time_1_to: at(14) };

// The last column lists the `attributable` of each entry sent. An empty time interval gives no
// entry at all, whereas an empty text gives one whose `attributable` is undefined.
test.each<[AttributeType, AttributeFormValue['value'], unknown[]]>([
  ['RAW_TEXT', 'Bus 9', [{ field_type: 'raw_text_field', translations: { fr: { content: 'Bus 9' } } }]],
  ['HTML', '', [undefined]],
  ['BOOLEAN', false, [{ field_type: 'boolean_field', value: 0 }]],
  ['SELECT', '12,15', [{ field_type: 'select_field', value: ['12', '15'] }]],
  ['NUMBER_RANGE', 4.5, [{ field_type: 'number_range_field', value: 4.5 }]],
  ['TIME_INTERVALS', {}, []],
  [
    'TIME_INTERVALS',
    lunch,
    [{ field_type: 'timeinterval_field', time_from: '12:00:00', time_to: '14:00:00' }],
  ],
  [
    'ONE_TIME_INTERVAL',
    { ...lunch, time_2_from: at(19), time_2_to: at(23) },
    [expect.objectContaining({ field_type: 'two_timeinterval_field', time_2_to: '23:00:00' })],
  ],
])('serialises the %s value %j', (type, value, expected) => {
  // The common values hold the attributes of several sections together. Attribute 8 is not in this
  // template and there is no stored section, so its value must not show up.
  const { attribute_values } = serializeSection({
    section: templateOf(type),
    additionalInformation: { commonSections: { 7: { value }, 8: { value: 'of another section' } } },
    locale: 'fr',
  });
  expect(attribute_values.map(({ attributable }) => attributable)).toEqual(expected);
});

test('an update keeps the place of its section, texts in another language only, and what its template lacks', () => {
  // The text exists in English only, while the section is serialised for `fr`. It must come back
  // under `en`, not as a French text.
  const translations = { en: { content: 'Line A' } };
  // The stored order is 4 and the template's is 1, so the expected 4 can only come from the stored
  // section.
  const common = { id: 1, display_order: 4, translations: {} };
  const text: AttributeRecord = {
    ...common,
    attribute_id: 7,
    display_label: true,
    type: 'RAW_TEXT',
    value: { translations },
  };
  // Attribute 8 is stored but missing from the template. Unlike the foreign value in the test
  // above, it has to stay in the body.
  const attributes = [text, { ...text, attribute_id: 8 }];
  const body = serializeSection({
    section: templateOf('RAW_TEXT'),
    stored: { ...common, slug: 'horaires', display_collapsable: false, attributes },
    additionalInformation: formValuesFromAttributes(attributes, false),
    locale: 'fr',
  });
  // Fields that aren't listed are ignored, but the array must have exactly these two entries in
  // this order.
  expect(body).toMatchObject({
    mobile_display_order: 4,
    attribute_values: [7, 8].map((attribute_id) => ({ attribute_id, attributable: { translations } })),
  });
});
