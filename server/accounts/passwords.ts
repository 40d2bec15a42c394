/*
 * Hashes passwords with scrypt and checks them. A hash is stored as "salt.key", and since
 * base64url contains no dot, splitting at the dot recovers both parts.
 */
import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const KEY_LENGTH = 32;

const join = (salt: Buffer, key: Buffer) => `${salt.toString('base64url')}.${key.toString('base64url')}`;

export const hashPassword = async (password: string): Promise<string> => {
  const salt = randomBytes(16);
  return join(salt, await derive(password, salt, KEY_LENGTH));
};

/** This blocks the event loop, so use it only for seeding. */
export const hashPasswordSync = (password: string): string => {
  const salt = randomBytes(16);
  return join(salt, scryptSync(password, salt, KEY_LENGTH));
};

/**
 * Derives a key again with the stored salt. A hash without a key part yields zero bytes instead of
 * 32, so the length check returns false before `timingSafeEqual` can throw.
 */
export const passwordMatches = async (password: string, hash: string): Promise<boolean> => {
  const [salt = '', key = ''] = hash.split('.');
  const expected = Buffer.from(key, 'base64url');
  const actual = await derive(password, Buffer.from(salt, 'base64url'), KEY_LENGTH);
  return expected.length === actual.length && timingSafeEqual(expected, actual);
};
