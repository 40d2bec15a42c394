/*
 * Draws the card below the directions map: the item's name, a summary of the search, an optional
 * taxi fare, and a button that hands the trip to a navigation app. The card keeps no state of its
 * own and follows the `directions` it is given. The origin can be known before there is a route
 * and can outlive a failed search, so the parts check the status and the two ends of the trip
 * separately.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { showYangoButton } from '@/core/edition/layoutConstants';
import { openSafeURL } from '@/core/links/openSafeURL';
import { capitalize } from '@/core/texts/textHelpers';
import { nativeColor, stylesForShadowInCurrentTheme } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { IconButton } from '@/ui/icons/IconButton';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

import { navigationAppURL } from '../directionsApi';
import { routeTexts } from '../routeTexts';
import type { Directions } from '../useDirections';
import { DirectionsButton } from './DirectionsButton';
import { YangoButton } from './YangoButton';

/**
 * Half of this, 24, is both the negative margin and the padding of the frame. The two cancel out,
 * so the card keeps its place and the close button straddles its top edge.
 */
const TOP_BAR_ICON_SIZE = 48;

type Props = { item: ItemPropType; directions: Directions; onClose: () => void };

export const DirectionsCard = ({ item, directions, onClose }: Props) => {
  const { t } = useTranslation();
  // The inset is added to the card's own padding: an inset of 34 gives 54 at the bottom.
  const { bottom } = useSafeAreaInsets();
  const from = directions.origin;
  const to = item.coordinates;
  // After a failure the taxi button can still appear when both ends are known, and this flag tells
  // it that there is no fare to ask for.
  const routeExists = directions.status === 'ready';
  return (
    // The frame reaches over the map, because Android delivers no touches outside a view's bounds.
    <View style={styles.frame}>
      <View style={[styles.card, { paddingBottom: 20 + bottom }]}>
        <View aria-live="polite" style={styles.summary}>
          <Typography variant="title-3" numberOfLines={1} style={styles.name}>
            {capitalize(item.name)}
          </Typography>
          <RouteSummary directions={directions} />
        </View>
        {showYangoButton && directions.status !== 'loading' && from && to && (
          <YangoButton item={item} from={from} to={to} routeExists={routeExists} />
        )}
        <DirectionsButton
          text={t('place_directions_open_in_app_button_title')}
          disabled={!from || directions.status === 'failed'}
          onPress={() => from && to && void openSafeURL(navigationAppURL(from, to))}
        />
      </View>
      <IconButton
        icon="cross"
        color="primary"
        accessibilityLabel={t('accessibility_close')}
        onPress={onClose}
        style={styles.close}
      />
    </View>
  );
};

/**
 * The early returns narrow the union: `errorKey` exists only on a failed search, and `route` only
 * on a ready one.
 */
const RouteSummary = ({ directions }: { directions: Directions }) => {
  const { t, locale } = useTranslation();
  if (directions.status === 'loading') return <Spinner color="grey-dark" />;
  if (directions.status === 'failed') {
    return (
      <Typography variant="footnote" color="error">
        {t(directions.errorKey)}
      </Typography>
    );
  }
  // Either text is empty when its value is 0, and the dash needs both. A route of 12.3456 km and
  // 25.2 minutes reads "à 12.35km - 25 min en voiture" in French.
  const { distanceText, durationText } = routeTexts(directions.route, locale);
  return (
    <Typography variant="footnote">
      <Typography variant="footnote" color="links">
        {distanceText}
      </Typography>
      {distanceText && durationText && ' - '}
      {durationText}
    </Typography>
  );
};

/**
 * With 'box-none' the frame itself takes no touches, so the strip beside the close button leaves
 * them to the map. `elevation: 0` has to follow the shadow styles to override theirs, since
 * Android would draw a raised card over the button.
 */
const styles = StyleSheet.create({
  frame: { marginTop: -TOP_BAR_ICON_SIZE / 2, paddingTop: TOP_BAR_ICON_SIZE / 2, pointerEvents: 'box-none' },
  card: {
    ...stylesForShadowInCurrentTheme('cardViewShadowUp'),
    elevation: 0,
    gap: 15,
    paddingTop: 24,
    paddingHorizontal: 15,
    backgroundColor: nativeColor('surface'),
  },
  summary: { minHeight: 52, alignItems: 'flex-start', gap: 4 },
  name: { maxWidth: '100%' },
  close: {
    position: 'absolute',
    top: 0,
    right: 15,
    width: TOP_BAR_ICON_SIZE,
    height: TOP_BAR_ICON_SIZE,
    justifyContent: 'center',
    borderRadius: TOP_BAR_ICON_SIZE / 2,
    borderWidth: 0.7,
    borderColor: nativeColor('grey-medium'),
    backgroundColor: nativeColor('surface'),
  },
});
