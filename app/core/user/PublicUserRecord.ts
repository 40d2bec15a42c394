/** A user as the server shows him to others. Fields that he hides are missing. */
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
