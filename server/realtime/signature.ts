import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const APP_KEY = 'ulvara';

/** Only this process signs and verifies, and no socket outlives it, so the secret needs no storage. */
const SECRET = randomBytes(32);

/** Binds a subscription to one socket, so that a signature is of no use to anybody else. */
export const signSubscription = (socketID: string, channel: string, channelData?: string) => {
  const text = [socketID, channel, ...(channelData === undefined ? [] : [channelData])].join(':');
  return `${APP_KEY}:${createHmac('sha256', SECRET).update(text).digest('hex')}`;
};

export const isSigned = (auth: string, ...subscription: Parameters<typeof signSubscription>) => {
  const given = Buffer.from(auth);
  const expected = Buffer.from(signSubscription(...subscription));
  return given.length === expected.length && timingSafeEqual(given, expected);
};
