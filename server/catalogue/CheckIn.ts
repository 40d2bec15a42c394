/*
 * Describes one visit of a user to a place or an event, which lasts while active is true.
 */
import type { ItemType } from './Item';

export type CheckIn = {
  id: number;
  user_id: string;
  venue_id: number;
  venue_type: ItemType;
  active: boolean;
  created_at: string;
  updated_at: string;
};
