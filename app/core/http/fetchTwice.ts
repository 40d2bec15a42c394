import { waitDelay } from '../time/waitDelay';

const RETRY_DELAY = 1000;

/**
 * Reads from a third party, which our Authorization header must never reach. A weak network loses single responses, so only
 * the second failure counts.
 */
export const fetchTwice = (url: string, init: RequestInit) =>
  fetch(url, init).catch(() => waitDelay(RETRY_DELAY).then(() => fetch(url, init)));
