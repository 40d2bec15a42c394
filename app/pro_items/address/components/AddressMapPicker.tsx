/*
 * Shows the point of an address on a map below a search box, and turns presses, suggestions and
 * found addresses into form events. It keeps no address of its own: the events go out through
 * onEvent, and the coordinates that come back as props move the pin and the map. While fromMap is
 * set it also looks up the address of the point, and repeats a failed request until the point
 * changes, fromMap is cleared or the picker unmounts.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAddressFromLocation } from '@/core/location/locationApi';
import { defaultLogger } from '@/core/logging/logger';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { ItemsMap, type ItemsMapHandle } from '@/map/components/ItemsMap';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { type AddressSearchHandle, AddressSearchInput } from '@/ui/forms/address/AddressSearchInput';
import { parsePlacesResult } from '@/ui/forms/address/parsePlacesResult';

import type { AddressFormEvent } from '../addressFormReducer';
import { type AddressFormValues, pointOf } from '../AddressFormValues';

type Props = Pick<AddressFormValues, 'latitude' | 'longitude' | 'fromMap' | 'chosenPlace'> & {
  /** Its identity must be stable, or a point would be looked up more than once. */
  onEvent: (event: AddressFormEvent) => void;
};

/** In milliseconds. */
const LOOKUP_RETRY_DELAY = 5000;

const STREET_LEVEL = { latitudeDelta: 0.005, longitudeDelta: 0.005 };

export const AddressMapPicker = ({ latitude, longitude, fromMap, chosenPlace, onEvent }: Props) => {
  const { t, locale } = useTranslation();
  const { hasInternet } = useInternetCheck();
  const map = useRef<ItemsMapHandle>(null);
  const searchBox = useRef<AddressSearchHandle>(null);
  const point = pointOf({ latitude, longitude });
  // The state keeps the point of the first render, so the initial centre does not change with
  // later points. Those are reached by animation instead.
  const [startPoint] = useState(point);

  // The point is worked out again in here so that the effect depends on two strings, which compare
  // by value. Coordinates that make no point leave the map where it is.
  useEffect(() => {
    const shown = pointOf({ latitude, longitude });
    if (shown) map.current?.animateToRegion({ ...shown, ...STREET_LEVEL });
  }, [latitude, longitude]);

  useEffect(() => {
    // Typed coordinates and those of a stored address are not looked up. Clearing fromMap also
    // runs the cleanup below, which ends a lookup under way.
    if (!fromMap) return;
    // This only lets the form be saved meanwhile. The reducer leaves fromMap set, so an answer
    // that comes later is still used.
    const stopWaiting = () => onEvent({ type: 'lookupDelayed', lookup: 'fromMap' });
    // A point that was set without a connection is looked up once there is one.
    if (!hasInternet) return stopWaiting();
    let retry: ReturnType<typeof setTimeout> | undefined;
    // The flag and the timer belong to one run of the effect, so an answer for a former point
    // finds its own flag lowered.
    let isCurrent = true;
    const lookUp = () =>
      getAddressFromLocation(Number(latitude), Number(longitude))
        .then(({ results }) => {
          // Nobody would select the city of an address that arrives after the form has closed.
          if (!isCurrent) return;
          // Without any result this is undefined, and the reducer then keeps the point and the
          // address as they are.
          const result = results?.[0] && parsePlacesResult(results[0]);
          // The coordinates go back as the text that came in, because the reducer compares them
          // with the form's text to recognise the current point.
          onEvent({ type: 'pointLookedUp', latitude, longitude, result });
        })
        // The pin stays, and the address can be typed meanwhile.
        .catch((error: unknown) => {
          defaultLogger.log('The point could not be looked up', error);
          // A failure after the cleanup must not set a new timer, since nothing would clear it any
          // more.
          if (!isCurrent) return;
          stopWaiting();
          retry = setTimeout(lookUp, LOOKUP_RETRY_DELAY);
        });
    void lookUp();
    // The request itself is not cancelled, so the flag silences its answer, and clearing the timer
    // stops a retry that is already planned.
    return () => {
      isCurrent = false;
      clearTimeout(retry);
    };
  }, [latitude, longitude, fromMap, hasInternet, onEvent]);

  const pin = {
    id: 'user-marker',
    icon: 'marker',
    color: nativeColor('error'),
    label: t('new_item_address_information_title'),
  };
  return (
    <>
      <AddressSearchInput
        ref={searchBox}
        locale={locale}
        chosen={chosenPlace}
        onChoose={(place) => onEvent({ type: 'placeChosen', place })}
        onSelectResult={(result) => onEvent({ type: 'addressFound', result })}
        onFailure={() => onEvent({ type: 'lookupDelayed', lookup: 'chosenPlace' })}
      />
      <View style={styles.map}>
        <ItemsMap
          ref={map}
          markers={point ? [{ ...pin, location: point }] : []}
          mapCenter={startPoint && { ...startPoint, ...STREET_LEVEL }}
          // The pin follows the user's first position, and the map follows the pin.
          restoreRegion
          isInForm
          currentLocationButtonPosition="bottom"
          onUserLocationChange={(position) => onEvent({ type: 'userLocated', point: position })}
          onLocationButtonCenteredPress={() =>
            point && map.current?.animateToRegion({ ...point, ...STREET_LEVEL })
          }
          onPress={(pressed) => {
            // The reducer drops the chosen suggestion on a press, so its text has to leave the
            // search box as well.
            onEvent({ type: 'mapPressed', point: pressed });
            searchBox.current?.setAddressText('');
          }}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  map: { height: 372 },
});
