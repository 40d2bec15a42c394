/*
 * Draws the platform's Apple button in an animated wrapper and, through the internet check, starts
 * the Apple login with the current locale.
 */
import { settings } from '@/core/settings';
import { useTranslation } from '@/localisation/useTranslation';
import { appleSignIn } from '@/platform/appleSignIn';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import type { ButtonProps } from '@/ui/buttons/Button';
import { buttonStyleConstants, heightForSizes } from '@/ui/buttons/buttonStyles';

/** Renders nothing where Sign in with Apple can't work. */
export const AppleSignInButton = (props: Pick<ButtonProps, 'ref' | 'animationOrder'>) => {
  const { locale } = useTranslation();
  const { appleLogin } = useActionCreators();
  const { callActionCheckingInternet } = useInternetCheck();
  // This exit comes after the hooks because React needs the same hooks in the same order on each
  // render. It also narrows appleSignIn, so its Button can be used below.
  if (!appleSignIn || !settings.APPLE_SIGN_IN) return null;
  return (
    <AnimatableView {...props}>
      <appleSignIn.Button
        height={heightForSizes.base}
        cornerRadius={buttonStyleConstants.borderRadius}
        onPress={callActionCheckingInternet(() => appleLogin(locale))}
      />
    </AnimatableView>
  );
};
