import type { AuthenticationToken } from '../http/AuthenticationToken';
import { numberFrom } from '../numbers/mathUtils';
import { optional, recordParser } from '../serialization/recordParser';
import { parseOptionalString, parseText } from '../serialization/serializationHelpers';

/** The store holds the signed-in user in this form. */
export type CurrentUserRecord = {
  id: string;
  first_name: string;
  last_name: string;
  username?: string | null;
  phone?: string | null;
  email: string;
  /** Accounts that sign in by e-mail have no provider. */
  social_provider?: string | null;
  activated?: boolean;
  avatar?: string | null;
  /** The format is "YYYY-MM-DD". */
  birth_date?: string | null;
  commercial_campaigns_subscribtion?: boolean;
  group_slug?: string | null;
  created_at?: string | null;
  updated_at?: string | null;
  deleted_at?: string | null;
  city?: {
    id: number;
    name: string;
    country?: { id: number; name: string; alpha_2: string } | null;
  } | null;
  authentication?: AuthenticationToken | null;
};

const parseCountry = recordParser({ id: numberFrom, name: parseText, alpha_2: parseText });

/** The stored user goes through this as well, so a malformed field that an earlier version has stored heals. */
export const parseCurrentUser: (record: unknown) => CurrentUserRecord = recordParser({
  id: String,
  first_name: parseText,
  last_name: parseText,
  username: parseOptionalString,
  phone: parseOptionalString,
  email: parseText,
  social_provider: parseOptionalString,
  activated: Boolean,
  avatar: parseOptionalString,
  birth_date: parseOptionalString,
  commercial_campaigns_subscribtion: Boolean,
  group_slug: parseOptionalString,
  created_at: parseOptionalString,
  updated_at: parseOptionalString,
  deleted_at: parseOptionalString,
  city: optional(recordParser({ id: numberFrom, name: parseText, country: optional(parseCountry) })),
});
