/*
 * Puts the button for checking in and out into the header, together with the dialog that explains
 * a refusal. The outer component waits for the stored item and renders nothing without it. The
 * inner one exists because its hook needs an item and hooks can't be called conditionally.
 */
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';

import { useStoredItem } from '../../itemActions/useStoredItem';
import { useCheckIn } from '../useCheckIn';

export const CheckInNavBarButtonContainer = ({ itemID }: { itemID: number }) => {
  const item = useStoredItem(itemID);
  return item && <CheckInNavBarButton item={item} />;
};

const CheckInNavBarButton = ({ item }: { item: ItemPropType }) => {
  const { isBusy, label, toggleCheckIn, refusalDialog } = useCheckIn(item);
  return (
    <>
      <HeaderTextButton text={label} loading={isBusy} onPress={toggleCheckIn} />
      {refusalDialog}
    </>
  );
};
