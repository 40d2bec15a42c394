/*
 * Asks the user to check in when they open an item nearby, and checks them out on closing it where
 * the edition wants that. The prompt needs permission to appear, a logged-in user, known settings
 * and a published item before the position is measured. Only a near position and a focused screen
 * then bring up the dialog. Any answer ends the permission for as long as the component is
 * mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { getCheckInAlertIsEnabled, hasServerSettings } from '@/accounts/privacy/accountSettingsSelectors';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { checkOutOnClosePlace, showCheckInPopUpOnOpenPlace } from '@/core/edition/appConfig';
import { UserLocationService } from '@/core/location/UserLocationService';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useTranslation } from '@/localisation/useTranslation';

import type { CheckInState } from '../checkInReducers';
import { isUserCheckedInToVenue } from '../checkInSelectors';
import { isUserNear } from '../isUserNear';
import { useCheckInRequests } from '../useCheckInRequests';
import { CheckInPopup } from './CheckInPopup';

/** Offers a check-in, at most once, when an item is opened on the spot. Some editions check out when it is closed. */
export const CheckInPrompt = ({ item }: { item: ItemPropType }) => {
  const { locale } = useTranslation();
  const { checkIn, checkOut } = useCheckInRequests(item);
  const isFocused = useIsFocused();
  const isLoggedIn = useSelector(getCurrentUserID) !== null;
  const isAlertEnabled = useSelector(getCheckInAlertIsEnabled);
  const isAlertKnown = useSelector(hasServerSettings);
  const isCheckedIn = useSelector((state: CheckInState) =>
    isUserCheckedInToVenue(state, { itemID: item.id }),
  );
  const [isNearVenue, setIsNearVenue] = useState(false);
  // Starts from the edition's setting and only ever turns false, which is what limits the prompt
  // to one appearance.
  const [isAllowed, setIsAllowed] = useState(showCheckInPopUpOnOpenPlace);

  // This is final, so that checking out doesn't bring the prompt back.
  if (isAllowed && (isCheckedIn || !isAlertEnabled)) setIsAllowed(false);
  const mayPrompt = isAllowed && isAlertKnown && isLoggedIn && item.isPublished;

  // As an effect event, it uses the current item and language without making the effect below run
  // again when they change. If the position can't be read, the user counts as not near and sees no
  // error.
  const measureDistance = useEffectEvent(() =>
    isUserNear(item, UserLocationService.default(locale, false)).then(setIsNearVenue, () => undefined),
  );
  // Measures when the conditions become true, not on each render, and asks for no position before
  // that.
  useEffect(() => {
    if (mayPrompt) void measureDistance();
  }, [mayPrompt]);

  // Sees the check-in state of the latest render. A plain closure in the effect below would keep
  // the one from the first render and miss a check-in made since.
  const onItemClosed = useEffectEvent(() => {
    if (checkOutOnClosePlace && isCheckedIn) void checkOut();
  });
  // The empty dependency list leaves the cleanup for unmounting, so a mere loss of focus checks
  // nobody out.
  useEffect(() => () => onItemClosed(), []);

  const deny = () => setIsAllowed(false);
  // The dialog goes away at once and doesn't wait for the request.
  const allow = () => {
    setIsAllowed(false);
    void checkIn();
  };

  // Another screen in front hides the dialog without using up the prompt, which returns with the
  // focus.
  return mayPrompt && isNearVenue && isFocused && <CheckInDialog onAllowPress={allow} onDenyPress={deny} />;
};

type DialogProps = { onAllowPress: () => void; onDenyPress: () => void };

const CheckInDialog = ({ onAllowPress, onDenyPress }: DialogProps) => (
  <CheckInPopup
    icon="check-in-success"
    textKey="check_in_dialog_title"
    buttons={[
      { titleKey: 'general_text_allow', type: 'filled', onPress: onAllowPress },
      { titleKey: 'general_text_deny', type: 'outlined', onPress: onDenyPress },
    ]}
    onClose={onDenyPress}
  />
);
