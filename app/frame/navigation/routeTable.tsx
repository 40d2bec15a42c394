import { Landing } from '@/accounts/session/screens/Landing';
import { Home } from '@/home/overview/screens/Home';
import { NotificationIconContainer } from '@/notifications/inbox/components/NotificationIconContainer';
import { getUnreadNotificationsAmount } from '@/notifications/inbox/notificationsSelectors';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';

import { HeartbeatContainer } from '../appData/HeartbeatContainer';
import { Splash } from '../start/Splash';
import { withContent } from '../start/withContent';
import { createDefaultTabNavigator } from './createDefaultTabNavigator';
import { later } from './lazyScreen';
import {
  createDefaultStackNavigator,
  createModalEntry,
  createModalStackNavigator,
  createSwitchNavigator,
} from './navigators';

const authenticationStack = createDefaultStackNavigator(
  [
    { key: 'landing', component: Landing },
    later('login', 'Login'),
    later('resetPassword', 'ResetPassword'),
    later('setNewPassword', 'NewPassword'),
    later('chooseAnAccount', 'ChooseAnAccount'),
    later('createAnAccount', 'CreateAccount'),
    later('activateAccount', 'ActivateAccount'),
  ],
  { headerShown: false },
);

const authNavigator = createDefaultStackNavigator(
  [
    {
      key: 'authenticationStack',
      component: authenticationStack,
      navigationOptions: { headerShown: false },
    },
    later('web-browser', 'WebBrowser'),
  ],
  { presentation: 'modal', animation: 'slide_from_bottom' },
);

const mainTabs = createDefaultTabNavigator([
  {
    key: 'favoritesTab',
    titleKey: 'favorites_title',
    icon: 'heart',
    navigator: createDefaultStackNavigator([later('favorites', 'Favorites')]),
  },
  {
    key: 'notificationsTab',
    titleKey: 'notifications_title',
    icon: 'bell',
    component: NotificationIconContainer,
    getUnreadCount: getUnreadNotificationsAmount,
    navigator: createDefaultStackNavigator([later('notifications', 'Notifications')]),
  },
  {
    key: 'homeTab',
    titleKey: 'home_title',
    icon: 'tab-icon',
    bigIcon: true,
    navigator: createDefaultStackNavigator([{ key: 'home', component: withContent(Home) }]),
  },
  {
    key: 'accountTab',
    titleKey: 'current_user_profile_title',
    icon: 'user',
    navigator: createDefaultStackNavigator([later('currentUserProfile', 'CurrentUserProfile')]),
  },
  {
    key: 'preferencesTab',
    titleKey: 'preferences_title',
    icon: 'settings-outline',
    navigator: createDefaultStackNavigator([
      later('preferences', 'Preferences'),
      later('myAccount', 'MyAccount'),
      later('notificationSettings', 'NotificationSettings'),
      later('language', 'LanguageSelection'),
      later('privacySettings', 'PrivacySettings'),
      later('accountPrivacy', 'AccountPrivacy'),
      later('contentPrivacy', 'ContentPrivacy'),
      later('locationPrivacy', 'LocationPrivacy'),
      later('privacySelection', 'PrivacySelection'),
      later('currentUserProfile', 'CurrentUserProfile'),
      later('myPlaces', 'MyPlaces'),
      later('myEvents', 'MyEvents'),
      later('placeEvents', 'PlaceEvents'),
      // Without an ID an event would replace the detail of its place, and Back could not return to it.
      later('itemDetail', 'ItemDetail', { getId: ({ params }) => String(params.itemID) }),
      later('editBasicInformation', 'EditBasicInformation'),
      later('editEventDates', 'EditEventDates'),
      later('editAddress', 'EditAddress'),
      later('additionalInformation', 'AdditionalInformation'),
      later('editTags', 'EditTags'),
      later('notifications', 'SentNotifications'),
      later('notificationDetail', 'NotificationDetail'),
    ]),
  },
]);

const MainModalStack = createModalStackNavigator([
  { key: 'mainTabs', component: mainTabs },
  createModalEntry('itemFullInformationModal', [
    later('itemFullInformation', 'ItemFullInformation', {
      navigationOptions: { headerShown: false },
      // Without an ID a second item would replace the first, and Back could not return to it.
      // The slug comes first: a link has no ID until its item is stored, and must not open it twice.
      getId: ({ params }) =>
        params.itemSlug ? `${params.itemType} ${params.itemSlug}` : String(params.itemID),
    }),
  ]),
  createModalEntry('editAccountModal', [later('editAccount', 'EditAccount')]),
  createModalEntry('changePasswordModal', [
    later('changePassword', 'ChangePassword', { navigationOptions: { headerShown: false } }),
  ]),
  createModalEntry('termsAndConditionsModal', [later('termsAndConditions', 'TermsAndConditions')]),
  createModalEntry('chatsModal', [
    later('myChats', 'MyChats'),
    later('chatConversation', 'ChatConversation', {
      // Two users have one chat. The user comes first, because a first message adds the chat's id to an open route.
      getId: ({ params }) => (params.userId ? `user ${params.userId}` : `chat ${params.chatId}`),
    }),
  ]),
  createModalEntry('myMatchesModal', [later('myMatches', 'MyMatches')]),
  createModalEntry('matchRequestsModal', [later('matchRequests', 'MatchRequests')]),
  createModalEntry('pendingRequestsModal', [later('pendingRequests', 'PendingRequests')]),
  createModalEntry('blockedUsersModal', [later('blockedUsers', 'BlockedUsers')]),
  createModalEntry('fanWallPostModal', [
    later('fanWallPost', 'Post', { getId: ({ params }) => params.postID }),
  ]),
  createModalEntry('fanWallNewPostModal', [later('fanWallNewPost', 'NewPost')], { gestureEnabled: false }),
  createModalEntry('fanWallEditPostModal', [later('fanWallEditPost', 'EditPost')], { gestureEnabled: false }),
  createModalEntry('userProfileModal', [
    later('userProfile', 'UserProfileScreen', { getId: ({ params }) => params.userId }),
  ]),
  // One's own profile is a tab, but opened from a screen above the tabs it lies on top, like anybody else's.
  createModalEntry('currentUserProfileModal', [
    later('currentUserProfile', 'CurrentUserProfile', {
      navigationOptions: { headerLeft: () => <HeaderCloseButton /> },
    }),
  ]),
  createModalEntry('fullScreenGalleryViewModal', [later('fullScreenGalleryView', 'FullScreenGalleryView')]),
  createModalEntry('itemDirectionsModal', [later('itemDirections', 'ItemDirections')]),
  createModalEntry('itemFollowersModal', [later('itemFollowers', 'ItemFollowers')]),
  createModalEntry('multipleEventsModal', [later('multipleEvents', 'MultipleEvents')]),
  createModalEntry('pronosticsTournamentModal', [
    // Without an ID a second tournament would take over the screen of the first, with its ranking pages and edits.
    later('pronosticsTournament', 'PronosticsTournament', {
      getId: ({ params }) => `${params.venueID} ${params.tournamentID}`,
    }),
  ]),
  createModalEntry('searchModalStack', [later('searchModal', 'SearchModal')]),
  createModalEntry('filtersModal', [later('filters', 'Filters')]),
  createModalEntry('newPlaceModal', [later('newPlace', 'NewPlace')]),
  createModalEntry('newEventModal', [later('newEvent', 'NewEvent')]),
  createModalEntry('sectionInformationModal', [later('sectionInformation', 'SectionInformationScreen')]),
  createModalEntry('editPhotoModal', [later('editPhotos', 'EditPhotos')]),
  createModalEntry('newNotificationModal', [later('newNotification', 'NewNotification')]),
  createModalEntry('selectUsersModal', [later('selectUsers', 'SelectUsers')]),
  createModalEntry('webBrowserModal', [later('web-browser', 'WebBrowser')]),
]);

const MainNavigator = Object.assign(
  () => (
    <HeartbeatContainer>
      <MainModalStack />
    </HeartbeatContainer>
  ),
  { entries: MainModalStack.entries },
);

/** The whole tree of the app's screens. Every feature adds its routes here, and their parameters to `RouteParams`. */
export const RootSwitch = createSwitchNavigator([
  { key: 'splash', component: Splash },
  later('ageConfirmationNotice', 'AgeConfirmationNotice'),
  { key: 'auth', component: authNavigator },
  { key: 'main', component: MainNavigator },
]);
