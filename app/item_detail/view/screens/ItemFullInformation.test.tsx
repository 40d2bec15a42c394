import { screen } from '@testing-library/react-native';

import { categoriesReducers } from '@/catalogue/categories/categoriesReducers';
import * as itemsActions from '@/catalogue/itemsStore/itemsActions';
import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import { transportFailure } from '@/core/http/transportFailure';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import * as infoMessageActions from '@/screen/infoMessageActions';
import type { RouteParams } from '@/screen/routes';
import { renderScreen } from '@/screen/screenFixtures';

import { ItemFullInformation } from './ItemFullInformation';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00+02:00') }));

const setUp = (params: RouteParams['itemFullInformation'], get: jest.Mock = jest.fn()) =>
  renderScreen(ItemFullInformation, {
    name: 'itemFullInformation',
    params,
    reducers: { ...currentUserReducers, ...categoriesReducers, ...itemsReducers },
    actionCreators: { ...itemsActions, ...infoMessageActions },
    api: { get },
  });

const bySlug = { itemID: -1, itemType: 'places', itemSlug: 'le-zinc' };

const answer = {
  id: 12,
  slug: 'le-zinc',
  item_type: 'places',
  status: 'published',
  translations: [{ locale: 'fr', name: 'le Zinc', description: 'Un comptoir.' }],
  rating: { average: 4, count: 2 },
};

test('loads the item of a link and shows it', async () => {
  const get = jest.fn(async () => ({ json: { data: [answer] } }));
  await setUp(bySlug, get);
  expect(get.mock.calls).toEqual([[expect.stringMatching(/core\/data\/places\?search=slug:le-zinc$/)]]);
  expect(screen.getByRole('heading', { name: 'Le Zinc' })).toBeOnTheScreen();
  expect(screen.getByText('Un comptoir.')).toBeOnTheScreen();
});

test.each([
  ['is gone', async () => ({ json: { data: [] } }), /no longer available/],
  ["can't be read", async () => ({ json: { data: [{ ...answer, rating: null }] } }), /no longer available/],
  ['gets no answer', () => Promise.reject(transportFailure(new Error())), /connection/],
])('leaves for where the link would lead without it when the item %s', async (_, get, message) => {
  const missingItemCb = jest.fn();
  const store = await setUp({ ...bySlug, missingItemCb }, jest.fn(get));
  expect(missingItemCb).toHaveBeenCalledTimes(1);
  expect(screen.getByText('The screen below')).toBeOnTheScreen();
  expect(store.getState()).toMatchObject({ infoMessage: { message: expect.stringMatching(message) } });
});
