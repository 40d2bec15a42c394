import type { AuthenticationToken } from '../http/AuthenticationToken';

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
