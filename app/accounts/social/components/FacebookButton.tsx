import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/connectScreen';
import { useInternetCheck } from '@/screen/useInternetCheck';
import { Button, type ButtonProps } from '@/ui/buttons/Button';

export const FacebookButton = (props: Pick<ButtonProps, 'ref' | 'animationOrder'>) => {
  const { t, locale } = useTranslation();
  const { facebookLogin } = useActionCreators();
  const { callActionCheckingInternet } = useInternetCheck();
  return (
    <Button
      {...props}
      text={t('landing_facebook_button_label')}
      icon="facebook"
      iconSize={20}
      onPress={callActionCheckingInternet(() => facebookLogin(locale))}
    />
  );
};
