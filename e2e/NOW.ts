/**
 * Every test of the whole app starts at this time, half past noon on a Wednesday in Lyon. No day ends, no place opens
 * or closes, and no game starts or ends during a run.
 */
export const NOW = new Date('2030-05-15T10:30:00Z');
