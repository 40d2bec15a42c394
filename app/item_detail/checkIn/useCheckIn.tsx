import { useState } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { NoUserLocationError, UserLocationService } from '@/core/location/UserLocationService';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useInternetCheck } from '@/screen/useInternetCheck';
import { useRequireLogin } from '@/screen/useRequireLogin';
import { showInfoDialog } from '@/ui/popups/alertDialogs';

import type { CheckInState } from './checkInReducers';
import { isCheckInLoading, isUserCheckedInToVenue } from './checkInSelectors';
import { CantCheckInDialog } from './components/CantCheckInDialog';
import { isUserNear } from './isUserNear';
import { useCheckInRequests } from './useCheckInRequests';

/** Drives a control that checks in or out. The control has to render `refusalDialog`. */
export const useCheckIn = (item: ItemPropType) => {
  const { t, locale } = useTranslation();
  const { checkIn, checkOut } = useCheckInRequests(item);
  const requireLogin = useRequireLogin();
  const { callActionCheckingInternet } = useInternetCheck();
  const isCheckedIn = useSelector((state: CheckInState) =>
    isUserCheckedInToVenue(state, { itemID: item.id }),
  );
  const isSending = useSelector(isCheckInLoading);
  const [step, setStep] = useState<'idle' | 'locating' | 'tooFar'>('idle');

  const onLocated = (isNear: boolean) => {
    setStep(isNear ? 'idle' : 'tooFar');
    if (isNear) void checkIn();
  };

  const onLocationFailure = (error: unknown) => {
    setStep('idle');
    // In the other cases the user has just declined a prompt, and needs no second one.
    if (!(error instanceof NoUserLocationError)) return;
    showInfoDialog(
      t,
      'check_in_location_services_error_dialog_title',
      'check_in_location_services_error_dialog_body',
    );
  };

  const toggle = () => {
    if (isCheckedIn) return checkOut();
    setStep('locating');
    return isUserNear(item, UserLocationService.default(locale)).then(onLocated, onLocationFailure);
  };

  return {
    isCheckedIn,
    isBusy: isSending || step === 'locating',
    label: t(isCheckedIn ? 'check_out_button_text' : 'check_in_button_text'),
    toggleCheckIn: () =>
      requireLogin('check_in_unauthenticated_popup_message', callActionCheckingInternet(toggle)),
    refusalDialog: step === 'tooFar' && <CantCheckInDialog onOkPress={() => setStep('idle')} />,
  };
};
