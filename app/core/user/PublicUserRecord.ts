import { optional, recordParser } from '../serialization/recordParser';
import { parseOptionalString, parseText } from '../serialization/serializationHelpers';

/** The server shows this much of a user to others. Fields that the user has hidden are missing. */
export type PublicUserRecord = {
  id: string;
  first_name: string;
  last_name: string;
  email?: string | null;
  avatar?: string | null;
  age?: number | null;
  country?: string | null;
  city?: string | null;
};

export const parsePublicUser: (record: unknown) => PublicUserRecord = recordParser({
  id: parseText,
  first_name: parseText,
  last_name: parseText,
  email: parseOptionalString,
  avatar: parseOptionalString,
  age: (age) => (typeof age === 'number' ? age : undefined),
  country: parseOptionalString,
  city: parseOptionalString,
});

/** An account that is gone has no record. */
export const parseOptionalPublicUser = (record: unknown) => optional(parsePublicUser)(record) ?? null;
