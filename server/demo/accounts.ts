/** All demo accounts share this password. */
export const DEMO_PASSWORD = 'bonjour-lyon';

/** Each demo account exercises a different state of the app. */
export const demoAccounts = {
  /** She is a long-time user with favourites, ratings, notifications, a city and a birth date. */
  main: 'camille@ulvara.example',
  /** This friend of Camille's shares profile content with matches only. */
  friend: 'idris@ulvara.example',
  /** This profile is entirely private. */
  private: 'solene@ulvara.example',
  /** This account is new, so every list is empty. */
  newcomer: 'noe@ulvara.example',
  /** This professional owns places and events. */
  professional: 'marthe@ulvara.example',
};
