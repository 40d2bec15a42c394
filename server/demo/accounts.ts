/** The one password of every demo account below. */
export const DEMO_PASSWORD = 'bonjour-lyon';

/** Who can sign in to the demo city, and what each of them is there to show. */
export const demoAccounts = {
  /** Has used the guide for months: favourites, ratings, notifications, city and birth date. */
  main: 'camille@ulvara.example',
  /** Camille's friend; shares profile content with matched people only. */
  friend: 'idris@ulvara.example',
  /** Shows nothing to anybody. */
  private: 'solene@ulvara.example',
  /** Signed up a minute ago: every list is empty. */
  newcomer: 'noe@ulvara.example',
  /** Runs places and events. */
  professional: 'marthe@ulvara.example',
};
