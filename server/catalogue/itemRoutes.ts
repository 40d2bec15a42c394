/*
 * Answers the read requests for catalogue items: a filtered, sorted and paged search, the full
 * list of one type, a lookup by slug and a lookup by id. The first three start from published
 * items alone, while the lookup by id asks isVisibleTo, so owners can also open their unpublished
 * items there. Every route passes its result through serializeItems, which gives items the same
 * shape everywhere.
 */
import type { Account } from '../accounts/Account';
import { viewerOf } from '../accounts/viewer';
import { CITY_CENTRE } from '../demo/geography/centre';
import { metresBetween } from '../demo/geography/distance';
import type { Point } from '../demo/geography/quarters';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { pageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { facetsOf } from './facets';
import type { Item } from './Item';
import { itemFilters } from './itemFilters';
import { allItems, findItem, isVisibleTo } from './items';
import { ratingBy } from './ratings';
import { serializeItems } from './serializeItems';

type Found = { item: Item; distance: number };
type Order = (a: Found, b: Found) => number;

const published = (c: Context) => allItems(c.var.world).filter(({ status }) => status === 'published');

const referencePoint = (query: URLSearchParams): Point => {
  // An absent parameter becomes NaN, and the sum is finite only if both coordinates are, so half a
  // point falls back to the city centre as well.
  const lat = Number.parseFloat(query.get('referencePointLat') ?? '');
  const lng = Number.parseFloat(query.get('referencePointLng') ?? '');
  return Number.isFinite(lat + lng) ? { lat, lng } : CITY_CENTRE;
};

const nearestFirst: Order = (a, b) => a.distance - b.distance;

/**
 * Parses distance bands such as "0:3000,3000:6000". Upper limits are exclusive, and items beyond the last band sort
 * last.
 */
const byBand = (c: Context, groups: string, viewer?: Account): Order => {
  // Only the part after each colon is used, so "0:3000,3000:6000" gives [3000, 6000]. An item at
  // 3000 m falls in band 1 and one at 7000 m in band 2. The limits must ascend, because the first
  // one that exceeds the distance wins.
  const limits = groups.split(',').map((group) => Number(group.split(':')[1]));
  const band = ({ distance }: Found) => {
    const index = limits.findIndex((limit) => distance < limit);
    return index < 0 ? limits.length : index;
  };
  // An item that is not featured counts as 0, whatever featuring_rating it still carries.
  const featured = ({ item }: Found) => (item.featured ? item.featuring_rating : 0);
  const own = ({ item }: Found) => ratingBy(c.var.world, item, viewer?.id) ?? 0;
  // A difference of 0 passes the decision on to the next criterion. Featuring and the viewer's own
  // rating subtract a from b, so that higher values come first.
  return (a, b) => band(a) - band(b) || featured(b) - featured(a) || own(b) - own(a) || nearestFirst(a, b);
};

export const itemRoutes = router()
  .get('/v2/core/data/items', (c) => {
    const viewer = viewerOf(c);
    const query = queryOf(c);
    const reference = referencePoint(query);
    const filters = itemFilters(query);
    // An absent distance, a 0 and a text that is no number all mean no limit.
    const limit = Number(query.get('distance')) || Infinity;
    const groups = query.get('group_distances');

    const found = published(c)
      .filter((item) => filters.every((matches) => matches(facetsOf(item))))
      .map((item): Found => ({ item, distance: metresBetween(reference, item.address) }))
      .filter(({ distance }) => distance <= limit)
      .sort(groups ? byBand(c, groups, viewer) : nearestFirst);

    // The page is cut after sorting, so that the order runs on across pages. The same reference
    // point goes to serializeItems, so the distances sent agree with the order.
    const { data, meta } = pageOf(found, pageRequest(query, 50));
    const items = data.map(({ item }) => item);
    return c.json({ data: serializeItems(c, items, viewer, reference), meta });
  })
  .get('/core/data/cache/:type{places|events}', (c) => {
    const items = published(c).filter((item) => item.item_type === c.req.param('type'));
    return c.json({ data: serializeItems(c, items, viewerOf(c)) });
  })
  .get('/core/data/:type{places|events}', (c) => {
    // A search without the "slug:" prefix leaves this undefined, which matches no slug, so the
    // answer is an empty list rather than an error.
    const slug = /^slug:(.+)$/.exec(queryOf(c).get('search') ?? '')?.[1];
    const items = published(c).filter((item) => item.item_type === c.req.param('type') && item.slug === slug);
    return c.json({ data: serializeItems(c, items, viewerOf(c)) });
  })
  .get('/core/data/:type{places|events}/:id', (c) => {
    const viewer = viewerOf(c);
    const item = findItem(c.var.world, c.req.param('type'), c.req.param('id'));
    // A hidden item gets the same answer as a missing one, so the response does not reveal that it
    // exists.
    if (!item || !isVisibleTo(item, viewer)) throw notFound();
    return c.json({ data: serializeItems(c, [item], viewer)[0] });
  });
