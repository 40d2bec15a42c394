/*
 * Keeps the visits of all users in one list and serves the routes that report, start and end them.
 * The check-in route holds a user to one active visit by ending the earlier one first. Ending a
 * visit only clears its flag, so the entry stays in the list as history.
 */
import { signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { HttpError, notFound } from '../http/HttpError';
import { readBody } from '../http/readBody';
import { slice, type World } from '../world/World';
import type { CheckIn } from './CheckIn';
import { seedCheckIns } from './demo/activity';
import { findItem } from './items';

/** The check-ins of all users are ordered by their start. */
export const checkIns = slice<CheckIn[]>('checkIns', seedCheckIns);

export const activeCheckIn = (world: World, userID: string): CheckIn | undefined =>
  checkIns(world).find((checkIn) => checkIn.user_id === userID && checkIn.active);

/**
 * The type has no field for the end of a visit, so updated_at is what records it.
 */
const end = (world: World, checkIn: CheckIn) => {
  Object.assign(checkIn, { active: false, updated_at: world.now().toISOString() });
};

const serialize = ({ id, venue_id, active, created_at }: CheckIn) => ({ id, venue_id, active, created_at });

export const checkInRoutes = router()
  .get('/core/data/check_ins/active', (c) => {
    const user = signedInUser(c);
    return c.json({ data: { venue_id: activeCheckIn(c.var.world, user.id)?.venue_id ?? null } });
  })
  .post('/core/data/check_ins/check_in', async (c) => {
    const user = signedInUser(c);
    const { world } = c.var;
    const body = await readBody(c);
    // Any venue_type other than "events" is looked up among the places.
    const item = findItem(world, body.venue_type === 'events' ? 'events' : 'places', Number(body.venue_id));
    if (!item) throw notFound();

    // Nothing is awaited between this lookup and the push, so two parallel requests can't both
    // find the user without a visit.
    const earlier = activeCheckIn(world, user.id);
    // Repeating a check-in returns the running visit with status 200 and keeps its start time,
    // while a new visit answers with 201.
    if (earlier?.venue_id === item.id) return c.json({ data: serialize(earlier) });
    if (earlier) end(world, earlier);
    const now = world.now().toISOString();
    const all = checkIns(world);
    // The next id follows the last entry, or is 1 in an empty list. This relies on new entries
    // going at the end, which also keeps the list in order of start.
    const checkIn: CheckIn = {
      id: (all.at(-1)?.id ?? 0) + 1,
      user_id: user.id,
      venue_id: item.id,
      venue_type: item.item_type,
      active: true,
      created_at: now,
      updated_at: now,
    };
    all.push(checkIn);
    return c.json({ data: serialize(checkIn) }, 201);
  })
  .post('/core/data/check_ins/check_out', (c) => {
    const user = signedInUser(c);
    const checkIn = activeCheckIn(c.var.world, user.id);
    // The app recognises this error by its exact text.
    if (!checkIn) throw new HttpError(404, { code: 404, message: 'The user has not checked-in' });
    end(c.var.world, checkIn);
    return c.json({ data: {} });
  });
