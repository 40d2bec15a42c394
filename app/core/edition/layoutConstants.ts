/** The device's dimensions are read once at launch, and the layout constants derive from them. */
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { Dimensions, Platform, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import '@/platform/phoneColumn';

import {
  enableFacebookLogin,
  enablePaymentsFeature,
  enableYangoFeature,
  isOriginalCategoriesBarLayout,
} from './appConfig';

export const { width, height } = Dimensions.get('window');

export const isIOS = Platform.OS === 'ios';
export const isiPhoneSE = isIOS && width <= 320;
export const isIphoneX = isIOS && height >= 812;
export const isSmallScreenIphone = isIOS && width <= 375;
/** A browser counts as Android. */
export const platform: 'ios' | 'android' = isIOS ? 'ios' : 'android';

/** The page is a grid of `columnSize` columns, of which `columns` hold content. */
export const columns = 10;
export const columnSize = 12;
export const contentWidth = (width * columns) / columnSize;

export const measuredStatusBarHeight = initialWindowMetrics?.insets.top ?? 0;
/** Android renders edge to edge and newer iPhones have taller bars, so the measured inset wins where it is larger. */
export const statusBarHeight = Math.max(isIphoneX ? 44 : isIOS ? 20 : 0, measuredStatusBarHeight);
/** The home indicator or Android's navigation bar covers this much of the window's bottom. */
export const bottomInset = initialWindowMetrics?.insets.bottom ?? 0;
export const navBarHeight = 44;
export const headerHeight = getDefaultHeaderHeight({ width, height }, false, measuredStatusBarHeight);
export const headerStatusBarHeight = isIOS ? 0.7 * measuredStatusBarHeight : 0;
export const keyboardVerticalOffset = headerHeight - 0.3 * measuredStatusBarHeight;
export const formsMarginOnScroll = isiPhoneSE ? 87 : 70;
export const tabBarHeight = 49;
export const itemInformationHorizontalMargin = 16;

export const categoriesBarHeight = isOriginalCategoriesBarLayout ? 48 : 72;
export const categoriesBarPosition: 'top' | 'bottom' =
  isOriginalCategoriesBarLayout && isIOS ? 'bottom' : 'top';
export const categoriesBarIsAtBottom = categoriesBarPosition === 'bottom';

export const showFacebookLoginButton = enableFacebookLogin;
export const showYangoButton = enableYangoFeature;
export const hideRequestApprovalButton = enablePaymentsFeature;

export const containerStyles: ViewStyle = { flex: 1, backgroundColor: '#fff' };
export const landingContainerStyles = containerStyles;
export const fullscreenContainerStyles: ViewStyle = {
  ...containerStyles,
  paddingTop: statusBarHeight,
  paddingBottom: bottomInset,
};
