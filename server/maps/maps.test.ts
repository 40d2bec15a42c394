/*
 * Checks the map routes through HTTP requests, feeding the answer of one route into the next as an
 * app would. The cases cover the way from typed text to an address and back, a search limited to
 * regions, and the length and shape of a route.
 */
import { testClient } from '../testClient';

const { fetchJSON } = testClient();

test('autocompletes an address, geocodes it and reverse-geocodes it', async () => {
  const { predictions } = (
    await fetchJSON('maps/api/place/autocomplete/json?input=12 rue des nav&language=fr')
  ).body;
  expect(predictions[0].structured_formatting.main_text).toBe('12 rue des Navettes');

  // The place id carries the typed house number, so the details can locate number 12 and not just
  // the street.
  const { result } = (await fetchJSON(`maps/api/place/details/json?placeid=${predictions[0].place_id}`)).body;
  const component = (type: string) =>
    result.address_components.find(({ types }: { types: string[] }) => types.includes(type));
  expect(component('country').short_name).toBe('FR');

  const { lat, lng } = result.geometry.location;
  // Going back from the coordinates must give the same house, which fails if the place details and
  // the geocoder position numbers differently.
  const { results } = (await fetchJSON(`maps/api/geocode/json?address=${lat},${lng}`)).body;
  expect(results[0].formatted_address).toBe('12 rue des Navettes, 69001 Lyon, France');

  // Addresses are matched with the cities and districts of the API by their names.
  const cities = (await fetchJSON('api/cities?page=1&per_page=all&search=FR&searchFields=country_alpha_2'))
    .body.message;
  // Only the names link the two APIs, so a different spelling on either side breaks this lookup.
  const city = cities.find(({ name }: { name: string }) => name === component('locality').long_name);
  const districts = (await fetchJSON(`api/cities/${city.id}/districts`)).body;
  expect(districts.map(({ name }: { name: string }) => name)).toContain(component('sublocality').long_name);
});

test('leaves streets out of a region search', async () => {
  const search = async (input: string) =>
    (await fetchJSON(`maps/api/place/autocomplete/json?input=${input}&types=(regions)&components=country:fr`))
      .body.predictions;
  // This input finds a street in the first test, so the empty list shows that the type filter
  // works.
  expect(await search('rue des nav')).toEqual([]);
  expect((await search('vieux'))[0].description).toBe('Vieux-Lyon, Lyon, France');
});

test('finds a route slightly longer than the straight line', async () => {
  const way = async (to: string) =>
    (await fetchJSON(`maps/api/directions/json?origin=45.764,4.8357&destination=${to}`)).body.routes;
  // The straight line is about 3.6 km, which sets the lower bound. The upper one leaves room for
  // the detour along streets.
  const [{ legs, overview_polyline }] = await way('45.785,4.8');
  expect(legs[0].distance.value).toBeGreaterThan(3600);
  expect(legs[0].distance.value).toBeLessThan(6000);
  // The encoded text opens with the latitude of the first point, so the prefix pins where the line
  // starts.
  expect(overview_polyline.points).toMatch(/^_hivG/);
  // This destination is hundreds of kilometres away, so `isOnMap` turns it down.
  expect(await way('48.85,2.35')).toEqual([]);
});
