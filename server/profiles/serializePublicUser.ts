/*
 * Builds the view of an account that others receive. Names and avatar are always included, while
 * the other details each depend on a setting and on a known value. A failed condition spreads
 * nothing, so its key is absent rather than null.
 */
import type { Account } from '../accounts/Account';
import { avatarURLOf } from '../accounts/serializePerson';
import { findCity } from '../demo/geography/cities';
import type { Context } from '../http/Context';

/**
 * Dates are compared as text, which needs the form YYYY-MM-DD, and today is the day in UTC.
 * Someone born on 1985-03-11 is 38 on 2024-03-10, since "03-10" comes before "03-11", and 39 a day
 * later.
 */
const ageOn = (now: Date, birthDate: string) => {
  const today = now.toISOString().slice(0, 10);
  const hasHadBirthday = today.slice(5) >= birthDate.slice(5);
  return Number(today.slice(0, 4)) - Number(birthDate.slice(0, 4)) - (hasHadBirthday ? 0 : 1);
};

/** Serialises what other people may know of a user. The fields that the user has hidden are left out. */
export const serializePublicUser = (c: Context, account: Account) => {
  const { settings, birth_date } = account;
  const city = findCity(account.city_id);
  return {
    id: account.id,
    first_name: account.first_name,
    last_name: account.last_name,
    avatar: avatarURLOf(c, account),
    ...(settings.account_display_email && { email: account.email }),
    ...(settings.account_display_age && birth_date && { age: ageOn(c.var.world.now(), birth_date) }),
    ...(settings.account_display_country && city && { country: city.country.name }),
    ...(settings.account_display_city && city && { city: city.name }),
  };
};
