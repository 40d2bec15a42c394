import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { useTranslation } from '@/localisation/useTranslation';
import { showConfirmationDialogIfRequired } from '@/ui/popups/alertDialogs';

import { isForced } from './NavigationService';
import { useIsOpen } from './useIsOpen';

/**
 * Asks before a screen with changes is left, whether by its header, Back or a swipe, and also while the changes are being
 * sent. `showDialog` resolves to whether the user agrees. The returned function is for a successful save: it runs the
 * navigation without asking, and not at all when the user has left in the meantime.
 */
export const useLeaveGuard = (hasChanges: boolean, showDialog: (locale: string) => Promise<boolean>) => {
  const navigation = useNavigation();
  const { locale } = useTranslation();
  const isSaved = useRef(false);
  const isOpen = useIsOpen();

  usePreventRemove(hasChanges, ({ data }) => {
    if (isForced(data.action)) return navigation.dispatch(data.action);
    void showConfirmationDialogIfRequired(
      !isSaved.current,
      showDialog,
      () => {
        // A save may have closed the screen during the question, and the action would then close the next one.
        if (isOpen()) navigation.dispatch(data.action);
      },
      locale,
    );
  });

  return (navigateAway: () => void) => {
    if (!navigation.isFocused()) return;
    isSaved.current = true;
    navigateAway();
  };
};
