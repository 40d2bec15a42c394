import { StyleSheet } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import { Spinner } from '@/ui/loading/Spinner';

import { useStoredItem } from '../../itemActions/useStoredItem';
import { useCheckIn } from '../useCheckIn';

export const CheckInNavBarButtonContainer = ({ itemID }: { itemID: number }) => {
  const item = useStoredItem(itemID);
  return item && <CheckInNavBarButton item={item} />;
};

const CheckInNavBarButton = ({ item }: { item: ItemPropType }) => {
  const { isBusy, label, toggleCheckIn, refusalDialog } = useCheckIn(item);
  if (isBusy) return <Spinner color={navigationBarTheme.color} style={styles.spinner} />;
  return (
    <>
      <HeaderTextButton text={label} onPress={toggleCheckIn} />
      {refusalDialog}
    </>
  );
};

const styles = StyleSheet.create({ spinner: { marginRight: navigationBarTheme.actionsMargin } });
