/*
 * Lets professionals list, create, change and delete their own places and events. The routes with
 * an id go through ownItem, which refuses a missing item or one of another owner. Forms are
 * unfolded by nestedFields, checked by the readers of itemChanges and stored with changeItem.
 * Events refer to their place by place_id, so changing a place's address or deleting the place
 * also updates them.
 */
import { signedInUser } from '../accounts/viewer';
import type { Item, ItemAddress, ItemType } from '../catalogue/Item';
import { allItems, changeItem, findItem, nextItemID, removeItem } from '../catalogue/items';
import { serializeItems } from '../catalogue/serializeItems';
import { metresBetween } from '../demo/geography/distance';
import { type Context, router } from '../http/Context';
import { HttpError, invalidFields, notFound } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import {
  itemChanges,
  JOINS_WITHIN,
  readAddress,
  readCategories,
  readDates,
  readImages,
  readTags,
  readTranslations,
  STAYS_WITHIN,
} from './itemChanges';
import { fieldsOf, listOf, nestedFields, numberOf } from './nestedFields';
import { nextSectionID } from './nextSectionID';
import { ownItem } from './ownItem';
import { readSection } from './readSection';
import { approveReviewedItems } from './reviews';

const createItem = async (c: Context, type: ItemType) => {
  const user = signedInUser(c);
  if (user.group !== 'professionals') {
    throw new HttpError(403, {
      description: translate(c, 'Réservé aux comptes professionnels.', 'This needs a professional account.'),
    });
  }
  const { world } = c.var;
  const form = nestedFields(await readBody(c));
  const withImages = await readImages(world, form);

  const slug = textField(form, 'slug');
  // A slug must be unique among the places and events of all owners, not only the caller's.
  if (!slug || allItems(world).some((item) => item.slug === slug))
    throw invalidFields({ slug: ['This slug is missing or taken.'] });
  const isEvent = type === 'events';
  // An event can only be put at a place that the caller owns; ownItem throws otherwise. With a
  // venue, an address in the form isn't read.
  const venue =
    isEvent && form.place_id ? ownItem(c, findItem(world, 'places', numberOf(form.place_id))) : null;
  const id = nextItemID(world);
  const now = world.now().toISOString();
  const item: Item = {
    id,
    item_type: type,
    slug,
    owner_id: user.id,
    status: 'draft',
    featured: false,
    featuring_rating: 0,
    ...readCategories(form),
    translations: readTranslations(form),
    address: venue?.address ?? readAddress(form),
    ...(isEvent && { place_id: venue?.id ?? null, dates: readDates(form) }),
    sections: listOf(form.section)
      .map(fieldsOf)
      .map((sent) => readSection(sent, id, { id: nextSectionID(world), slug: textField(sent, 'slug') })),
    tags: form.tags_ids ? readTags(form) : [],
    imagePaths: withImages([]),
    rating: { average: 0, count: 0 },
    created_at: now,
    updated_at: now,
  };
  // The item is stored only here, after every reader has accepted its part, so a refused form
  // leaves no half-made item.
  changeItem(world, item, {});
  return item;
};

const eventsAt = (c: Context, place: Item) =>
  allItems(c.var.world).filter(({ place_id }) => place_id === place.id);

/** An event follows its place, and keeps a floor or a room of its own, or a pin of its own that is still near. */
const addressAtPlace = (event: Item, place: Item, address: ItemAddress) => {
  const { complementary } = event.address;
  // A pin 44 m from the place is the event's own. If the place moves to 41 m from that pin, the
  // event keeps its whole address. At 60 m it takes the new address, apart from a floor or room of
  // its own.
  const hasOwnPin = metresBetween(event.address, place.address) > JOINS_WITHIN;
  if (hasOwnPin && metresBetween(event.address, address) <= STAYS_WITHIN) return event.address;
  return complementary && complementary !== place.address.complementary
    ? { ...address, complementary }
    : address;
};

export const ownItemRoutes = router()
  .get('/account/:type{places|events}/:list{published|not-published}', (c) => {
    const user = signedInUser(c);
    const { type, list } = c.req.param();
    // Must come before the filter, so that a review that is over already counts in this answer.
    approveReviewedItems(c.var.world);
    // The list 'not-published' holds every status except 'published'.
    const items = allItems(c.var.world)
      .filter((item) => item.owner_id === user.id && item.item_type === type)
      .filter(({ status }) => (status === 'published') === (list === 'published'));
    return c.json({ data: serializeItems(c, items, user) });
  })
  .post('/core/data/:type{places|events}', async (c) => {
    const { id } = await createItem(c, c.req.param('type') as ItemType);
    return c.json({ data: { id } }, 201);
  })
  .post('/core/data/:type{places|events}/:id{[0-9]+}', async (c) => {
    // An update is a POST with "?_method=put"; any other POST to this address is not found.
    if (c.req.query('_method') !== 'put') throw notFound();
    const { world } = c.var;
    const find = () => ownItem(c, findItem(world, c.req.param('type'), c.req.param('id')));
    // The owner is checked before anything is stored, and the item is read again after the slow upload.
    find();
    const form = nestedFields(await readBody(c));
    const withImages = await readImages(world, form);
    const item = find();

    // Worked out in full before the first changeItem, so an invalid field leaves the item as it
    // was.
    const changes = itemChanges(world, item, form);
    changeItem(world, item, { ...changes, imagePaths: withImages(item.imagePaths) });
    const { address } = changes;
    if (address)
      for (const event of eventsAt(c, item))
        changeItem(world, event, { address: addressAtPlace(event, item, address) });
    return c.json({ data: serializeItems(c, [find()], signedInUser(c))[0] });
  })
  .delete('/core/data/:type{places|events}/:id{[0-9]+}', (c) => {
    const { world } = c.var;
    const item = ownItem(c, findItem(world, c.req.param('type'), c.req.param('id')));
    // The events outlive their place: they lose the link and keep the address stored with them.
    for (const event of eventsAt(c, item)) changeItem(world, event, { place_id: null });
    removeItem(world, item);
    return c.json({ data: {} });
  });
