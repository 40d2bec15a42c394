/*
 * Builds sections from records shaped like the server's, renders one attribute value at a time and
 * compares the visible text. The locale is English while many sample texts exist only in French,
 * so the expectations also fix the fallback for a missing translation. Links, the search and the
 * number format have their own tests.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';
import { links } from '@/platform/links';

import { formatNumberRangeValue } from './attributes/numberRange';
import { AttributeValueView } from './components/AttributeValueView';
import { Section } from './Section';
import type { TypedValue } from './sectionRecord';

/**
 * Two values get the ids 0 and 1 and the attribute ids 100 and 101. The value is spread first, so
 * it can't override these fields.
 */
const sectionWith = (...values: TypedValue[]) =>
  Section.fromJSON(
    {
      id: 1,
      slug: 'at_the_table',
      display_order: 1,
      display_collapsable: false,
      translations: { fr: { label: 'À table' } },
      attributes: values.map((value, index) => ({
        ...value,
        id: index,
        attribute_id: 100 + index,
        display_label: true,
        display_order: index,
        translations: { fr: { label: 'Le midi' }, en: { label: 'Lunch' } },
      })),
    },
    'en',
  );

const inFrench = (content: string) => ({ translations: { fr: { content } } });

/** Renders the value as the item view does. */
const renderValue = async (value: TypedValue) => {
  const [attribute] = sectionWith(value).attributes;
  if (!attribute) throw new Error('The section has no attribute.');
  const view = <AttributeValueView attribute={attribute} item={{ name: 'Chez <Ada>' }} currentLocale="en" />;
  await render(view, { wrapper: InEnglish });
  // The query gives an empty list when no text is drawn, where a `getAllByText` would throw. The
  // empty selection relies on that.
  return screen.queryAllByText(/./).map(({ children }) => children.join(''));
};

const day = (...hours: [from: string, to: string][]): TypedValue => ({
  type: 'TIME_INTERVALS',
  value: hours.map(([from, to]) => ({ from: `${from}:00`, to: `${to}:00` })),
});

// The name with angle brackets must come out as text, not as a tag, and a placeholder without a
// user leaves nothing. Intervals that join up from midnight to midnight count as open all day, but
// only in that order: the same two reversed stay two lines.
test.each<[TypedValue, string[]]>([
  [{ type: 'RAW_TEXT', value: inFrench('Au fond de la cour') }, ['Au fond de la cour']],
  [{ type: 'BOOLEAN', value: false }, ['No']],
  [{ type: 'HTML', value: inFrench('<p>#item.name##user.id#</p>') }, ['Chez <Ada>']],
  [{ type: 'SELECT', value: [] }, []],
  [
    {
      type: 'SELECT',
      value: [
        { id: 1, ...inFrench('Jardin') },
        { id: 2, translations: { fr: { content: 'Garage' }, en: { content: 'Parking' } } },
      ],
    },
    ['Jardin, Parking'],
  ],
  [
    { type: 'NUMBER_RANGE', value: { value: 12.5, suffix: '€', translations: { fr: { prefix: 'dès' } } } },
    ['dès\u00a012,50\u00a0€'],
  ],
  [day(), ['Closed']],
  [day(['00:00', '00:00']), ['Open 24h']],
  [day(['00:00', '12:00'], ['12:00', '00:00']), ['Open 24h']],
  [day(['12:00', '00:00'], ['00:00', '12:00']), ['12:00 - 00:00', '00:00 - 12:00']],
])('renders %j', async (value, texts) => {
  expect(await renderValue(value)).toEqual(texts);
});

test.each([
  ['chez@ada.fr', 'mailto:chez@ada.fr'],
  ['04 78 00 00 00', 'tel:04 78 00 00 00'],
  ['Menu : https://ada.fr/menu.', 'https://ada.fr/menu'],
  ['(www.ada.fr)', 'https://www.ada.fr'],
])('opens the link in "%s"', async (text, url) => {
  // The rejected call makes each press run as if no app could open the link. Only the address is
  // expected in the URL, without the full stop or the brackets around it.
  const openURL = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('Nothing can open it'));
  await renderValue({ type: 'RAW_TEXT', value: inFrench(text) });
  await userEvent.press(screen.getByRole('link'));
  expect(openURL).toHaveBeenCalledWith(url);
});

test('searches only its plain text attributes', () => {
  const section = sectionWith(
    { type: 'RAW_TEXT', value: inFrench('Terrasse au soleil') },
    { type: 'HTML', value: inFrench('Une cave') },
  );
  // Capitals and an outer space in the search text make no difference. The word "cave" occurs only
  // in the HTML value, so it isn't found.
  expect(section.containsAnyAttributeMatchingSearch('SOLEIL ')).toBe(true);
  expect(section.containsAnyAttributeMatchingSearch('cave')).toBe(false);
});

// The empty range has no affixes, so the number stands alone. The cases cover rounding up at the
// third decimal, a minus sign before a group and a number too short for a separator.
test.each([
  [1234567.005, '1 234 567,01'],
  [-1000, '-1 000,00'],
  [999, '999,00'],
])('formats %d as "%s"', (value, text) => {
  expect(formatNumberRangeValue({}, value, 'en')).toBe(text);
});
