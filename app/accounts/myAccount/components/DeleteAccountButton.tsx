/*
 * Lets the user delete their account: a press asks for confirmation, dispatches the deletion and
 * shows a failure if there was one. The loading state comes from the request in the store.
 */
import type { StateOf } from '@/core/store/featureState';
import { useSelector } from '@/core/store/useSelector';
import type { currentUserReducers } from '@/core/user/currentUserReducers';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { Button } from '@/ui/buttons/Button';
import { showDeleteAccountConfirmationDialog } from '@/ui/popups/alertDialogs';

export const DeleteAccountButton = () => {
  const { t, locale } = useTranslation();
  const { deleteUser, showFailure } = useActionCreators();
  const isDeletingAccount = useSelector(
    (state: StateOf<typeof currentUserReducers>) => state.deleteAccountRequest.sending,
  );

  const onPress = async () => {
    if (!(await showDeleteAccountConfirmationDialog(locale))) return;
    // Success needs no step here, because `deleteUser` itself clears the session once the server
    // has deleted the account.
    const result = await deleteUser();
    if (result.error) showFailure(result.payload);
  };

  return (
    <Button
      text={t('account_text_delete_account')}
      type="outlined"
      color="error"
      surfaceColor="surface"
      loading={isDeletingAccount}
      onPress={onPress}
    />
  );
};
