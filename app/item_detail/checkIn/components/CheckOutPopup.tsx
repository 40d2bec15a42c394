import type { TextKey } from '@/localisation/Translate';

import { CheckInPopup } from './CheckInPopup';

type Props = { messageKey: TextKey; onClose: () => void };

/** Tells the user why they were checked out automatically. */
export const CheckOutPopup = ({ messageKey, onClose }: Props) => (
  <CheckInPopup icon="check-in-error" textKey={messageKey} onClose={onClose} />
);
