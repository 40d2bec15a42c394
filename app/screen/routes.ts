/** Every route of the app and the parameters it takes: the vocabulary for moving between screens. */
export type RouteParams = {
  splash: undefined;
  ageConfirmationNotice: undefined;
  auth: undefined;
  main: undefined;

  authenticationStack: undefined;
  landing: undefined;
  setNewPassword: { token: string; email: string };

  mainTabs: undefined;
  favoritesTab: undefined;
  notificationsTab: undefined;
  homeTab: undefined;
  accountTab: undefined;
  preferencesTab: undefined;

  favorites: undefined;
  notifications: undefined;
  home: undefined;
  currentUserProfile: { userId?: string } | undefined;
  preferences: undefined;
  language: undefined;

  itemFullInformationModal: undefined;
  itemFullInformation: {
    /** -1: not among the stored items, to be loaded by its slug. */
    itemID: number;
    itemType?: string;
    itemSlug?: string;
    missingItemCb?: () => void;
  };
  webBrowserModal: undefined;
  'web-browser': { url: string; title: string };
  userProfile: { userId: string };
  myChats: undefined;
  chatConversation: { fullName?: string; userId?: string; fromProfile?: boolean; chatId?: number };
};

export type RouteName = keyof RouteParams;

/** What every screen adds to its own route, for the options that are computed outside of it. */
export type CommonParams = {
  currentLocale?: string;
  /** What the browser's address bar shows while this screen is on top: a link that leads here again. */
  address?: string;
};

export type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

declare global {
  // The navigation library reads its types from here.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RouteParams {}
  }
}
