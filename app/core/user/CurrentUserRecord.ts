import type { AuthenticationToken } from '../http/AuthenticationToken';

/** The signed-in user as the state keeps it. */
export type CurrentUserRecord = {
  id: string;
  first_name: string;
  last_name: string;
  username?: string | null;
  phone?: string | null;
  email: string;
  /** None for accounts with an e-mail sign-in. */
  social_provider?: string | null;
  activated?: boolean;
  avatar?: string | null;
  /** "YYYY-MM-DD". */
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
