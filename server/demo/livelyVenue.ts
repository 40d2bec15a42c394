/**
 * This is the busiest place of the demo city, with followers, a wall and tournaments. A device that is far from the
 * city counts as standing at its door (see `app/platform/demoPosition.ts`).
 */
export const LIVELY_VENUE = { id: 1201, slug: 'chez-marthe-et-gustin' };
