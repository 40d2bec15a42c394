/*
 * Lays out the address form: the map picker, the text fields, and the selectors of country, city
 * and district. It shows the values it is given and reports each change as an event, so the
 * owner's reducer decides what is shown next. A found address brings names instead of ids: the
 * city selector reports the id for its name first, and only then does the district selector
 * receive its own name. A timer also limits how long saving waits for the lookup that is awaited
 * at the moment.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { width } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { BaseTextField } from '@/ui/forms/fields/BaseTextField';
import { CountrySelectorContainer } from '@/ui/forms/pickers/CountrySelectorContainer';

import { stepPaddingHorizontal } from '../../forms/stepStyles';
import type { AddressFormEvent } from '../addressFormReducer';
import { type AddressFormValues, awaitedLookup, type TypedField } from '../AddressFormValues';
import { AddressMapPicker } from './AddressMapPicker';

/**
 * The identity of onEvent should stay the same between renders, because a new function would
 * restart the timer below and the lookup of the map picker.
 */
type Props = { addressInfo: AddressFormValues; onEvent: (event: AddressFormEvent) => void };

/** Saving waits this long for each lookup, in milliseconds. */
const LONGEST_WAIT = 5000;

/** The selectors know cities and districts by numeric ids. */
const idOf = (text: string) => (text ? Number(text) : undefined);

export const ItemAddressInformation = ({ addressInfo, onEvent }: Props) => {
  const { t } = useTranslation();
  const { latitude, longitude, fromMap, chosenPlace, selectedCountry, cityName, districtName } = addressInfo;
  // An empty text has to become undefined, since Number would turn it into 0, which looks like an
  // id. The text '12' becomes 12, while countries keep their text, such as 'FR'.
  const cityID = idOf(addressInfo.selectedCity);
  const lookup = awaitedLookup(addressInfo);

  // The coordinates and the chosen place are not read in here, but they restart the timer when the
  // same kind of lookup begins for something else. A second point pressed after three seconds thus
  // gets its full five seconds.
  useEffect(() => {
    if (!lookup) return;
    const patience = setTimeout(() => onEvent({ type: 'lookupDelayed', lookup }), LONGEST_WAIT);
    // When the lookup ends in time or another one takes its place, the old timer must not mark it
    // as delayed.
    return () => clearTimeout(patience);
  }, [lookup, latitude, longitude, chosenPlace, onEvent]);

  // This is called as a function and not used as a component. A component defined in here would be
  // a new one on every render, so its text field would be mounted again and lose the focus at each
  // letter. The text key is separate because the translations spell some fields differently, as in
  // postal_code for postalCode.
  const renderField = (
    field: TypedField,
    textKey: 'street' | 'address_complementary' | 'postal_code' | 'latitude' | 'longitude',
    isRequired = false,
  ) => (
    <BaseTextField
      label={t(`new_item_${textKey}_field_label`)}
      placeholder={t(`new_item_${textKey}_field_placeholder`)}
      placeholderTextColor={nativeColor('placeholder')}
      value={addressInfo[field]}
      onChangeText={(text) => onEvent({ type: 'typed', field, text })}
      showRequiredCharacter={isRequired}
      width={width}
    />
  );

  return (
    <>
      <AddressMapPicker
        latitude={latitude}
        longitude={longitude}
        fromMap={fromMap}
        chosenPlace={chosenPlace}
        onEvent={onEvent}
      />
      <View style={[stepPaddingHorizontal, styles.fields]}>
        {renderField('street', 'street')}
        {renderField('addressComplementary', 'address_complementary')}
        {renderField('postalCode', 'postal_code')}
      </View>
      <View style={stepPaddingHorizontal}>
        <CountrySelectorContainer
          selectedID={selectedCountry}
          onChange={(id) => onEvent({ type: 'countryChosen', id })}
        />
        <CountrySelectorContainer
          isCitySelector
          countryID={selectedCountry}
          selectedID={cityID}
          itemName={cityName}
          onChange={(id) => onEvent({ type: 'cityChosen', id })}
        />
        <CountrySelectorContainer
          isDistrictSelector
          cityID={cityID}
          selectedID={idOf(addressInfo.selectedDistrict)}
          // Until the city is found, the name would be looked up among the former city's districts.
          itemName={cityName ? '' : districtName}
          showRequiredCharacter={false}
          onChange={(id) => onEvent({ type: 'districtChosen', id })}
          onLookupFailure={() => onEvent({ type: 'lookupDelayed', lookup: 'districtName' })}
        />
      </View>
      <View style={[stepPaddingHorizontal, styles.fields]}>
        {renderField('latitude', 'latitude', true)}
        {renderField('longitude', 'longitude', true)}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  fields: { gap: 20, paddingTop: 28 },
});
