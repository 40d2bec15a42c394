/*
 * Lets the signed-in user change their personal data, home and photo, and saves them in one
 * request. The typed values live in `useEdits`, while a picked photo has its own state and first
 * goes through `usePendingImages`. The header button, the button below the fields and the form's
 * own submit share `save`, which checks the fields, sends the differences from the stored user and
 * reports the outcome. `editAccount` then refreshes the user in the store, from which the form
 * derives its saved values.
 */
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { contentWidth } from '@/core/edition/layoutConstants';
import { useEdits } from '@/core/react/useEdits';
import { useSelector } from '@/core/store/useSelector';
import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { spacings } from '@/core/theme/spacings';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import type { User } from '@/core/user/User';
import { keyboard } from '@/platform/keyboard';
import type { PendingImage, PickedImage } from '@/platform/mediaPicker';
import { useWithdrawnRefusal } from '@/screen/banners/useWithdrawnRefusal';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { useResetOnLeave } from '@/screen/leaving/useResetOnLeave';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Button } from '@/ui/buttons/Button';
import { FormGroup } from '@/ui/forms/FormGroup';
import { findFieldErrors } from '@/ui/forms/formState';
import { CountrySelectorContainer } from '@/ui/forms/pickers/CountrySelectorContainer';
import type { PlaceID } from '@/ui/forms/pickers/useSelectorOptions';
import { Avatar } from '@/ui/icons/Avatar';
import { usePendingImages } from '@/ui/images/usePendingImages';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { Spacer } from '@/ui/layout/Spacer';
import { Spinner } from '@/ui/loading/Spinner';

import { findMissingFields } from '../../forms/findMissingFields';
import { useFormErrors } from '../../forms/useFormErrors';
import { useFormScrolling } from '../../forms/useFormScrolling';
import { accountValuesOf, editFromValues } from '../AccountEdit';
import { EditPhotoButton } from '../components/EditPhotoButton';
import { editAccountInputs } from '../editAccountInputs';
import type { MyAccountState } from '../myAccountReducers';

/**
 * The form is a component of its own because its hooks need a user, and hooks can't follow a
 * conditional return.
 */
export const EditAccount = () => {
  const user = useSelector(getCurrentUser);
  // A logout clears the user before this screen has unmounted.
  return user && <AccountForm user={user} />;
};

// The apply button is missing here because it depends on the form's state, so `AccountForm` adds
// it.
EditAccount.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('edit_account_title'),
  headerLeft: () => <HeaderCloseButton />,
}));

const AccountForm = ({ user }: { user: User }) => {
  const { t, currentLocale, navigation, addAnimatedComponent } = useBaseScreen<'editAccount'>();
  const { editAccount, resetEditAccountRequest, showSuccessMessage } = useActionCreators();
  useResetOnLeave(resetEditAccountRequest);
  const { hasInternet, callActionCheckingInternet } = useInternetCheck();
  const { scrollviewRef, scrollTo } = useFormScrolling();
  const { bottom } = useSafeAreaInsets();
  const isSaving = useSelector((state: MyAccountState) => state.editAccountRequest.sending);
  const inputs = editAccountInputs(t, user);
  const { record, values, setValues, over, hasChanges } = useEdits(accountValuesOf(user));
  const { country, city } = values.home;
  useWithdrawnRefusal(hasChanges);
  const [image, setImage] = useState<PickedImage>();
  const [pendingImage, setPendingImage] = useState<PendingImage>();
  // Saving waits for a photo that isn't ready yet, because `save` sends `image` alone and would
  // leave the new photo out.
  const canSave = pendingImage === undefined;

  // The server derives the country from the city, so a country alone couldn't be saved.
  const cityField = {
    name: 'cityId',
    label: t('edit_account_city_field_label'),
    required: country !== undefined,
  };
  // The city is checked and named in messages like the other fields, but `FormGroup` gets `inputs`
  // without it. Its name has to match the `cityId` key that `save` adds to the model and the
  // `errors.cityId` that the selector shows.
  const fields = [...inputs, cityField];
  const { errors, showErrors, showFailure, clearErrors } = useFormErrors(fields);

  usePendingImages(pendingImage ? [pendingImage] : [], {
    onReady: (ready) => {
      setImage(ready);
      setPendingImage(undefined);
    },
    // Dropping the unreadable photo enables saving again. A photo that was ready before stays in
    // `image` and is still sent.
    onUnreadable: () => setPendingImage(undefined),
  });

  const onCountryChange = (chosen?: PlaceID) => {
    // Picking the same country again must stop here, or the step below would empty the city.
    if (chosen === country) return;
    clearErrors();
    // The old city belongs to the old country, so it goes too. From country 'FR' with city 12,
    // choosing 'BE' leaves only the country 'BE': the city is now required, and `save` reports it
    // as missing until one is chosen.
    setValues((old) => ({ ...old, home: { country: chosen } }));
  };
  const onCityChange = (chosen?: PlaceID) => {
    clearErrors();
    setValues((old) => ({ ...old, home: { country, city: chosen } }));
  };

  const save = callActionCheckingInternet(async () => {
    // The buttons are disabled by `canSave` alone and the form's submit by neither condition, so a
    // second press during a request has to end here.
    if (isSaving || !canSave) return;
    keyboard.dismiss();
    clearErrors();
    // The later spread wins, so a required field that is empty gets the message of
    // `findMissingFields`, even if a validator complained too. That function trims first, so a
    // name of blanks counts as missing. The city lies inside `home`, so it is added under its
    // field name.
    const found = {
      ...findFieldErrors(inputs, values, currentLocale),
      ...findMissingFields(fields, { ...values, cityId: city }, currentLocale),
    };
    if (Object.keys(found).length > 0) return showErrors(found);
    // Unchanged fields become undefined. If only the phone was emptied, the edit holds an empty
    // `phone` and nothing else, which clears the stored number. The photo isn't one of the
    // compared values, so it is added separately, and is undefined unless a new one was picked.
    const result = await editAccount({ ...editFromValues(over(record), record), avatar: image });
    // This check comes first because a stale result can carry an error too, and neither banner
    // should appear for it.
    if (result.stale) return;
    if (result.error) {
      // The values and `image` stay as they are, so another press can send the same edit again.
      showFailure(result.payload, 'edit_account_edit_error_banner_text_message');
    } else {
      // If the photo stayed, the next save would upload it again. The avatar now falls back to
      // `user.avatar`, which `editAccount` has tried to refresh before its result arrives.
      setImage(undefined);
      showSuccessMessage(
        t('edit_account_edit_success_banner_text_title'),
        t('edit_account_edit_success_banner_text_message'),
      );
    }
  });

  const applyText = t('edit_account_text_apply');
  // The navigator renders the header, so the button has to be handed over again when one of these
  // values changes. With an old `save`, it would send outdated values.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderTextButton
          text={applyText}
          backgroundColor={navigationBarTheme.backgroundColor}
          disabled={!canSave}
          onPress={save}
        />
      ),
    });
  }, [navigation, applyText, canSave, save]);

  // Until a new photo is ready, the previous one stays visible under the spinner. Offline, the
  // photo button and both selectors are disabled, but the save buttons aren't, as `save` goes
  // through `callActionCheckingInternet`. The "handled" setting lets a button react to the first
  // tap while the keyboard is open.
  return (
    <AboveKeyboard>
      <ScrollView
        ref={scrollviewRef}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.photo}>
          <View>
            <Avatar avatarURL={image?.uri ?? user.avatar} />
            {pendingImage && <Spinner size="large" style={StyleSheet.absoluteFill} />}
          </View>
          <EditPhotoButton onPick={setPendingImage} disabled={!hasInternet} />
        </View>
        <View style={[styles.form, { paddingBottom: spacings.base + bottom }]}>
          <FormGroup
            ref={addAnimatedComponent}
            inputs={inputs}
            errors={errors}
            withButton={false}
            showRequiredCharacter
            emptyDateFieldText={t('edit_account_birth_date_empty_text')}
            currentLocale={currentLocale}
            onChangeModel={(model) => setValues((old) => ({ ...old, ...model }))}
            onSubmit={save}
            clearErrors={clearErrors}
            scrollTo={scrollTo}
          />
          <CountrySelectorContainer
            selectedID={country}
            onChange={onCountryChange}
            disabled={!hasInternet}
            showRequiredCharacter={false}
          />
          <CountrySelectorContainer
            isCitySelector
            countryID={country}
            selectedID={city}
            onChange={onCityChange}
            error={errors.cityId}
            disabled={!hasInternet}
            showRequiredCharacter={false}
          />
          <Spacer size="large" />
          <Button
            text={t('edit_account_save_changes_text')}
            surfaceColor="primary"
            disabled={!canSave}
            onPress={save}
          />
        </View>
      </ScrollView>
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  photo: {
    alignItems: 'center',
    paddingTop: spacings.base,
    paddingBottom: spacings['x-small'],
    backgroundColor: nativeColor('grey-extra-light'),
  },
  form: {
    alignSelf: 'center',
    width: contentWidth,
    paddingTop: spacings.base,
  },
});
