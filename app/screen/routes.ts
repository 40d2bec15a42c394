export type ProfileTabKey = 'photos' | 'visits' | 'fan-wall' | 'pairvo' | 'pronostics';

/**
 * Holds the parameters of the navigators and of every route that more than one feature opens. A feature adds its
 * own routes, and those that carry its models, from its `routes.ts` with `declare module '@/screen/routes'`.
 */
export interface Routes {
  splash: undefined;
  ageConfirmationNotice: undefined;
  auth: undefined;
  authenticationStack: undefined;
  main: undefined;
  mainTabs: undefined;
  favoritesTab: undefined;
  notificationsTab: undefined;
  homeTab: undefined;
  accountTab: undefined;
  preferencesTab: undefined;

  webBrowserModal: undefined;
  'web-browser': { url: string; title: string };

  landing: undefined;
  setNewPassword: { token: string; email: string };
  preferences: undefined;
  language: undefined;
  editAccount: undefined;
  termsAndConditions: undefined;

  home: { updateItems?: boolean } | undefined;

  favorites: undefined;
  itemFollowers: { itemID: number; itemType: string };
  fullScreenGalleryView: {
    title?: string;
    /** These are image URLs. */
    images: readonly string[];
    initialIndex?: number;
    onChangeImage?: (direction: 1 | -1) => void;
  };

  /**
   * Two screens share this name. The inbox in the notifications tab takes no parameters; the screen in the
   * preferences tab lists what a professional has sent to the followers of `itemID`. A name resolves in the nearest
   * navigator, so open the inbox by "notificationsTab".
   */
  notifications: { itemID: number; isAnEvent: boolean } | undefined;

  currentUserProfile: { userId?: string; tab?: ProfileTabKey } | undefined;
  userProfileModal: undefined;
  currentUserProfileModal: undefined;
  userProfile: { userId: string };

  fanWallPost: {
    postID: string;
    title: string;
    shouldMarkPostAsRead?: boolean;
    openPostImagesAtIndex?: number;
  };

  pronosticsTournamentModal: undefined;
  pronosticsTournament: {
    title: string;
    venueID: number;
    tournamentID: number;
    /** With it the tournament also loads when the venue no longer offers it. */
    venueTournamentID?: number;
  };

  /** The screen sets `wasSeen` itself. */
  myChats: { wasSeen?: boolean } | undefined;
  chatConversation: {
    chatId?: number;
    userId?: string;
    fullName?: string;
    /** The conversation was opened from outside the chat list, so Back skips a list that has never been on screen. */
    fromProfile?: boolean;
    deletedUser?: boolean;
  };
  myMatches: undefined;
  matchRequests: undefined;
  pendingRequests: undefined;
  blockedUsers: undefined;

  myPlaces: undefined;
  myEvents: undefined;
  itemDetail: { itemID: number; fromNotification?: boolean };
}

/** React Navigation needs a type alias: an interface has no implicit index signature. */
export type RouteParams = { [Name in keyof Routes]: Routes[Name] };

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
