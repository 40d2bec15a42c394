/*
 * Holds the messages that items have sent to their followers, and works out who those followers
 * are. The list is a slice of the world that starts with demo messages for one owned place, and
 * the routes push new messages onto it.
 */
import { findAccount } from '../accounts/accounts';
import { demoItems } from '../catalogue/demo/demoItems';
import { favorites } from '../catalogue/favorites';
import type { NotificationTexts } from '../notifications/Notification';
import { DAY } from '../world/durations';
import { slice, type World } from '../world/World';

/**
 * The receivers are the followers at the time of sending, so a later change of favourites doesn't
 * alter them.
 */
type SentNotification = {
  id: number;
  item_id: number;
  headings: NotificationTexts;
  contents: NotificationTexts;
  /** These are user ids. */
  receivers: string[];
  created_at: string;
};

/**
 * Favourites are kept by user id. An id without an account is passed over, since nobody could be
 * notified.
 */
export const followerIDs = (world: World, itemID: number) =>
  Object.entries(favorites(world))
    .filter(
      ([userID, liked]) => findAccount(world, userID) && liked.some(({ item_id }) => item_id === itemID),
    )
    .map(([userID]) => userID);

/** They repeat over the weeks, so that the list has more than one page. */
const DEMO_TEXTS = [
  ['Les pralines sont de retour', 'La tarte aux pralines est de retour, mais pas pour longtemps.'],
  ['Mâchon samedi', 'On ouvre à 9 h : tablier de sapeur et pot de beaujolais.'],
  ['Une table se libère', 'Quatre couverts ce soir à 20 h. Qui les veut ?'],
  ['Le plat de la semaine', 'Quenelle de brochet, sauce Nantua, comme chez Marthe.'],
  ['Fermé lundi', 'Gustin fait le tour des vignerons. On se retrouve mardi.'],
  ['Merci !', 'Vous étiez nombreux hier soir. On recommence bientôt.'],
] as const;

const seed = (world: World): SentNotification[] => {
  const place = demoItems(world).find(({ owner_id, item_type }) => owner_id && item_type === 'places');
  if (!place) return [];
  const followers = followerIDs(world, place.id);
  // The six texts, three times over, give 18 messages from 0.1 to 153.1 days old, newest first.
  // New messages are pushed at the end, so the order of the list isn't the order of time. Every
  // third message goes to four followers at most.
  return [...DEMO_TEXTS, ...DEMO_TEXTS, ...DEMO_TEXTS].map(([heading, content], index) => ({
    id: index + 1,
    item_id: place.id,
    headings: { fr: heading },
    contents: { fr: content },
    receivers: index % 3 === 2 ? followers.slice(0, 4) : followers,
    created_at: world.ago((0.1 + index * 9) * DAY),
  }));
};

export const sentNotifications = slice('sentNotifications', seed);
