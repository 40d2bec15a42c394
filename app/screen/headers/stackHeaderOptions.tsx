import type { StackNavigationOptions } from '@react-navigation/stack';

import { headerStatusBarHeight, isIOS } from '@/core/edition/layoutConstants';
import { nativeColor, stylesForShadowInCurrentTheme } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';

import { HeaderBackButton } from './HeaderBackButton';
import { HeaderChatButton } from './HeaderChatButton';
import { HeaderTitle } from './HeaderTitle';

const { color, backgroundColor, shadow } = navigationBarTheme;

/** The header of every stack. A screen's own options replace single parts of it. */
export const stackHeaderOptions = {
  headerStyle: {
    backgroundColor: nativeColor(backgroundColor),
    borderBottomWidth: 0,
    ...stylesForShadowInCurrentTheme(shadow),
  },
  headerTitle: ({ children = '' }) => (
    <HeaderTitle color={color} margin={isIOS ? 24 : 8}>
      {children}
    </HeaderTitle>
  ),
  headerLeft: ({ canGoBack, onPress }) => canGoBack && <HeaderBackButton onPress={onPress} />,
  headerRight: () => <HeaderChatButton />,
  headerTintColor: nativeColor(color),
  // Android draws below its status bar: there the library measures how much room that takes.
  ...(isIOS && { headerStatusBarHeight }),
} satisfies StackNavigationOptions;
