/**
 * The window's size is read once at launch, and the layout constants derive from it. The safe area can change after
 * that, so components read it with `useSafeAreaInsets`.
 */
import { Dimensions, Platform, type ViewStyle } from 'react-native';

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
export const isSmallScreenIphone = isIOS && width <= 375;
/** A browser counts as Android. */
export const platform: 'ios' | 'android' = isIOS ? 'ios' : 'android';

/** The page is a grid of `columnSize` columns, of which `columns` hold content. */
export const columns = 10;
export const columnSize = 12;
export const contentWidth = (width * columns) / columnSize;

export const navBarHeight = 44;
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
