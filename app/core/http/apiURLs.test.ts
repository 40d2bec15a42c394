/*
 * Checks the query strings that `itemsURL` and `accountHeartbeatURL` build, without sending any
 * request.
 */
import { accountHeartbeatURL, type ItemsQuery, itemsURL } from './apiURLs';

/**
 * Only the part from the question mark on is compared, so the tests don't depend on the configured
 * server.
 */
const queryOf = (url: string) => url.slice(url.indexOf('?'));
const around = '?referencePointLat=45.76&referencePointLng=4.83';

// The first case shows the defaults. In the second, the empty range sends nothing, yet the next
// one keeps index 1, and its minimum of 0 isn't dropped. The last shows that a search text without
// a locale has no effect.
test.each<[Partial<ItemsQuery>, string]>([
  [{}, '&page=1&per_page=50'],
  [
    {
      page: 2,
      perPage: 10,
      categoryID: 7,
      tags: [4, 9],
      eventDates: ['2026-05-04'],
      selectTypeFilter: [3],
      booleanTypeFilter: [8],
      numberRangeTypeFilter: [{}, { id: 5, min: 0 }],
      eventDateFrom: '2026-05-01',
      limitByDistance: true,
      groupDistances: '0:3000,3000:6000',
    },
    '&page=2&per_page=10&category_id=7&tags[0]=4&tags[1]=9&event_dates[0]=2026-05-04&select_items[0]=3' +
      '&boolean_attributes[0]=8&number_range_attributes[1][id]=5&number_range_attributes[1][min]=0' +
      '&event_date_from=2026-05-01&distance=3000&group_distances=0:3000,3000:6000',
  ],
  [
    { searchText: 'fish & chips #1', locale: 'fr' },
    '&page=1&per_page=50&textSearch[fr]=fish%20%26%20chips%20%231&v2=true',
  ],
  [{ searchText: 'fish' }, '&page=1&per_page=50'],
])('builds the items URL for %j', (options, query) => {
  expect(queryOf(itemsURL({ lat: 45.76, long: 4.83, ...options }))).toBe(around + query);
});

test('adds the open chat to the heartbeat URL, if there is one', () => {
  expect(accountHeartbeatURL(42)).toMatch(/\/account\/heartbeat\?chat_id=42$/);
  expect(accountHeartbeatURL(null)).toMatch(/\/account\/heartbeat$/);
});
