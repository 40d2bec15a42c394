import { RANKING_DUMMY_USER_ID, type RankingUserRecord } from './standingsRecords';

export class RankingUser {
  constructor(
    readonly id: string,
    readonly firstName: string,
    readonly lastName: string,
  ) {}

  static fromJSON({ id, first_name, last_name }: RankingUserRecord) {
    return new RankingUser(id, first_name, last_name);
  }

  get fullname() {
    return `${this.firstName} ${this.lastName}`;
  }

  /** The account no longer exists, so there is no profile to open. */
  isDisabled() {
    return this.id === RANKING_DUMMY_USER_ID;
  }
}
