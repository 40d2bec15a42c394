/*
 * Shows a box with the cover, name and description of an event's place, and a button that leads to
 * it. The place comes in as a prop, and this component asks for a newer copy when its tab is
 * active. It keeps no copy of its own, so new data appears only when the prop changes.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { capitalize } from '@/core/texts/textHelpers';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';
import { Button } from '@/ui/buttons/Button';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { TitledSection } from '@/ui/layout/TitledSection';
import { Spinner } from '@/ui/loading/Spinner';
import { TabFocusContext } from '@/ui/tabs/useTabFocusHandlers';
import { Typography } from '@/ui/text/Typography';

/**
 * Null and undefined both mean that the place has not arrived, and both show the spinner.
 */
type Props = { place?: ItemPropType | null; onPlacePress: (place: ItemPropType) => void };

/** Presents the place where an event is held, or a spinner until it has arrived. Opening the tab reads it again. */
export const PlaceTabContent = ({ place, onPlacePress }: Props) => {
  const { t } = useTranslation();
  const { fetchItem } = useActionCreators();
  const isActive = use(TabFocusContext);
  // There is no ID to read while the tab is inactive or the place is absent, so the first load of
  // a place has to happen outside this component. The returned failure is not used: the place that
  // is already there stays on screen.
  useLatestRecord(isActive ? place?.id : undefined, () => fetchItem({ isAnEvent: false, id: place?.id }));

  // The hooks above must run on every render, so this early return comes after them.
  if (!place) return <Spinner size="large" style={styles.spinner} />;
  // The cover gets an empty label because the name beside it already tells which place it is. The
  // button passes on the whole place, not just its ID.
  return (
    <TitledSection title={t('event_place_box_title')} style={styles.page}>
      <View style={styles.box}>
        <RemoteImage source={place.coverImage} accessibilityLabel="" style={styles.cover} />
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <Typography variant="subhead-bold" numberOfLines={2} style={styles.name}>
              {capitalize(place.name)}
            </Typography>
            <Button
              text={t('event_place_box_visit_button_label')}
              textVariant="footnote"
              surfaceColor="links"
              borderRadius={6}
              onPress={() => onPlacePress(place)}
              style={styles.visit}
            />
          </View>
          <Typography variant="footnote" numberOfLines={3}>
            {place.description}
          </Typography>
        </View>
      </View>
    </TitledSection>
  );
};

/**
 * The name takes the space that the button leaves and is cut after two lines, while the button
 * keeps at least 80 in width. The grey background fills the cover's square until an image covers
 * it.
 */
const styles = StyleSheet.create({
  spinner: { marginTop: 48 },
  page: { paddingVertical: 20 },
  box: { flexDirection: 'row', gap: 10, marginTop: 6, marginHorizontal: itemInformationHorizontalMargin },
  cover: { width: 88, height: 88, borderRadius: 6, backgroundColor: nativeColor('grey-light') },
  texts: { flex: 1, gap: 9 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  visit: { minWidth: 80, height: 26 },
});
