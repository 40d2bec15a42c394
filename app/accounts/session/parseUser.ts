import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';

type UserJSON = Omit<CurrentUserRecord, 'group_slug' | 'authentication'> & {
  role?: { group?: { slug?: string } | null } | null;
};

/** The record is persisted, so it keeps only the fields that the app reads. */
export const parseUser = (json: UserJSON | null | undefined): CurrentUserRecord => {
  if (!json?.id || !json.role?.group) throw new Error('The response holds no user with a role');
  return {
    id: String(json.id),
    first_name: json.first_name,
    last_name: json.last_name,
    username: json.username,
    email: json.email,
    phone: json.phone,
    social_provider: json.social_provider,
    activated: Boolean(json.activated),
    avatar: json.avatar,
    birth_date: json.birth_date,
    commercial_campaigns_subscribtion: json.commercial_campaigns_subscribtion,
    group_slug: json.role.group.slug,
    created_at: json.created_at,
    updated_at: json.updated_at,
    deleted_at: json.deleted_at,
    city: json.city,
  };
};
