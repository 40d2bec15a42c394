import { LanguageSelection } from '@/accounts/preferences/screens/LanguageSelection';
import { NotificationIconContainer } from '@/notifications/inbox/components/NotificationIconContainer';

import { AgeConfirmationNotice } from '../ageGate/AgeConfirmationNotice';
import { HeartbeatContainer } from '../appData/HeartbeatContainer';
import { Splash } from '../start/Splash';
import { WebBrowser } from '../webBrowser/WebBrowser';
import { createDefaultTabNavigator } from './createDefaultTabNavigator';
import { createEmptyTab } from './EmptyTab';
import { lazyScreen } from './lazyScreen';
import { createDefaultStackNavigator, createModalStackNavigator, createSwitchNavigator } from './navigators';

const NewPassword = lazyScreen(
  async () => (await import('@/accounts/passwords/screens/NewPassword')).NewPassword,
);
const ItemFullInformation = lazyScreen(
  async () => (await import('@/item_detail/view/screens/ItemFullInformation')).ItemFullInformation,
);

const authenticationStack = createDefaultStackNavigator([{ key: 'setNewPassword', component: NewPassword }], {
  headerShown: false,
});

const authNavigator = createDefaultStackNavigator(
  [
    {
      key: 'authenticationStack',
      component: authenticationStack,
      navigationOptions: { headerShown: false },
    },
    { key: 'web-browser', component: WebBrowser },
  ],
  { presentation: 'modal', animation: 'slide_from_bottom' },
);

const mainTabs = createDefaultTabNavigator([
  {
    key: 'favoritesTab',
    titleKey: 'favorites_title',
    icon: 'heart',
    navigator: createDefaultStackNavigator([
      { key: 'favorites', component: createEmptyTab('favorites_title', 'heart') },
    ]),
  },
  {
    key: 'notificationsTab',
    titleKey: 'notifications_title',
    icon: 'bell',
    component: NotificationIconContainer,
    navigator: createDefaultStackNavigator([
      { key: 'notifications', component: createEmptyTab('notifications_title', 'bell') },
    ]),
  },
  {
    key: 'homeTab',
    titleKey: 'home_title',
    icon: 'tab-icon',
    bigIcon: true,
    navigator: createDefaultStackNavigator([{ key: 'home', component: createEmptyTab('home_title', 'map') }]),
  },
  {
    key: 'accountTab',
    titleKey: 'current_user_profile_title',
    icon: 'user',
    navigator: createDefaultStackNavigator([
      { key: 'currentUserProfile', component: createEmptyTab('current_user_profile_title', 'user') },
    ]),
  },
  {
    key: 'preferencesTab',
    titleKey: 'preferences_title',
    icon: 'settings-outline',
    // The menu that leads to the language comes with the accounts.
    navigator: createDefaultStackNavigator([{ key: 'language', component: LanguageSelection }]),
  },
]);

const MainModalStack = createModalStackNavigator([
  { key: 'mainTabs', component: mainTabs },
  {
    key: 'itemFullInformationModal',
    component: createDefaultStackNavigator([
      {
        key: 'itemFullInformation',
        component: ItemFullInformation,
        navigationOptions: { headerShown: false },
        // Otherwise a second item would take the place of the first, which could not be returned to.
        getId: ({ params }) => `${params.itemID} ${params.itemSlug}`,
      },
    ]),
  },
  {
    key: 'webBrowserModal',
    component: createDefaultStackNavigator([{ key: 'web-browser', component: WebBrowser }]),
  },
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
  { key: 'ageConfirmationNotice', component: AgeConfirmationNotice },
  { key: 'auth', component: authNavigator },
  { key: 'main', component: MainNavigator },
]);
