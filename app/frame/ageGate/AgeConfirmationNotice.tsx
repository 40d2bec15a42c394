/*
 * Shows the logo, a text and a button one below the other, and returns to the splash route when
 * the button is pressed. The three share the screen's entrance animation: the logo receives the
 * coordinator itself, while the text and the button register through their refs, and the numbers 1
 * to 3 set their order.
 */
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { landingLogoHeight } from '@/core/edition/appConfig';
import { landingContainerStyles } from '@/core/edition/layoutConstants';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { AnimatedLogo } from '@/ui/animation/AnimatedLogo';
import { LocalizedButton } from '@/ui/buttons/LocalizedButton';
import { Spacer } from '@/ui/layout/Spacer';
import { LocalizedTypography } from '@/ui/text/LocalizedTypography';

/** Appears when the user says that they are under age. Its button leads back to the age question. */
export const AgeConfirmationNotice = () => {
  const { animationsCoordinator, addAnimatedComponent, navigateTo } =
    useBaseScreen<'ageConfirmationNotice'>();
  return (
    <SafeAreaView style={styles.notice}>
      <StatusBar barStyle="dark-content" />
      <Spacer size="large" />
      <AnimatedLogo
        height={landingLogoHeight}
        animationOrder={1}
        animationsCoordinator={animationsCoordinator}
      />
      <Spacer size="base" />
      <LocalizedTypography
        locKey="age_confirmation_notice_body"
        align="center"
        animationOrder={2}
        wrappedRef={addAnimatedComponent}
      />
      <Spacer size="flexible" />
      <LocalizedButton
        locKey="age_confirmation_notice_proceed"
        animationOrder={3}
        wrappedRef={addAnimatedComponent}
        onPress={() => navigateTo('splash')}
      />
    </SafeAreaView>
  );
};

/**
 * The paddings come after the spread, so they win over any that the shared landing styles set.
 * Moved before it, they could be overridden.
 */
const styles = StyleSheet.create({
  notice: { ...landingContainerStyles, paddingHorizontal: 33, paddingVertical: 48 },
});
