/*
 * Lists the favourites of the signed-in user and adds or removes one. Both routes look items up by
 * the type in the path. The listing skips ids that aren't found and items the user may not see,
 * while changing an unknown item ends in notFound before the list is touched.
 */
import { signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { jsonWithETag } from '../http/jsonWithETag';
import { favorites } from './favorites';
import { findItem, isVisibleTo } from './items';
import { serializeItems } from './serializeItems';

export const favoriteRoutes = router()
  .get('/core/data/:type{places|events}/account/favorites', (c) => {
    const user = signedInUser(c);
    const type = c.req.param('type');
    const items = (favorites(c.var.world)[user.id] ?? [])
      .flatMap(({ item_id }) => findItem(c.var.world, type, item_id) ?? [])
      .filter((item) => isVisibleTo(item, user));
    return jsonWithETag(c, { data: serializeItems(c, items, user) });
  })
  .patch('/core/data/:type{places|events}/account/favorites/:change{add|remove}/:id', (c) => {
    const user = signedInUser(c);
    const { type, change, id } = c.req.param();
    const item = findItem(c.var.world, type, id);
    if (!item) throw notFound();

    // These routes are idempotent, because the app replays them after being offline.
    const own = (favorites(c.var.world)[user.id] ??= []);
    // An index of -1 means the item isn't in the list yet. A repeated add therefore keeps the
    // first created_at, and a repeated remove does nothing.
    const index = own.findIndex(({ item_id }) => item_id === item.id);
    if (change === 'remove' && index >= 0) own.splice(index, 1);
    if (change === 'add' && index < 0) {
      own.push({ item_id: item.id, created_at: c.var.world.now().toISOString() });
    }
    return c.json({ data: {} });
  });
