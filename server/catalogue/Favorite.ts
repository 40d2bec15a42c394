/**
 * Records when an item became a favourite; the user is not part of it, since the lists are keyed
 * by user id.
 */
export type Favorite = { item_id: number; created_at: string };
