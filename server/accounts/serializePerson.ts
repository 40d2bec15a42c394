import type { Context } from '../http/Context';
import { imageURL } from '../images/imageURL';
import type { Account } from './Account';

export const fullNameOf = ({ first_name, last_name }: Account) => `${first_name} ${last_name}`;

export const avatarURLOf = (c: Context, { avatar }: Account) => avatar && imageURL(c, avatar);

/** This much of an account is embedded in the posts, comments and chats that other people see. */
export const serializePerson = (c: Context, account: Account) => ({
  id: account.id,
  first_name: account.first_name,
  last_name: account.last_name,
  avatar: avatarURLOf(c, account),
});
