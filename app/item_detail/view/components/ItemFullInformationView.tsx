import { ScrollView } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { containerStyles } from '@/core/edition/layoutConstants';
import type { User } from '@/core/user/User';

import { AboutTabContent } from '../../tabs/components/AboutTabContent';
import { ItemHeader } from './ItemHeader';

type Props = { item: ItemPropType; currentUser: User | null; onGoBackPressed: () => void };

/** A place or an event in full. */
export const ItemFullInformationView = ({ item, currentUser, onGoBackPressed }: Props) => (
  <ScrollView style={containerStyles} showsVerticalScrollIndicator={false}>
    <ItemHeader item={item} onGoBackPressed={onGoBackPressed} />
    <AboutTabContent item={item} currentUser={currentUser} />
  </ScrollView>
);
