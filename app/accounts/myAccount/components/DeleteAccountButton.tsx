import { useSelector } from 'react-redux';

import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { AsyncRequestState } from '@/core/store/requestState';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/connectScreen';
import { Button } from '@/ui/buttons/Button';
import { showDeleteAccountConfirmationDialog } from '@/ui/popups/alertDialogs';

import { useBanner } from '../../forms/useBanner';

export const DeleteAccountButton = () => {
  const { t, locale } = useTranslation();
  const { deleteUser } = useActionCreators();
  const { showError, closeBanner } = useBanner();
  const isDeletingAccount = useSelector(
    (state: { deleteAccountRequest: AsyncRequestState }) => state.deleteAccountRequest.sending,
  );

  const onPress = async () => {
    closeBanner();
    await showDeleteAccountConfirmationDialog(locale);
    const result = await deleteUser();
    if (!result.error) return;
    const isOffline = ifIsNetworkRequestFailedError(result.payload);
    showError(t(isOffline ? 'general_errors_no_connection' : 'general_errors_unknown_error'));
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
