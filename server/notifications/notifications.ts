/*
 * Holds a world's notifications, seeded with the demo ones, and appends new ones.
 */
import { slice, type World } from '../world/World';
import { seedNotifications } from './demo/seedNotifications';
import type { Notification } from './Notification';

export const notifications = slice<Notification[]>('notifications', seedNotifications);

export const notify = (
  world: World,
  notification: Pick<Notification, 'receiver' | 'headings' | 'contents' | 'data'>,
): Notification => {
  const all = notifications(world);
  // The id is one above the highest, so 11 is followed by 12, and the 0 lets an empty list start
  // at 1.
  const added: Notification = {
    ...notification,
    id: Math.max(0, ...all.map(({ id }) => id)) + 1,
    created_at: world.now().toISOString(),
    read_by: [],
    removed_by: [],
  };
  all.push(added);
  return added;
};
