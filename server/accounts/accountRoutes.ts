/*
 * Serves the signed-in person's record, lets them edit or delete the account, and reads and
 * changes settings. Handlers take the account object held in the world and alter it in place with
 * `Object.assign`, so there is no separate save step. Bad birth dates and settings are thrown as
 * `invalidFields` errors. Profile edits are gathered first and written in one go, while deletion
 * blanks the record but leaves it in the world under its id.
 */
import { findCity } from '../demo/geography/cities';
import { type Context, router } from '../http/Context';
import { invalidFields } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { storeUpload } from '../images/uploads';
import { announceChat } from '../pairvo/announceChat';
import { chatsOf } from '../pairvo/chats';
import type { Account, AccountSettings } from './Account';
import { checkAccountFields } from './accountFields';
import { defaultSettings } from './defaultSettings';
import { avatarURLOf } from './serializePerson';
import { revokeTokensOf } from './tokens';
import { signedInUser, visitedUser } from './viewer';

/**
 * Typed as `unknown[]` so that `includes` accepts a raw body value without a cast.
 */
const PRIVACY_VALUES: unknown[] = ['public', 'private', 'Only Matched Users'];

/**
 * The password hash and the settings stay out of this record. A missing `awaitsActivation` counts
 * as activated, which is how demo accounts report true.
 */
const userRecord = (c: Context, account: Account) => {
  const city = findCity(account.city_id);
  return {
    id: account.id,
    first_name: account.first_name,
    last_name: account.last_name,
    username: account.username,
    email: account.email,
    phone: account.phone,
    social_provider: account.social?.provider ?? null,
    activated: !account.awaitsActivation,
    avatar: avatarURLOf(c, account),
    birth_date: account.birth_date,
    commercial_campaigns_subscribtion: account.commercial_campaigns_subscribtion,
    role: { group: { slug: account.group } },
    city: city && {
      id: city.id,
      name: city.name,
      country: { id: city.country.id, name: city.country.name, alpha_2: city.country.alpha_2 },
    },
    created_at: account.created_at,
    updated_at: account.updated_at,
    deleted_at: account.deleted_at,
  };
};

/** The form sends "DD-MM-YYYY", while the rest of the API uses "YYYY-MM-DD". */
const birthDate = (c: Context, text: string): string | null => {
  if (!text) return null;
  // "24-12-1990" turns into "1990-12-24". Midnight is pinned to UTC below, so `toISOString` gives
  // back the same day whatever the server's time zone.
  const day = text.split('-').reverse().join('-');
  // The NaN test has to come first, because `toISOString` throws on an invalid date.
  const date = new Date(`${day}T00:00:00Z`);
  // `Date` would silently roll 31 February over into March.
  const isReal = !Number.isNaN(date.getTime()) && date.toISOString().startsWith(day);
  if (!isReal || date > c.var.world.now()) {
    throw invalidFields({
      birth_date: [translate(c, "Cette date n'est pas valide.", 'This date is not valid.')],
    });
  }
  return day;
};

/**
 * Own keys only, so an inherited name such as "toString" doesn't pass for a setting.
 */
const isSetting = (key: string): key is keyof AccountSettings => Object.hasOwn(defaultSettings, key);

export const accountRoutes = router()
  .get('/account/user', (c) => c.json({ data: userRecord(c, signedInUser(c)) }))
  .delete('/account/user', (c) => {
    const user = signedInUser(c);
    const now = c.var.world.now().toISOString();
    // `social` and the id are kept, so the identity can still be matched to a deleted account.
    // `deleted_at` is what makes `findAccount` skip the record.
    Object.assign(user, {
      first_name: '',
      last_name: '',
      username: null,
      email: '',
      phone: null,
      birth_date: null,
      avatar: null,
      city_id: null,
      password: null,
      updated_at: now,
      deleted_at: now,
    } satisfies Partial<Account>);
    revokeTokensOf(c.var.world, user.id);
    // Follows the blanking, so whatever reads the account from here on finds the emptied fields.
    chatsOf(c.var.world, user.id).forEach((chat) => announceChat(c, chat));
    return c.json({ data: {} });
  })
  .post('/account/edit_profile', async (c) => {
    const user = signedInUser(c);
    const body = await readBody(c);
    checkAccountFields(c, body, user);

    // Fields missing from the body keep their value. An invalid birth date throws before the
    // account is touched.
    const changes: Partial<Account> = {};
    if ('birth_date' in body) changes.birth_date = birthDate(c, textField(body, 'birth_date'));
    if ('first_name' in body) changes.first_name = textField(body, 'first_name');
    if ('last_name' in body) changes.last_name = textField(body, 'last_name');
    if ('email' in body) changes.email = textField(body, 'email');
    if ('username' in body) changes.username = textField(body, 'username') || null;
    if ('phone' in body) changes.phone = textField(body, 'phone') || null;
    // A form sends the id as text, hence `Number`. An id that matches no city clears the city.
    if ('city_id' in body) changes.city_id = findCity(Number(body.city_id))?.id ?? null;
    if (body.avatar instanceof File) changes.avatar = await storeUpload(c.var.world, body.avatar, 'avatar');
    Object.assign(user, changes, { updated_at: c.var.world.now().toISOString() });
    return c.json({ data: userRecord(c, user) });
  })
  .get('/account/settings', (c) => c.json({ data: visitedUser(c, c.req.query('user_id')).settings }))
  .post('/account/settings', async (c) => {
    const user = signedInUser(c);
    for (const [key, value] of Object.entries(await readBody(c))) {
      // The type of the default picks the rule: `account_display_age` defaults to true, so "no"
      // fails, while `content_privacy_visits` defaults to text and must be one of the privacy
      // values.
      const isValid =
        isSetting(key) &&
        (typeof defaultSettings[key] === 'boolean'
          ? typeof value === 'boolean'
          : PRIVACY_VALUES.includes(value));
      if (!isValid) throw invalidFields({ [key]: ['This setting does not take this value.'] });
      Object.assign(user.settings, { [key]: value });
    }
    return c.json({ data: {} });
  });
