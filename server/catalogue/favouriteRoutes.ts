/*
 * Serves a signed-in user's favourites from the list kept under their id in the world. Reading
 * resolves each stored id to an item and drops those that are missing or hidden from the user; the
 * change route edits that same list in place, creating it on first use.
 */
import { signedInUser } from '../accounts/viewer';
import { feature } from '../http/Context';
import { taggedJSON } from '../http/entityTag';
import { notFound } from '../http/Refusal';
import { favourites } from './favourites';
import { itemAnswers } from './itemAnswers';
import { findItem, isVisibleTo } from './items';

export const favouriteRoutes = feature()
  .get('/core/data/:type{places|events}/account/favorites', (c) => {
    const user = signedInUser(c);
    const type = c.req.param('type');
    const items = (favourites(c.var.world)[user.id] ?? [])
      .flatMap(({ item_id }) => findItem(c.var.world, type, item_id) ?? [])
      .filter((item) => isVisibleTo(item, user));
    return taggedJSON(c, { data: itemAnswers(c, items, user) });
  })
  .patch('/core/data/:type{places|events}/account/favorites/:change{add|remove}/:id', (c) => {
    const user = signedInUser(c);
    const { type, change, id } = c.req.param();
    const item = findItem(c.var.world, type, id);
    if (!item) throw notFound();

    // The app sends these late and twice when it was offline.
    const kept = (favourites(c.var.world)[user.id] ??= []);
    // Looking first makes repeats harmless: a second add finds an index of 0 or more and pushes
    // nothing, a second remove finds -1 and cuts nothing.
    const index = kept.findIndex(({ item_id }) => item_id === item.id);
    if (change === 'remove' && index >= 0) kept.splice(index, 1);
    if (change === 'add' && index < 0) {
      kept.push({ item_id: item.id, created_at: c.var.world.now().toISOString() });
    }
    return c.json({ data: {} });
  });
