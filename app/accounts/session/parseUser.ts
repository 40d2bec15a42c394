import { fieldsOf } from '@/core/serialization/serializationHelpers';
import { type CurrentUserRecord, parseCurrentUser } from '@/core/user/CurrentUserRecord';

/** The record is persisted, so it keeps only the fields that the app reads. */
export const parseUser = (json: unknown): CurrentUserRecord => {
  const user = fieldsOf(json);
  const { group } = fieldsOf(user.role);
  if (!user.id || !group) throw new Error('The response holds no user with a role');
  return parseCurrentUser({ ...user, group_slug: fieldsOf(group).slug });
};
