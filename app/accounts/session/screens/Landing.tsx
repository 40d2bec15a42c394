/*
 * Shows a logo over a skyline, the ways to sign in, a button for creating an account and a link
 * that skips to the main screen. Settings of the edition decide whether the title and the Facebook
 * button appear and where account creation leads. The colours come from one small table and the
 * page background, and the animated parts register with the coordinator that `useBaseScreen`
 * supplies.
 */
import { type ImageSourcePropType, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  allowAccountTypeSelectionInSignUp,
  defaultAccountTypeInSignUp,
  landingLogoHeight,
  showTitleinlanding,
} from '@/core/edition/appConfig';
import {
  contentWidth,
  landingContainerStyles,
  showFacebookLoginButton,
  width,
} from '@/core/edition/layoutConstants';
import { isLightColor } from '@/core/theme/colorUtils';
import { nativeColor } from '@/core/theme/currentTheme';
import { spacings } from '@/core/theme/spacings';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import { AnimatedLogo } from '@/ui/animation/AnimatedLogo';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { BundledImage } from '@/ui/images/BundledImage';
import { Typography } from '@/ui/text/Typography';

import { openCreateAccountScreen } from '../../signUp/openCreateAccountScreen';
import { AppleSignInButton } from '../../social/components/AppleSignInButton';
import { FacebookButton } from '../../social/components/FacebookButton';
import { isFacebookAvailable } from '../../social/requestFacebookToken';

/**
 * Metro bundles an image only if `require` gets a literal path, so the path cannot be put together
 * at run time.
 */
const skyline = require('@/assets/skyline.png') as ImageSourcePropType;
/**
 * Scales the height with the width at a ratio of 220 to 390: a width of 390 gives 220, and 780
 * gives 440. It is worked out once, when the module loads.
 */
const SKYLINE_HEIGHT = (width * 220) / 390;

/**
 * These are names of theme colours, which the components resolve themselves. Only the border of
 * the outlined button goes through `nativeColor`, because it is set in a plain style. `as const`
 * keeps the literal types, so that the names fit the components' props.
 */
const landingStyles = {
  skipTextVariant: 'subhead',
  contentColor: 'brand',
  loginButtonSurfaceColor: 'brand',
  loginButtonColor: 'onPrimary',
} as const;

/**
 * The status bar uses the page's own background, and the same value decides its text: dark on a
 * light colour, light on a dark one. `String` is needed because a style's colour need not be typed
 * as a string.
 */
const background = String(landingContainerStyles.backgroundColor);

/** The first screen of somebody who is not signed in. */
export const Landing = () => {
  // The logo receives the coordinator directly, while the other animated parts register by using
  // `addAnimatedComponent` as their ref.
  const { t, currentLocale, navigation, navigateTo, animationsCoordinator, addAnimatedComponent } =
    useBaseScreen<'landing'>();
  // The insets become padding on the outermost view, so that notches and system bars do not cover
  // the logo or the skip link.
  const { top, bottom } = useSafeAreaInsets();
  const { contentColor } = landingStyles;

  // If the edition lets people pick an account type, they go to that choice first, without the
  // parameters that would mark a social sign-up. Otherwise the form opens directly with the
  // default type.
  const createAccount = () => {
    if (allowAccountTypeSelectionInSignUp) void navigateTo('chooseAnAccount');
    else openCreateAccountScreen(navigation, defaultAccountTypeInSignUp, currentLocale);
  };

  // `animationOrder` does not follow the position on the page: the title, the divider and the skip
  // link share 2, while the buttons run from 3 to 6. Without the Facebook button the number 4 is
  // simply unused. The skip link stands outside the scroll view, so it stays in place while the
  // rest scrolls.
  return (
    <View style={[landingContainerStyles, { paddingTop: top, paddingBottom: bottom }]}>
      <StatusBar
        barStyle={isLightColor(background) ? 'dark-content' : 'light-content'}
        backgroundColor={background}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <View style={styles.hero}>
          <BundledImage source={skyline} aria-hidden style={styles.skyline} />
          <AnimatedLogo
            height={landingLogoHeight}
            animationsCoordinator={animationsCoordinator}
            animationOrder={1}
          />
        </View>

        <View style={styles.actions}>
          {showTitleinlanding && (
            <Typography
              ref={addAnimatedComponent}
              animationOrder={2}
              variant="large-title"
              color={contentColor}
              align="center"
              role="heading"
            >
              {t('landing_title')}
            </Typography>
          )}
          <Button
            ref={addAnimatedComponent}
            animationOrder={3}
            text={t('landing_login_button_label')}
            color={landingStyles.loginButtonColor}
            surfaceColor={landingStyles.loginButtonSurfaceColor}
            onPress={() => void navigateTo('login')}
          />
          {showFacebookLoginButton && isFacebookAvailable && (
            <FacebookButton ref={addAnimatedComponent} animationOrder={4} />
          )}
          <AppleSignInButton ref={addAnimatedComponent} animationOrder={5} />
          <AnimatableView ref={addAnimatedComponent} animationOrder={2} style={styles.or}>
            <View style={styles.rule} />
            <Typography variant="subhead" color={contentColor}>
              {t('landing_text_or')}
            </Typography>
            <View style={styles.rule} />
          </AnimatableView>
          <Button
            ref={addAnimatedComponent}
            animationOrder={6}
            type="outlined"
            text={t('landing_create_account_button_label')}
            color={contentColor}
            surfaceColor="surface"
            style={{ borderColor: nativeColor(contentColor) }}
            onPress={createAccount}
          />
        </View>
      </ScrollView>

      <Touchable hitSlop={null} onPress={() => navigation.navigate('main')} style={styles.skip}>
        <Typography
          ref={addAnimatedComponent}
          animationOrder={2}
          variant={landingStyles.skipTextVariant}
          color={contentColor}
          align="center"
        >
          {t('landing_text_skip')}
        </Typography>
      </Touchable>
    </View>
  );
};

/**
 * `page` and `hero` both grow, so spare height goes to the hero and the buttons stay at the
 * bottom; taller content scrolls. The hero's lower padding is 0.6 of the skyline's height: at a
 * width of 390 that is 132 of 220, so the logo can overlap no more than the upper 88. The skyline
 * is positioned absolutely and takes up no room in the layout, which is why the padding has to
 * reserve it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  /** The middle of the skyline is low, so on a short screen the logo can reach into its sky. */
  hero: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingTop: spacings.tiny,
    paddingBottom: 0.6 * SKYLINE_HEIGHT,
  },
  skyline: { position: 'absolute', bottom: 0, width: '100%', height: SKYLINE_HEIGHT },
  actions: {
    alignSelf: 'center',
    width: contentWidth,
    gap: spacings.tiny,
    paddingBottom: spacings['x-small'],
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: spacings.small },
  rule: { flex: 1, height: 1, backgroundColor: nativeColor('grey-light-2') },
  skip: { height: 56, justifyContent: 'center' },
});
