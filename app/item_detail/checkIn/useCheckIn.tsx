/*
 * Turns one press into a check-in or a check-out. The action is wrapped in the internet check and
 * then in the login requirement. Checking out sends its request at once, while checking in first
 * asks whether the user is near the item. The local `step` follows that search and its refusal,
 * and the store tells whether the user is checked in and whether a request is running.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { NoUserLocationError, UserLocationService } from '@/core/location/UserLocationService';
import type { Dispatch } from '@/core/store/actions';
import { awaitAsUser } from '@/core/store/awaitAsUser';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { PositionError, PositionErrorCode } from '@/platform/PositionError';
import { useRequireLogin } from '@/screen/navigation/useRequireLogin';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { showInfoDialog } from '@/ui/popups/alertDialogs';

import type { CheckInState } from './checkInReducers';
import { isCheckInLoading, isUserCheckedInToVenue } from './checkInSelectors';
import { CantCheckInDialog } from './components/CantCheckInDialog';
import { isUserNear } from './isUserNear';
import { useCheckInRequests } from './useCheckInRequests';

/** Drives a control that checks in or out. The control has to render `refusalDialog`. */
export const useCheckIn = (item: ItemPropType) => {
  const { t, locale } = useTranslation();
  const dispatch: Dispatch = useDispatch();
  const navigation = useNavigation();
  // This value re-renders the hook when the focus changes, which the dialog needs. Code that runs
  // after the search asks `navigation.isFocused()` instead, because its closure still holds the
  // focus from the time of the press.
  const isFocused = useIsFocused();
  const { checkIn, checkOut } = useCheckInRequests(item);
  const requireLogin = useRequireLogin();
  const { callActionCheckingInternet } = useInternetCheck();
  const isCheckedIn = useSelector((state: CheckInState) =>
    isUserCheckedInToVenue(state, { itemID: item.id }),
  );
  const isSending = useSelector(isCheckInLoading);
  // 'tooFar' outlasts a visit to another screen, and ends when the user confirms the dialog or
  // starts a new search.
  const [step, setStep] = useState<'idle' | 'locating' | 'tooFar'>('idle');

  const reportMissingPosition = (error: unknown) => {
    // In the other cases the user has just declined a prompt, and needs no second one.
    if (!(error instanceof NoUserLocationError)) return;
    // The dialog speaks of "this place", and the search takes long enough to open another one.
    if (!navigation.isFocused()) return;
    const { cause } = error;
    // A position error other than a denied permission gets the "no position" text. A denial, or a
    // cause of another type, gets the text about location services.
    const isNotFound = cause instanceof PositionError && cause.code !== PositionErrorCode.permissionDenied;
    showInfoDialog(
      t,
      'check_in_location_services_error_dialog_title',
      isNotFound ? 'home_no_position_message' : 'check_in_location_services_error_dialog_body',
    );
  };

  const toggle = async () => {
    if (isCheckedIn) return checkOut();
    setStep('locating');
    // A failure arrives here as a value: `payload` is the error when `error` is set, and otherwise
    // tells whether the user is near.
    const located = await dispatch(awaitAsUser(isUserNear(item, UserLocationService.default(locale))));
    const isTooFar = !located.error && !located.payload;
    // The step has to leave 'locating' before the returns below, or `isBusy` would stay true.
    setStep(isTooFar ? 'tooFar' : 'idle');
    if (located.stale || isTooFar) return;
    if (located.error) reportMissingPosition(located.payload);
    else await checkIn();
  };

  return {
    isCheckedIn,
    isBusy: isSending || step === 'locating',
    label: t(isCheckedIn ? 'check_out_button_text' : 'check_in_button_text'),
    toggleCheckIn: () =>
      requireLogin('check_in_unauthenticated_popup_message', callActionCheckingInternet(toggle)),
    refusalDialog: step === 'tooFar' && isFocused && <CantCheckInDialog onOkPress={() => setStep('idle')} />,
  };
};
