import { StyleSheet, View } from 'react-native';

import { stringifyAddress } from '@/catalogue/items/Address';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { capitalize } from '@/core/texts/textHelpers';
import type { User } from '@/core/user/User';
import { useTranslation } from '@/localisation/useTranslation';
import { ScrollArea } from '@/ui/lists/ScrollArea';

import { IconTextRow } from './IconTextRow';
import { inDisplayOrder } from './inDisplayOrder';
import { ItemSectionView } from './ItemSectionView';

type Props = { item: ItemPropType; currentUser: User | null };

/** Shows an item's description, facts and sections. */
export const AboutTabContent = ({ item, currentUser }: Props) => {
  const { t, locale } = useTranslation();
  const openingStatus = item.isAnEvent ? undefined : item.getDatesTextVerbose(locale);
  const upcomingDates = (item.isAnEvent && item.getEventDatesText(locale, { upcoming: true })) || [];
  // The item's own property for this is lower-cased for searching.
  const address = stringifyAddress({ ...item.addressData, country: null }, { lowerCase: false });
  return (
    <ScrollArea bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {address && <IconTextRow icon="address-outline" text={address} />}
      {openingStatus && <IconTextRow icon="outline-times" text={capitalize(openingStatus)} />}
      {item.description && <IconTextRow text={item.description} />}
      {upcomingDates.length > 0 && <IconTextRow text={t('upcoming_coming_events')} variant="headline" />}
      {upcomingDates.map((dates) => (
        <IconTextRow key={dates} icon="outline-times" text={dates} />
      ))}
      <View>
        {inDisplayOrder(item.sections).map((section) => (
          <ItemSectionView
            key={section.id}
            section={section}
            currentUser={currentUser}
            item={item}
            currentLocale={locale}
          />
        ))}
      </View>
    </ScrollArea>
  );
};

const styles = StyleSheet.create({
  page: { gap: 10, paddingVertical: 20 },
});
