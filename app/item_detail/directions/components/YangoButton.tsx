/*
 * Asks for a fare once the trip has a route, and opens a link for the same trip when pressed. The
 * fare's text is local state, while the spinner and the disabled button follow the request state
 * in the store. Without a route no request is sent, and the button works all the same.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { Coordinates } from '@/core/distance/Coordinates';
import { yangoAppStoreURL } from '@/core/http/apiURLs';
import { openSafeURL } from '@/core/links/openSafeURL';
import { trackItemYangoButtonClick } from '@/core/reporting/analytics';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

import type { TaxiInfoState } from '../taxiInfoReducers';
import { DirectionsButton } from './DirectionsButton';

type Props = { item: ItemPropType; from: Coordinates; to: Coordinates; routeExists: boolean };

/** Shows the estimated fare of the trip, and opens the ride-hailing app with or without one. */
export const YangoButton = ({ item, from, to, routeExists }: Props) => {
  const { t, locale } = useTranslation();
  const { fetchTaxiInfo } = useActionCreators();
  const isSending = useSelector((state: TaxiInfoState) => state.taxiInfoRequest.sending);
  const [price, setPrice] = useState('');
  // Longitude comes before latitude, as the parameters of `fetchTaxiInfo` expect. `as const` makes
  // this a tuple of four, which TypeScript needs to spread it into separate parameters.
  const trip = [from.longitude, from.latitude, to.longitude, to.latitude] as const;

  // As an effect event this reads the latest trip and locale without making them triggers. An
  // error, a missing fare and an empty text all end in the "unavailable" text.
  const estimateFare = useEffectEvent(() =>
    fetchTaxiInfo(...trip, locale).then((result) =>
      setPrice((!result.error && result.payload) || t('place_directions_yango_button_unavailable')),
    ),
  );
  // Runs on mount and when `routeExists` changes, so a new `from` alone asks for no new fare.
  useEffect(() => {
    if (routeExists) void estimateFare();
  }, [routeExists]);

  const openApp = () => {
    trackItemYangoButtonClick(item);
    void openSafeURL(yangoAppStoreURL(...trip));
  };

  const label = t('place_directions_yango_button_label');
  return (
    <View>
      <View style={styles.fare}>
        <Typography variant="title-2-bold">Yango</Typography>
        {isSending ? (
          <Spinner color="grey-dark" />
        ) : (
          <Typography variant="title-3-regular" numberOfLines={1}>
            {routeExists ? price : 'N/A'}
          </Typography>
        )}
      </View>
      <DirectionsButton text={label} disabled={isSending} onPress={openApp} />
    </View>
  );
};

const styles = StyleSheet.create({
  fare: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 15 },
});
