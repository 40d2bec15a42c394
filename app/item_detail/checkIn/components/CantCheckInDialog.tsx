/*
 * Shows the refusal of a check-in, with one OK button that closes it.
 */
import { CheckInPopup } from './CheckInPopup';

export const CantCheckInDialog = ({ onOkPress }: { onOkPress: () => void }) => (
  <CheckInPopup icon="check-in-error" textKey="cant_check_in_dialog_title" onClose={onOkPress} />
);
