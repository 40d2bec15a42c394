import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';

import { tabBarBigIconSize, tabBarIconSize } from '@/core/edition/appConfig';
import { isIOS } from '@/core/edition/layoutConstants';
import { nativeColor, stylesForShadowInCurrentTheme } from '@/core/theme/currentTheme';
import type { RouteName } from '@/screen/routes';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/icons';

import { createTabs } from './navigators';
import type { Navigator, RouteEntry } from './routeEntry';
import { TabBarButton, type TabName } from './TabBarButton';

type TabIconProps = { icon: IconName; size: number; nativeTintColor?: string };

type TabEntry = TabName & {
  key: RouteName;
  /** The stack that the tab shows. */
  navigator: Navigator;
  icon: IconName;
  bigIcon?: boolean;
  /** Renders the icon. A custom component can add a badge from the store. */
  component?: ComponentType<TabIconProps>;
};

const barBackground = nativeColor('navigationColor');

const barOptions: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarShowLabel: false,
  // Otherwise the icons hang from the top, above the room for labels, and the big one sticks out.
  tabBarIconStyle: { flex: 1 },
  tabBarActiveTintColor: nativeColor('bottombar-active'),
  tabBarInactiveTintColor: nativeColor('bottombar-inactive'),
  tabBarStyle: {
    backgroundColor: barBackground,
    borderTopWidth: 0,
    ...(isIOS ? { ...stylesForShadowInCurrentTheme('barShadowUp'), elevation: 0 } : { elevation: 6 }),
  },
};

const optionsOf = ({
  titleKey,
  getUnreadCount,
  icon,
  bigIcon = false,
  component: TabIcon = Icon,
}: TabEntry): BottomTabNavigationOptions => ({
  tabBarIcon: ({ color }) => (
    <TabIcon icon={icon} size={bigIcon ? tabBarBigIconSize : tabBarIconSize} nativeTintColor={color} />
  ),
  tabBarButton: (props) => <TabBarButton {...props} titleKey={titleKey} getUnreadCount={getUnreadCount} />,
});

/** The tabs show icons without labels. The app opens on "homeTab". */
export const createDefaultTabNavigator = (entries: readonly TabEntry[]) =>
  createTabs(
    entries.map((entry) => ({
      key: entry.key,
      component: entry.navigator,
      navigationOptions: optionsOf(entry),
    })) as unknown as RouteEntry[],
    'homeTab',
    barOptions,
  );
