/*
 * Renders the tab with real items built from fixture records, and compares all visible texts in
 * their order on the page. One test covers the sorting and folding of a place's sections, the
 * other the filtering of an event's dates.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { Event } from '@/catalogue/items/Event';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { eventRecord, placeRecord } from '@/catalogue/items/itemFixtures';
import { Place } from '@/catalogue/items/Place';
import type { SectionRecord } from '@/catalogue/sections/sectionRecord';
import { InEnglish } from '@/localisation/localeFixtures';

import { AboutTabContent } from './AboutTabContent';

/**
 * The factories may return null, so a record that makes no item stops the test here with a clear
 * message.
 */
const show = async (item: ItemPropType | null) => {
  if (!item) throw new Error('The record makes no item');
  await render(<AboutTabContent item={item} currentUser={null} />, { wrapper: InEnglish });
};

/**
 * The pattern needs at least one character, so empty texts are left out. A text's children can be
 * several pieces, which are joined into one string.
 */
const texts = () => screen.getAllByText(/./).map(({ children }) => children.join(''));

/** Its attributes are numbered by their place on the page, and come in another order. */
const section = (label: string, display_order: number, display_collapsable: boolean): SectionRecord => ({
  id: display_order,
  slug: label,
  display_order,
  display_collapsable,
  translations: { fr: { label } },
  attributes: [2, 1].map((position) => ({
    id: position,
    attribute_id: position,
    display_label: false,
    display_order: position,
    translations: {},
    type: 'RAW_TEXT',
    value: { translations: { fr: { content: `${label} no. ${position}` } } },
  })),
});

// Sections and attributes are both given in reverse, so the expected order can only come from
// sorting. The labels exist in French alone although the item is made for English, so the test
// also relies on that text being used.
test('puts the parts of a place in their order, and folds those that are long', async () => {
  const sections = [section('cellar', 2, false), section('kitchen', 1, true)];
  await show(Place.fromJSON(placeRecord({ sections }), [], 'en'));
  const cellar = ['Cellar', 'cellar no. 1', 'cellar no. 2'];
  expect(texts()).toEqual(['Kitchen', 'Show all', 'kitchen no. 1', ...cellar]);

  await userEvent.press(screen.getByText('Show all'));
  expect(texts()).toEqual(['Kitchen', 'Hide', 'kitchen no. 1', 'kitchen no. 2', ...cellar]);
});

// The clock is fixed at 4 May before the render, so 6 May is still to come and 3 May is over. The
// expected hours are two ahead of the UTC times in the record.
test('tells only those dates of an event that are still to come', async () => {
  jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00Z') });
  const on = (day: string) => ({ starting_at: `${day}T18:00:00Z`, ending_at: `${day}T20:00:00Z` });
  await show(Event.fromJSON(eventRecord({ dates: [on('2026-05-06'), on('2026-05-03')] }), [], 'en'));
  expect(texts()).toEqual(['Upcoming dates', '6th May, from 20:00 to 22:00']);
  jest.useRealTimers();
});
