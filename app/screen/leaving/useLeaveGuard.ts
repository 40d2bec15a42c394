import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { openDiscardableForm } from '@/core/http/OpenForm';
import { useTranslation } from '@/localisation/useTranslation';
import { dismissAlerts } from '@/platform/alert';
import { askBeforeUnload } from '@/platform/askBeforeUnload';
import { showConfirmationDialogIfRequired } from '@/ui/popups/alertDialogs';

import { useWithdrawnRefusal } from '../banners/useWithdrawnRefusal';
import { isForced } from '../navigation/NavigationService';
import { useActionCreators } from '../useActionCreators';

/**
 * Asks before a screen with changes is left, whether by its header, Back, a swipe or with the whole page, and also while
 * they are being sent. `showDialog` resolves to whether the user agrees.
 */
export const useLeaveGuard = (hasChanges: boolean, showDialog: (locale: string) => Promise<boolean>) => {
  const navigation = useNavigation();
  const { locale } = useTranslation();
  const { showError } = useActionCreators();
  const isSaved = useRef(false);
  const isClosed = useRef(false);
  const isAsking = useRef(false);
  const [openForm] = useState(openDiscardableForm);

  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
    };
  }, []);

  useWithdrawnRefusal(hasChanges);

  useEffect(() => {
    if (!hasChanges) return undefined;
    // A slow save may succeed during the question, which then has nothing left to ask.
    return () => {
      if (isAsking.current) dismissAlerts();
    };
  }, [hasChanges]);

  useEffect(() => (hasChanges ? askBeforeUnload(() => !isSaved.current) : undefined), [hasChanges]);

  const ask = async () => {
    isAsking.current = true;
    const agrees = await showDialog(locale);
    isAsking.current = false;
    return agrees;
  };

  usePreventRemove(hasChanges, ({ data }) => {
    if (isForced(data.action)) return navigation.dispatch(data.action);
    const leave = () => {
      // A save may have closed the screen during the question, and the action would then close the next one.
      if (isClosed.current) return;
      if (openForm.isSending) showError('general_errors_discarded_late');
      if (!isSaved.current) openForm.discard();
      navigation.dispatch(data.action);
    };
    void showConfirmationDialogIfRequired(!isSaved.current, ask, leave, locale);
  });

  return {
    /** The changes are sent with it. It is discarded once the user has chosen to lose them. */
    openForm,
    /** Navigates without asking after a successful save, and not at all when the user has left in the meantime. */
    leaveSaved: (navigateAway: () => void) => {
      if (!navigation.isFocused()) return;
      isSaved.current = true;
      navigateAway();
    },
  };
};
