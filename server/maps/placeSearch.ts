/*
 * Suggests streets and regions for typed text, then gives the details of the chosen one. The two
 * routes share no state: a suggestion's id carries the spot and any house number, and the details
 * route splits it again.
 */
import { houseOn } from '../demo/geography/streets';
import { router } from '../http/Context';
import { foldCase } from '../http/foldCase';
import { queryOf } from '../http/query';
import { areaComponents, component, geometryOf, secondaryText } from './responseParts';
import { regionSpots, type Spot, streetSpots } from './spots';

const MAX_PREDICTIONS = 5;

/** These routes emulate the places API for the streets of the demo city. */
export const placeSearchRoutes = router()
  .get('/maps/api/place/autocomplete/json', (c) => {
    const query = queryOf(c);
    const input = query.get('input')?.trim() ?? '';
    // The house number is split off because spots are matched by name alone: "12 bis, rue X" gives
    // the number 12 and the text "rue x".
    const number = /^\d+/.exec(input)?.[0];
    const text = foldCase(input.replace(/^\d+\s*(bis|ter)?,?\s*/, ''));
    const country = /country:(\w\w)/.exec(query.get('components') ?? '')?.[1]?.toUpperCase();
    const spots = query.get('types') === '(regions)' ? regionSpots : [...streetSpots, ...regionSpots];
    // Empty text, as after typing only a number, matches nothing. The city is part of the searched
    // string, so "name, city" is found too.
    const found = spots.filter(
      ({ name, city }) =>
        text &&
        (!country || city.country.alpha_2 === country) &&
        foldCase(`${name}, ${city.name}`).includes(text),
    );
    // Prefix matches rank above substring matches.
    const begins = ({ name }: Spot) => Number(foldCase(name).startsWith(text));
    // `filter` has made a new array, so sorting in place leaves the shared spot lists alone. The
    // sort is stable, so streets stay ahead of regions of equal rank.
    const predictions = found
      .sort((a, b) => begins(b) - begins(a))
      .slice(0, MAX_PREDICTIONS)
      .map((spot) => {
        const name = number && spot.types.includes('route') ? houseOn(spot.name, number) : spot.name;
        // The number travels in the id, as in "id:12", because the details request sends nothing
        // else about the typed text.
        const id = number ? `${spot.id}:${number}` : spot.id;
        return {
          description: `${name}, ${secondaryText(spot)}`,
          place_id: id,
          reference: id,
          structured_formatting: { main_text: name, secondary_text: secondaryText(spot) },
          types: spot.types,
        };
      });
    return c.json({ status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions });
  })
  .get('/maps/api/place/details/json', (c) => {
    const query = queryOf(c);
    // Without a colon `number` is undefined, and the position falls back to house 1.
    const [id, number] = (query.get('placeid') ?? query.get('place_id') ?? '').split(':');
    const spot = [...streetSpots, ...regionSpots].find((known) => known.id === id);
    if (!spot) return c.json({ status: 'NOT_FOUND' });
    const isStreet = spot.types.includes('route');
    // Only a street gets the `street_number` and `route` components. For a region the list starts
    // with its areas.
    const result = {
      place_id: id,
      name: spot.name,
      types: spot.types,
      formatted_address: `${spot.name}, ${secondaryText(spot)}`,
      geometry: geometryOf(spot.at(Number(number) || 1)),
      address_components: [
        ...(isStreet && number ? [component(['street_number'], number)] : []),
        ...(isStreet ? [component(['route'], spot.name)] : []),
        ...areaComponents(spot),
      ],
    };
    return c.json({ status: 'OK', result });
  });
