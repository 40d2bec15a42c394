import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';

import { ItemsList } from '../../itemLists/components/ItemsList';

type Props = { events: readonly ItemPropType[]; onEventPress: (event: ItemPropType) => void };

export const EventsTabContent = ({ events, onEventPress }: Props) => (
  <View style={styles.page}>
    <ItemsList
      items={events}
      layout="strip"
      horizontalMargin={itemInformationHorizontalMargin}
      onItemPress={onEventPress}
    />
  </View>
);

const styles = StyleSheet.create({ page: { paddingTop: 14, paddingBottom: 20 } });
