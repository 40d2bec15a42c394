/*
 * Answers read-only lookups from the demo geography: countries, cities, a city's districts, and
 * the known address nearest to a point. The handlers reshape these lists into the field names that
 * clients expect and keep no state between requests.
 */
import { cities, countries } from '../demo/geography/cities';
import { nearestAddress } from '../demo/geography/streets';
import { localized } from '../demo/texts';
import { router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { queryOf } from '../http/query';

/** These legacy routes return their lists under "message" or at the top level. */
export const referenceDataRoutes = router()
  .get('/countries', (c) =>
    c.json({
      message: countries.map(({ texts, ...country }) => ({
        ...country,
        translations: localized('name', texts),
      })),
    }),
  )
  .get('/cities', (c) => {
    const countryCode = queryOf(c).get('search')?.toUpperCase();
    // A search for "fr" is compared as "FR", and an unknown code gives an empty list. Without a
    // search, the full list is returned.
    const found = countryCode ? cities.filter(({ country }) => country.alpha_2 === countryCode) : cities;
    return c.json({
      message: found.map(({ id, name }) => ({
        id,
        name,
        default_name: name,
        translations: localized('name', [name, name]),
      })),
    });
  })
  .get('/cities/:id/districts', (c) => {
    // The path parameter is text, so the numeric ID is turned into text: "7" finds 7, but "07"
    // ends in the 404.
    const city = cities.find(({ id }) => String(id) === c.req.param('id'));
    if (!city) throw notFound();
    return c.json(city.districts.map(({ id, name }) => ({ id, name })));
  })
  .get('/addresses/coordinates', (c) => {
    const query = queryOf(c);
    // A missing parameter is null, which Number turns into 0, not NaN.
    const address = nearestAddress({
      lat: Number(query.get('latitude')),
      lng: Number(query.get('longitude')),
    });
    const { city, district } = address.street;
    return c.json({
      data: {
        id: 1,
        lat: address.lat,
        lng: address.lng,
        city_id: city.id,
        country_id: city.country.id,
        district_id: district?.id ?? null,
      },
    });
  });
