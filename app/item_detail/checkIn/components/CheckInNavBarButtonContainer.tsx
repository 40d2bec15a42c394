import { ActivityIndicator, StyleSheet } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { nativeColor } from '@/core/theme/currentTheme';
import { navigationBarTheme } from '@/core/theme/navigationBarTheme';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';

import { useStoredItem } from '../../itemActions/useStoredItem';
import { useCheckIn } from '../useCheckIn';

export const CheckInNavBarButtonContainer = ({ itemID }: { itemID: number }) => {
  const item = useStoredItem(itemID);
  return item && <CheckInNavBarButton item={item} />;
};

const CheckInNavBarButton = ({ item }: { item: ItemPropType }) => {
  const { isBusy, label, toggleCheckIn, refusalDialog } = useCheckIn(item);
  if (isBusy) {
    return (
      <ActivityIndicator
        aria-label={label}
        color={nativeColor(navigationBarTheme.color)}
        style={styles.spinner}
      />
    );
  }
  return (
    <>
      <HeaderTextButton text={label} onPress={toggleCheckIn} />
      {refusalDialog}
    </>
  );
};

const styles = StyleSheet.create({ spinner: { marginRight: navigationBarTheme.actionsMargin } });
