import { waitDelay } from '../time/waitDelay';

const RETRY_DELAY = 1000;

/** A weak network loses single responses, so only the second failure counts. */
export const tryTwice = <Result>(read: () => Promise<Result>) =>
  read().catch(() => waitDelay(RETRY_DELAY).then(read));
