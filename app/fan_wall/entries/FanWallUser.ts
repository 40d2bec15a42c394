import { parseOptionalString, parseText } from '@/core/serialization/serializationHelpers';

/** The placeholder with this id stands in for all authors whose account is gone. */
export const FANWALL_DUMMY_USER_ID = 'fanwall-dummy-user';

export type ServerAuthor = { id: string; first_name?: unknown; last_name?: unknown; avatar?: unknown };

export type FanWallUserRecord = { id: string; first_name: string; last_name: string; avatar?: string };

export const parseFanWallUser = (author?: ServerAuthor | null): FanWallUserRecord =>
  author?.id
    ? {
        id: author.id,
        first_name: parseText(author.first_name),
        last_name: parseText(author.last_name),
        avatar: parseOptionalString(author.avatar),
      }
    : { id: FANWALL_DUMMY_USER_ID, first_name: 'User', last_name: '' };

export class FanWallUser {
  constructor(
    readonly id: string,
    readonly firstName: string,
    readonly lastName: string,
    readonly avatar?: string,
  ) {}

  static fromJSON({ id, first_name, last_name, avatar }: FanWallUserRecord) {
    return new FanWallUser(id, first_name, last_name, avatar);
  }

  get fullname() {
    return `${this.firstName} ${this.lastName}`;
  }

  /** A disabled author has no profile and can't be blocked. */
  isDisabled() {
    return this.id === FANWALL_DUMMY_USER_ID;
  }
}
