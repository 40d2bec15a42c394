/*
 * Builds the model of the signed-in user from the stored record. `User.fromJSON` converts the
 * dates, maps the group slug to a role and lifts the country out of the city, and the getters
 * derive their answers from the resulting fields. The slug type, the role type and the runtime
 * check all follow from `ROLE_GROUPS`, so a new group starts with an entry there.
 */
import { parseOptionalDate } from '../serialization/serializationHelpers';
import type { CurrentUserRecord } from './CurrentUserRecord';

export const USER_ROLE_GROUP_INDIVIDUALS = 'INDIVIDUALS';
export const USER_ROLE_GROUP_PROFESSIONALS = 'PROFESSIONALS';
export const USER_ROLE_GROUP_OWNERS = 'OWNERS';

const ROLE_GROUPS = {
  individuals: USER_ROLE_GROUP_INDIVIDUALS,
  professionals: USER_ROLE_GROUP_PROFESSIONALS,
  owners: USER_ROLE_GROUP_OWNERS,
} as const;

type RoleGroupSlug = keyof typeof ROLE_GROUPS;
type UserRoleGroup = (typeof ROLE_GROUPS)[RoleGroupSlug];

/**
 * The own-property check keeps inherited names such as "constructor" from passing as groups. A
 * missing or empty slug is no group either.
 */
const isRoleGroupSlug = (slug?: string | null): slug is RoleGroupSlug =>
  !!slug && Object.hasOwn(ROLE_GROUPS, slug);

/** Parses in local time, because a birth date is the same calendar day in every time zone. */
export const parseBirthdateIfDefined = (text: string | null | undefined) => {
  if (!text) return null;
  // Months count from zero in a `Date`, so "2000-01-31" becomes `new Date(2000, 0, 31)`. A text
  // with fewer than three parts gives an Invalid Date, not null.
  const [year = NaN, month = NaN, day = NaN] = text.split('-').map(Number);
  return new Date(year, month - 1, day);
};

/** This models the signed-in user. `UserProfile` models other users. */
export class User {
  constructor(
    readonly id: string,
    readonly firstName: string,
    readonly lastName: string,
    readonly username: string | null | undefined,
    readonly phone: string | null | undefined,
    readonly email: string,
    readonly socialProvider: string | null | undefined,
    readonly activated: boolean | undefined,
    readonly avatar: string | null | undefined,
    readonly birthDate: Date | null,
    readonly commercialCampaignsSubscription: boolean | undefined,
    readonly group: UserRoleGroup | undefined,
    readonly createdAt: Date | null,
    readonly updatedAt: Date | null,
    readonly deletedAt: Date | null,
    readonly city: { id: number; name: string } | null,
    readonly country: { id: number; name: string; alpha2: string } | null,
  ) {}

  /**
   * The country is nested in the city, so a user without a city has no country. An unknown group
   * slug becomes undefined.
   */
  static fromJSON(record: CurrentUserRecord) {
    const { city, group_slug } = record;
    const country = city?.country;
    return new User(
      record.id,
      record.first_name,
      record.last_name,
      record.username,
      record.phone,
      record.email,
      record.social_provider,
      record.activated,
      record.avatar,
      parseBirthdateIfDefined(record.birth_date),
      record.commercial_campaigns_subscribtion,
      isRoleGroupSlug(group_slug) ? ROLE_GROUPS[group_slug] : undefined,
      parseOptionalDate(record.created_at),
      parseOptionalDate(record.updated_at),
      parseOptionalDate(record.deleted_at),
      city ? { id: city.id, name: city.name } : null,
      country ? { id: country.id, name: country.name, alpha2: country.alpha_2 } : null,
    );
  }

  /**
   * Copies the fields onto an object with the same prototype, which keeps the getters working
   * without a constructor call of 17 arguments. The copy is shallow: dates, city and country are
   * shared with the original.
   */
  clone(): User {
    return Object.assign(Object.create(User.prototype), this);
  }

  get fullName() {
    return `${this.firstName} ${this.lastName}`;
  }

  get isProUser() {
    return this.group === USER_ROLE_GROUP_OWNERS || this.group === USER_ROLE_GROUP_PROFESSIONALS;
  }

  /** Such an account signs in with an e-mail address and a password, which the user can change. */
  get isTarnovaAccount() {
    return !this.socialProvider;
  }
}
