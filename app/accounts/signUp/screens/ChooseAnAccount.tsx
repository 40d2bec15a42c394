/*
 * Lets the user pick an account type and then takes one of two ways, depending on the route's
 * parameters. With a social token the account is requested right here, and the button shows the
 * progress from the store. Without one the choice is handed on to the form in CreateAccount, and
 * no request is made. The choice is local state, which the tiles display and the continue button
 * requires.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountType } from '@/core/edition/AccountType';
import { useSelector } from '@/core/store/useSelector';
import { spacings } from '@/core/theme/spacings';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { AnimatableView } from '@/ui/animation/AnimatableView';
import { Button } from '@/ui/buttons/Button';
import { AuthLayout } from '@/ui/layout/AuthLayout';

import { useCancelOnLeave } from '../../forms/useCancelOnLeave';
import { socialUserNamed } from '../../social/SocialProvider';
import type { SocialState } from '../../social/socialReducers';
import { SelectableImageTile } from '../components/SelectableImageTile';
import { openCreateAccountScreen } from '../openCreateAccountScreen';

/** The first step of a sign-up, and the only one after Facebook or Apple has vouched for the user. */
export const ChooseAnAccount = () => {
  const { t, currentLocale, navigation, navigationParams, addAnimatedComponent, goBack } =
    useBaseScreen<'chooseAnAccount'>();
  const { socialSignin, resetSocialSigninRequest } = useActionCreators();
  // The social sign-in is tied to this screen through the handle that beginRequest returns.
  const { beginRequest } = useCancelOnLeave(resetSocialSigninRequest);
  const creatingAccount = useSelector((state: SocialState) => state.socialSigninRequest.sending);
  // Undefined until a tile is pressed. It holds the very object from AccountType, because the
  // tiles compare by identity to find the selected one.
  const [accountType, setAccountType] = useState<AccountType>();

  const onContinuePress = () => {
    // The button is disabled without a choice; this check also narrows the type for the code
    // below.
    if (!accountType) return;
    // A missing token, or no parameters at all, means an ordinary sign-up. Past this point
    // navigationParams is known to exist.
    if (!navigationParams?.socialToken)
      return openCreateAccountScreen(navigation, accountType, currentLocale);
    const { socialProvider, socialToken, firstName, lastName } = navigationParams;
    const user = socialUserNamed(firstName, lastName);
    // The result isn't awaited, as the button follows the request through the store. The request
    // carries the type's plain value, while the form's route gets the whole object.
    void socialSignin({ socialProvider, socialToken, user, accountType: accountType.value }, beginRequest());
  };

  // It also names the radio group for screen readers.
  const title = t('choose_an_account_title');
  return (
    <AuthLayout ref={addAnimatedComponent} title={title} onBackPress={goBack}>
      <View style={styles.choice}>
        <AnimatableView
          ref={addAnimatedComponent}
          animationOrder={2}
          role="radiogroup"
          aria-label={title}
          style={styles.tiles}
        >
          {Object.values(AccountType).map((type) => (
            <SelectableImageTile
              key={type.value}
              text={t(type.labelKey)}
              image={type.image}
              selected={type === accountType}
              onSelect={() => setAccountType(type)}
            />
          ))}
        </AnimatableView>
      </View>
      <Button
        ref={addAnimatedComponent}
        animationOrder={4}
        text={t('choose_an_account_continue_button_label')}
        disabled={!accountType}
        loading={creatingAccount}
        onPress={onContinuePress}
      />
    </AuthLayout>
  );
};

/**
 * The choice grows into the spare height, which centres the tiles and pushes the button to the
 * bottom.
 */
const styles = StyleSheet.create({
  choice: { flexGrow: 1, justifyContent: 'center', paddingVertical: spacings.base },
  tiles: { flexDirection: 'row', justifyContent: 'space-between' },
});
