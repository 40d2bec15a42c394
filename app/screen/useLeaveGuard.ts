import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { useTranslation } from '@/localisation/useTranslation';
import { showConfirmationDialogIfRequired } from '@/ui/popups/alertDialogs';

import { isForced } from './NavigationService';

/**
 * Asks before a screen with changes is left, whether by its header, Back or a swipe. `showDialog` resolves to
 * whether the user agrees, and a locked screen stays without asking. The returned function is for a successful save: it runs
 * the navigation without asking, and not at all when the user has left in the meantime.
 */
export const useLeaveGuard = (
  hasChanges: boolean,
  showDialog: (locale: string) => Promise<boolean>,
  { isLocked = false } = {},
) => {
  const navigation = useNavigation();
  const { locale } = useTranslation();
  const isSaved = useRef(false);

  usePreventRemove(hasChanges, ({ data }) => {
    if (isForced(data.action)) return navigation.dispatch(data.action);
    if (isLocked) return;
    void showConfirmationDialogIfRequired(
      !isSaved.current,
      showDialog,
      () => navigation.dispatch(data.action),
      locale,
    );
  });

  return (navigateAway: () => void) => {
    if (!navigation.isFocused()) return;
    isSaved.current = true;
    navigateAway();
  };
};
