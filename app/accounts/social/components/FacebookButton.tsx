/*
 * Draws the Facebook button with a label sized for the screen width and, through the internet
 * check, starts the Facebook login.
 */
import { width } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { Button, type ButtonProps } from '@/ui/buttons/Button';

/** On the narrowest phones the label fits beside the icon only in a smaller type. */
const textVariant = width < 350 ? 'subhead' : 'button';

export const FacebookButton = (props: Pick<ButtonProps, 'ref' | 'animationOrder'>) => {
  const { t, locale } = useTranslation();
  const { facebookLogin } = useActionCreators();
  const { callActionCheckingInternet } = useInternetCheck();
  // The locale goes along with the press because the login uses it later, outside React, to
  // translate a failure banner and to open the local server's dialog.
  return (
    <Button
      {...props}
      text={t('landing_facebook_button_label')}
      textVariant={textVariant}
      icon="facebook"
      iconSize={20}
      onPress={callActionCheckingInternet(() => facebookLogin(locale))}
    />
  );
};
