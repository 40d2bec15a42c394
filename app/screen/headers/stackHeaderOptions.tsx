import type { StackNavigationOptions } from '@react-navigation/stack';

import { isIOS } from '@/core/edition/layoutConstants';
import { nativeColor, stylesForShadowInCurrentTheme } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';

import { HeaderBackButton } from './HeaderBackButton';
import { HeaderChatButton } from './HeaderChatButton';
import { HeaderTitle } from './HeaderTitle';

const { color, backgroundColor, shadow } = navigationBarTheme;

/** These are every stack's default header options. A screen overrides them one by one. */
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
  // Beside a left-aligned title the library reserves the width of an icon, so a text button would overlap the title.
  ...(!isIOS && {
    headerLeftContainerStyle: { marginEnd: -8 },
    headerTitleContainerStyle: { flexShrink: 1, maxWidth: '100%', marginEnd: -8 },
    headerRightContainerStyle: { flexBasis: 'auto', minWidth: 16 },
  }),
} satisfies StackNavigationOptions;
