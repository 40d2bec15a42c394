/*
 * Serves a person's profile, photos and visits to a signed-in viewer. Each handler finds the owner
 * through visitedUser. Photos and visits then depend on maySee, and a refusal gives an empty list,
 * not an error.
 */
import { signedInUser, visitedUser } from '../accounts/viewer';
import { checkIns } from '../catalogue/checkIns';
import { VENUE_TYPES } from '../catalogue/Item';
import { allItems, isVisibleTo } from '../catalogue/items';
import { serializeItems } from '../catalogue/serializeItems';
import { postedPhotos } from '../fanWall/posts';
import { router } from '../http/Context';
import { datedPageOf } from '../http/paging';
import { queryOf } from '../http/query';
import { serializeImage } from '../images/imageURL';
import { matchBetween } from '../pairvo/matches';
import { serializeMatch } from '../pairvo/serializeMatch';
import { demoPhotos } from './demo/demoPhotos';
import { maySee } from './privacy';
import { serializePublicUser } from './serializePublicUser';

export const profileRoutes = router()
  .get('/account/profile/:id', (c) => {
    const owner = visitedUser(c, c.req.param('id'));
    const viewer = signedInUser(c);
    const match = matchBetween(c.var.world, viewer.id, owner.id);
    const pairvo_request = match ? serializeMatch(c, match, viewer.id) : null;
    return c.json({ data: { ...serializePublicUser(c, owner), pairvo_request } });
  })
  .get('/account/medias/last_photos/:id', (c) => {
    const owner = visitedUser(c, c.req.param('id'));
    const { world } = c.var;
    const paths = maySee(c, owner, 'content_privacy_photos')
      ? [...postedPhotos(world, owner.id), ...demoPhotos(world, owner.id)]
      : [];
    // Image ids are positions counted from 1, so they shift when the list changes and don't
    // identify a photo for good.
    return c.json({ data: paths.map((path, index) => serializeImage(c, index + 1, path)) });
  })
  .get('/core/data/check_ins', (c) => {
    const { world } = c.var;
    const viewer = signedInUser(c);
    const owner = visitedUser(c, c.req.query('user_id'));
    // The map lets each check-in find its venue without a search through all items.
    const venues = new Map(allItems(world).map((item) => [item.id, item]));
    const all = maySee(c, owner, 'content_privacy_visits') ? checkIns(world) : [];
    // Visits to venues that are gone or hidden from the viewer are dropped before paging, so that
    // the total counts only what can be shown. The user_id is taken out of each visit, as it is
    // the owner's throughout.
    const visits = all.flatMap(({ user_id, ...checkIn }) => {
      const venue = venues.get(checkIn.venue_id);
      return user_id === owner.id && venue && isVisibleTo(venue, viewer) ? [{ ...checkIn, venue }] : [];
    });

    const { data, meta } = datedPageOf(visits, queryOf(c));
    // Only the venues of the requested page are serialised. They are matched to the visits by
    // index below, so this list must keep the order of data.
    const serialized = serializeItems(
      c,
      data.map(({ venue }) => venue),
      viewer,
    );
    return c.json({
      data: data.map((visit, index) => ({
        ...visit,
        venue_type: VENUE_TYPES[visit.venue_type],
        venue: serialized[index],
      })),
      meta,
    });
  });
