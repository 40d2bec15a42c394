/*
 * Starts the demo without notifications: each call returns a new empty list.
 */
import type { Notification } from '../notifications';
import type { World } from '../World';

export const seedNotifications = (_world: World): Notification[] => [];
