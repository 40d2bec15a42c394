/*
 * Draws an item's share button and leaves sharing and its messages to useItemActions. The stored
 * item is preferred to the item prop, and with neither of them a press does nothing.
 */
import { useTranslation } from '@/localisation/useTranslation';

import { useItemActions } from '../useItemActions';
import { useStoredItem } from '../useStoredItem';
import { ActionButton, alternativeLook, type ItemActionProps } from './ActionButton';

export const ShareActionButtonContainer = ({
  itemID,
  item,
  enabled,
  alternative = false,
  alternativeSize = 'small',
}: ItemActionProps) => {
  const { t } = useTranslation();
  const { share } = useItemActions(useStoredItem(itemID) ?? item);
  const label = t('share_button_text');
  const look = alternative
    ? ({ ...alternativeLook, icon: 'share2', size: alternativeSize } as const)
    : ({ icon: 'share', label } as const);
  return <ActionButton {...look} accessibilityLabel={label} enabled={enabled} onPress={share} />;
};
