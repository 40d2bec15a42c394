/*
 * Draws the bar that stays at the top of an item's page while the content scrolls under it. One
 * scroll offset drives two opposite fades: the dark discs behind the icons disappear as the bar's
 * background and title appear. The right-hand side depends on whether the user is signed in and
 * whether payment is offered for the item.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { enableVisaPaymentsFeature } from '@/core/edition/appConfig';
import { width } from '@/core/edition/layoutConstants';
import { useHeaderMetrics } from '@/core/edition/useHeaderMetrics';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';
import { HeaderTitle } from '@/screen/headers/HeaderTitle';
import { NavigationService } from '@/screen/navigation/NavigationService';
import { useActionCreators } from '@/screen/useActionCreators';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { IconButton } from '@/ui/icons/IconButton';
import type { IconName } from '@/ui/icons/icons';

import { GALLERY_ASPECT_RATIO } from './ItemHeader';

/**
 * The disc's radius and the placeholder's width derive from this size, so they follow when it
 * changes.
 */
const BUTTON_SIZE = 40;
/**
 * The scroll distance at which the bar is fully opaque, 100 before the gallery has gone: 0.88 *
 * 400 - 100 = 252 on a screen 400 wide.
 */
const FADE_END = GALLERY_ASPECT_RATIO * width - 100;

type Props = { item: ItemPropType; scrollOffset: Animated.Value; onBackPress: () => void };

/** Its buttons float over the gallery. As the gallery scrolls away, a navigation bar fades in behind them. */
export const ItemTopBar = ({ item, scrollOffset, onBackPress }: Props) => {
  const { t } = useTranslation();
  const { showError } = useActionCreators();
  const { top } = useSafeAreaInsets();
  const { headerHeight, headerStatusBarHeight } = useHeaderMetrics();
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const offersPayment = enableVisaPaymentsFeature && !item.isAnEvent;
  // With a top inset of 40 and a width of 400, the fade runs from offset 60 to 252. At 156 it is
  // halfway, so both layers have an opacity of 0.5. `clamp` holds the end values outside that
  // range, including when the page is pulled down past its top. The range must ascend, so the
  // start may not pass `FADE_END`.
  const fade = (from: number, to: number) => ({
    opacity: scrollOffset.interpolate({
      inputRange: [1.5 * top, FADE_END],
      outputRange: [from, to],
      extrapolate: 'clamp',
    }),
  });

  // This is called as a function, not used as a component: a component defined in here would be a
  // new type on each render and remount its button. The disc comes before the icon so that it lies
  // behind it.
  const renderButton = (icon: IconName, label: string, onPress: () => void, purpose?: string) => (
    <View>
      <Animated.View style={[styles.disc, fade(1, 0)]} />
      <IconButton
        icon={icon}
        color={navigationBarTheme.color}
        accessibilityLabel={label}
        purpose={purpose}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );

  // The background comes first so that the rest is drawn over it. At the right end, a signed-in
  // user gets the chat button, after the pay button if there is one. A signed-out user gets the
  // pay button alone, or else the placeholder.
  return (
    // The bar is as high as the header of any other screen.
    <View style={[styles.bar, { height: headerHeight, paddingTop: headerStatusBarHeight }]}>
      <Animated.View style={[styles.background, fade(0, 1)]} />
      {renderButton('arrow-left', t('accessibility_back'), onBackPress, 'back')}
      {/* The header below has the same name as its heading. */}
      <Animated.View aria-hidden style={[styles.title, fade(0, 1)]}>
        <HeaderTitle color={navigationBarTheme.color} margin={12}>
          {item.name}
        </HeaderTitle>
      </Animated.View>
      {offersPayment && (
        <RoundButton
          type="pill"
          icon="wallet"
          text="Pay"
          onPress={() => showError('item_payment_unavailable')}
          containerStyle={styles.pay}
        />
      )}
      {isSignedIn
        ? renderButton('comment', t('pairvo.chat.header_title'), () => NavigationService.navigate('myChats'))
        : !offersPayment && <View style={styles.placeholder} />}
    </View>
  );
};

/**
 * Touches that miss a button reach the gallery or the content below, since the bar itself is
 * `box-none` and the background and title ignore touches even when fully visible.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    pointerEvents: 'box-none',
  },
  background: {
    ...StyleSheet.absoluteFill,
    backgroundColor: nativeColor(navigationBarTheme.backgroundColor),
    pointerEvents: 'none',
  },
  title: { flex: 1, pointerEvents: 'none' },
  button: { width: BUTTON_SIZE, height: BUTTON_SIZE, justifyContent: 'center' },
  /** The disc keeps a white icon visible on a light image. */
  disc: { ...StyleSheet.absoluteFill, borderRadius: BUTTON_SIZE / 2, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  /** It mirrors the back button, which keeps the title centred. */
  placeholder: { width: BUTTON_SIZE },
  pay: { marginBottom: 0, marginRight: 8 },
});
