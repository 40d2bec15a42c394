/*
 * Moves an item between statuses at its owner's request. MOVES says which statuses each move may
 * start from and where it leads, and a move to review also starts the timer that later approves
 * the item.
 */
import type { ItemStatus } from '../catalogue/Item';
import { changeItem, findItem } from '../catalogue/items';
import { router } from '../http/Context';
import { HttpError } from '../http/HttpError';
import { translate } from '../http/translate';
import { ownItem } from './ownItem';
import { startReview } from './reviews';

/**
 * Concealing leads back to approved, so the item can be published again without another review.
 */
const MOVES = {
  'request-approval': { from: ['draft', 'rejected', 'paid'], to: 'in_review' },
  publish: { from: ['approved'], to: 'published' },
  conceal: { from: ['published'], to: 'approved' },
} satisfies Record<string, { from: ItemStatus[]; to: ItemStatus }>;

export const statusRoutes = router().post(
  '/core/data/:type{places|events}/:id/:move{request-approval|publish|conceal}',
  (c) => {
    const { world } = c.var;
    const { type, id, move } = c.req.param();
    const item = ownItem(c, findItem(world, type, id));
    // The route pattern admits only the three keys of MOVES, so the cast holds.
    const { from, to } = MOVES[move as keyof typeof MOVES];
    // The app repeats a request whose response was lost, so reaching the same status again succeeds.
    if (item.status === to) return c.json({ data: {} });
    if (!from.some((status) => status === item.status)) {
      throw new HttpError(409, {
        description: translate(
          c,
          'Le statut de cette fiche a changé.',
          'The status of this item has changed.',
        ),
      });
    }
    changeItem(world, item, { status: to });
    // A repeated request has already returned above, so it doesn't prolong a running review.
    if (to === 'in_review') startReview(world, item);
    return c.json({ data: {} });
  },
);
