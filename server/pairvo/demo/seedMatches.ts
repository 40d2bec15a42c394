/*
 * Turns a table of demo relations into match records, numbered from 1 in the order of the table.
 * Names become account IDs, and ages in days become dates relative to the world's clock.
 */
import { personID } from '../../accounts/demo/people';
import { DAY } from '../../world/durations';
import type { World } from '../../world/World';
import type { Match, MatchStatus } from '../Match';

/** The deleted account is the one without a name. */
export const DELETED = '';

/**
 * `unseenBy` names the member who has not looked at the match yet; without it the match counts as
 * seen by both.
 */
type Plan = [requester: string, receiver: string, status: MatchStatus, daysAgo: number, unseenBy?: string];

/** Together with the plans below they fill more than one page. */
const OLD_FRIENDS = 'Chloé Hugo Fatou Antoine Léa Samir Margaux Jules Lina Raphaël Ambre Karim Zoé Victor';

/**
 * The order fixes the IDs, so a row put in between shifts the later ones. The old friends are six
 * days apart: Chloé 24 days ago, Hugo 30, and Victor, the fourteenth, 102.
 */
const plans: Plan[] = [
  ['Idris', 'Camille', 'matched', 12],
  ['Camille', 'Lucas', 'matched', 5, 'Camille'],
  ['Inès', 'Camille', 'matched', 20],
  ['Camille', DELETED, 'matched', 45],
  ['Aya', 'Camille', 'pending', 2, 'Camille'],
  ['Élise', 'Camille', 'pending', 3, 'Camille'],
  ['Oscar', 'Camille', 'pending', 9],
  ['Camille', 'Théo', 'pending', 1],
  ['Camille', 'Nina', 'pending', 6],
  ['Camille', 'Jeanne', 'rejected', 30],
  ['Camille', 'Malik', 'blocked', 15],
  ['Idris', 'Aya', 'matched', 8],
  ['Hugo', 'Idris', 'matched', 25],
  ['Idris', 'Margaux', 'matched', 40],
  ...OLD_FRIENDS.split(' ').map((name, index): Plan => [name, 'Camille', 'matched', 24 + index * 6]),
];

export const seedMatches = (world: World): Match[] =>
  plans.map(([requester, receiver, status, daysAgo, unseenBy], index) => {
    // One date serves as creation and last change. A blocked row takes its requester as the
    // blocker, so the blocker has to be named first, as Camille is with Malik.
    const date = world.ago(daysAgo * DAY);
    return {
      id: index + 1,
      requester_user_id: personID(requester),
      receiver_user_id: personID(receiver),
      status,
      blocked_by: status === 'blocked' ? [personID(requester)] : [],
      unseen_by: unseenBy ? [personID(unseenBy)] : [],
      created_at: date,
      updated_at: date,
    };
  });
