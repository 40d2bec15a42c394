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
