/*
 * Builds the scrolling page that describes a place or an event. Small components each render one
 * part, and return nothing when the item lacks it, so the page's gap separates only the parts that
 * exist. A place shows its opening status above the description, an event its upcoming dates below
 * it. The sections follow in their display order, with the current user and locale passed down to
 * their values.
 */
import { StyleSheet, View } from 'react-native';

import type { Event } from '@/catalogue/items/Event';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Place } from '@/catalogue/items/Place';
import { capitalize } from '@/core/texts/textHelpers';
import { useClock } from '@/core/time/useClock';
import type { User } from '@/core/user/User';
import { useTranslation } from '@/localisation/useTranslation';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { ScrollArea } from '@/ui/lists/ScrollArea';

import { IconTextRow } from './IconTextRow';
import { inDisplayOrder } from './inDisplayOrder';
import { ItemSectionView } from './ItemSectionView';

type Props = { item: ItemPropType; currentUser: User | null };

/** Shows an item's description, facts and sections. */
export const AboutTabContent = ({ item, currentUser }: Props) => {
  // The inset is added to the padding, so an inset of 34 gives 54 and the last section can scroll
  // clear of the bottom edge.
  const paddingBottom = PAGE_PADDING + useBottomInset();
  return (
    <ScrollArea
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    >
      <ItemAddress item={item} />
      {!item.isAnEvent && <OpeningStatus item={item} />}
      <ItemDescription item={item} />
      {item.isAnEvent && <EventDate item={item} />}
      <ItemContentSections item={item} currentUser={currentUser} />
    </ScrollArea>
  );
};

/**
 * The double negation turns an empty or absent address into false, which React renders as nothing.
 */
const ItemAddress = ({ item: { address } }: { item: ItemPropType }) =>
  !!address && <IconTextRow icon="address-outline" text={address} />;

/**
 * The clock hook needs a component of its own, because the page shows this part for places only.
 */
const OpeningStatus = ({ item }: { item: Place }) => {
  const { locale } = useTranslation();
  const status = useClock(() => item.getDatesTextVerbose(locale));
  return !!status && <IconTextRow icon="outline-times" text={capitalize(status)} />;
};

const ItemDescription = ({ item }: { item: ItemPropType }) =>
  !!item.description && <IconTextRow text={item.description} />;

const EventDate = ({ item }: { item: Event }) => {
  const { t, locale } = useTranslation();
  // The filter is evaluated inside the clock callback, so which dates count as upcoming is worked
  // out from the item again whenever the clock runs it.
  const upcomingDates = useClock(() => item.getEventDatesText(locale, { upcoming: true }));
  // No result and an empty list both end here, so the heading never stands without dates below it.
  if (!upcomingDates?.length) return null;
  return (
    <>
      <IconTextRow text={t('upcoming_coming_events')} variant="headline" />
      {upcomingDates.map((dates) => (
        <IconTextRow key={dates} icon="outline-times" text={dates} />
      ))}
    </>
  );
};

/**
 * The inner view groups the sections into one child of the page, so the page's gap does not come
 * between them.
 */
const ItemContentSections = ({ item, currentUser }: Props) => {
  const { locale } = useTranslation();
  return (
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
  );
};

const PAGE_PADDING = 20;

const styles = StyleSheet.create({
  page: { gap: 10, paddingTop: PAGE_PADDING },
});
