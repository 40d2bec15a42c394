/*
 * Folds lists of form events over an address with the reducer and checks the values that come out,
 * whether they may be saved and how they merge with a newer saved address. Nothing is rendered or
 * requested here: the answer of a lookup is one more event, so a late or outdated answer is just a
 * matter of its place in the list. The order of the events is therefore the point of most cases.
 */
import { parseAddress } from '@/catalogue/items/Address';

import { type AddressFormEvent, addressFormReducer } from './addressFormReducer';
import {
  type AddressFormValues,
  addressFormValuesOf,
  areAddressesEqual,
  EMPTY_ADDRESS,
  isAddressValid,
  mergeAddresses,
} from './AddressFormValues';

/**
 * The address goes through the same parsing as one from the server. One coordinate is a number
 * with many decimals and the other is text.
 */
const stored = addressFormValuesOf(
  parseAddress({
    address_street: '3 rue Neuve',
    district: 'Les Pentes',
    district_object: { id: 101, name: 'Les Pentes' },
    city: { id: 1, translations: [] },
    country: { alpha_2: 'FR', translations: [] },
    lat: 45.76712345678912,
    lng: '4.83',
  }),
);

/**
 * An empty list gives the starting values back, and each event sees what the former ones have
 * left.
 */
const after = (events: AddressFormEvent[], values = stored) => events.reduce(addressFormReducer, values);

/**
 * The country is the stored one, so a result with this address does not empty the city id. The
 * city is known by name only, and stays pending until a cityChosen event brings its id.
 */
const found = {
  street: '1 quai Rambaud',
  selectedCountry: 'FR',
  cityName: 'lyon',
  districtName: '',
  postalCode: '69002',
};
/**
 * The reducer stores this point with six decimals, as 45.700000 and 4.800000.
 */
const pressed: AddressFormEvent = { type: 'mapPressed', point: { latitude: 45.7, longitude: 4.8 } };
/**
 * The coordinates are compared as text, so they must be written exactly as the reducer stores
 * those of the pressed point. Without a result this stands for an empty response, and the cases
 * add one where they need it.
 */
const lookedUp = { type: 'pointLookedUp', latitude: '45.700000', longitude: '4.800000' } as const;

// The ids come as a number or as text, and String makes them comparable: 1 equals the stored city
// '1'. The position of the user is ignored because the address already has coordinates.
test('stays unchanged and valid when the selectors report the stored values', () => {
  const values = after([
    { type: 'countryChosen', id: 'FR' },
    { type: 'cityChosen', id: 1 },
    { type: 'districtChosen', id: '101' },
    { type: 'userLocated', point: { latitude: 1, longitude: 2 } },
  ]);
  expect([areAddressesEqual(values, stored), isAddressValid(values)]).toEqual([true, true]);
});

// Each row names only the fields that it is about, since toMatchObject ignores the others. A late
// response is dropped once fromMap is false, which is what choosing another city or a district
// does. Typing a street leaves fromMap set, so the response is accepted there, and the typed
// fields are laid over it.
test.each<[string, AddressFormEvent[], Partial<AddressFormValues>]>([
  [
    'another country empties city and district',
    [{ type: 'countryChosen', id: 'CH' }],
    { selectedCity: '', selectedDistrict: '' },
  ],
  [
    'another city empties the district',
    [{ type: 'cityChosen', id: 2 }],
    { selectedCity: '2', selectedDistrict: '' },
  ],
  [
    'an address without a district empties it in the same city',
    [
      { type: 'addressFound', result: found },
      { type: 'cityChosen', id: 1 },
    ],
    { street: found.street, selectedCity: '1', selectedDistrict: '', cityName: '' },
  ],
  [
    'a looked-up point fills the address',
    [pressed, { ...lookedUp, result: found }],
    { street: found.street, fromMap: false },
  ],
  [
    'an empty response keeps the point',
    [pressed, lookedUp],
    { street: stored.street, latitude: '45.700000', fromMap: false },
  ],
  [
    'a response for a former point is ignored',
    [
      pressed,
      { type: 'mapPressed', point: { latitude: 45.8, longitude: 4.8 } },
      { ...lookedUp, result: found },
    ],
    { street: stored.street, fromMap: true },
  ],
  [
    'a late response leaves a typed street alone, and fills the rest',
    [pressed, { type: 'typed', field: 'street', text: '2 rue Neuve' }, { ...lookedUp, result: found }],
    { street: '2 rue Neuve', postalCode: found.postalCode, cityName: found.cityName },
  ],
  [
    'a late response leaves a chosen city alone',
    [pressed, { type: 'cityChosen', id: 2 }, { ...lookedUp, result: found }],
    { selectedCity: '2', cityName: '' },
  ],
  [
    'a late response leaves a chosen district alone',
    [pressed, { type: 'districtChosen', id: 102 }, { ...lookedUp, result: found }],
    { selectedDistrict: '102', districtName: '' },
  ],
  [
    'a suggestion whose details failed is not fetched again over a chosen city',
    [
      { type: 'placeChosen', place: { place_id: '7', description: '' } },
      { type: 'lookupDelayed', lookup: 'chosenPlace' },
      { type: 'cityChosen', id: 2 },
    ],
    { selectedCity: '2', chosenPlace: undefined },
  ],
  [
    'a typed coordinate is not looked up',
    [pressed, { type: 'typed', field: 'latitude', text: '45' }],
    { fromMap: false },
  ],
])('%s', (_, events, expected) => expect(after(events)).toMatchObject(expected));

// Only an address without any coordinates takes the user's position. It then counts as a point of
// the map, so its address is looked up as well.
test('starts a new address where the user stands', () =>
  expect(
    after([{ type: 'userLocated', point: { latitude: 45.7, longitude: 4.8 } }], EMPTY_ADDRESS),
  ).toMatchObject({
    latitude: '45.700000',
    fromMap: true,
  }));

// A new point blocks saving until its lookup ends or is marked as delayed. Pressing again clears
// that mark, even for the same point, so the third row waits anew. After a result the name of its
// city is still pending, and only cityChosen ends the wait.
test.each<[boolean, AddressFormEvent[]]>([
  [false, [pressed]],
  [true, [pressed, { type: 'lookupDelayed', lookup: 'fromMap' }]],
  [false, [pressed, { type: 'lookupDelayed', lookup: 'fromMap' }, pressed]],
  [false, [pressed, { ...lookedUp, result: found }]],
  [true, [pressed, { ...lookedUp, result: found }, { type: 'cityChosen', id: 1 }]],
])(
  'waits for the address and the city of a new point, unless it takes long: %s after %j',
  (isValid, events) => expect(isAddressValid(after(events))).toBe(isValid),
);

// The arguments of the merge are the address that the editing started from, the edited one and the
// latest one.
test('keeps what was changed elsewhere, but no city for a point in another one', () => {
  // Three fields differ from the stored address: the street, the city and the latitude.
  const elsewhere = { ...stored, street: '5 rue Neuve', selectedCity: '2', latitude: '45.9' };
  const typed = after([{ type: 'typed', field: 'postalCode', text: '69001' }]);
  // Only the postal code was edited, so all other fields are those of the latest address. The
  // record of typed fields comes along with the edit.
  expect(mergeAddresses(stored, typed, elsewhere)).toEqual({
    ...elsewhere,
    postalCode: '69001',
    typedFields: { postalCode: '69001' },
  });
  // The street was not edited and is taken from the latest address. The city was not edited
  // either, yet it stays '1': city '2' belongs to the other point, not to the one pressed here.
  expect(mergeAddresses(stored, after([pressed]), elsewhere)).toMatchObject({
    street: '5 rue Neuve',
    selectedCity: '1',
    latitude: '45.700000',
  });
});

// The form holds 45.700000 where the latest address has 45.7. Compared as text they would differ,
// and the form would go on reporting a change after it was saved.
test('has no change left once the server has a point of the map, whose last zeros it drops', () => {
  const latest = { ...stored, latitude: '45.7', longitude: '4.8' };
  expect(areAddressesEqual(mergeAddresses(stored, after([pressed]), latest), latest)).toBe(true);
});

// Choosing a district ends the lookups, which must not make up for a bad coordinate. A space at
// the end is accepted, while 91 lies beyond the pole and a decimal comma does not make a number.
test.each([
  ['45.7 ', true],
  ['91', false],
  ['', false],
  ['45,7', false],
])('whatever is chosen afterwards, the latitude "%s" is valid: %s', (text, isValid) =>
  expect(
    isAddressValid(
      after([
        { type: 'typed', field: 'latitude', text },
        { type: 'districtChosen', id: 102 },
      ]),
    ),
  ).toBe(isValid),
);

// Missing parts become empty strings instead of undefined.
test('reads an address without city, country or coordinates', () =>
  expect(addressFormValuesOf(parseAddress({}))).toMatchObject({
    selectedCountry: '',
    selectedCity: '',
    street: '',
  }));
