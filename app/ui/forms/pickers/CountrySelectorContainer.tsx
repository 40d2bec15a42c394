import { useEffect, useEffectEvent, useRef } from 'react';

import { normalizeText } from '@/core/texts/normalizeText';
import { useTranslation } from '@/localisation/useTranslation';

import { failureTextKey } from '../../loading/FailureMessage';
import { FieldError } from '../fields/FieldError';
import { PickerFormField } from './PickerFormField';
import {
  CITY_SELECTOR,
  COUNTRY_SELECTOR,
  DISTRICT_SELECTOR,
  type PlaceID,
  useSelectorOptions,
} from './useSelectorOptions';

export { CITY_SELECTOR, DISTRICT_SELECTOR };

export const TRANSLATIONS_KEYS = {
  country_selector: {
    label: 'edit_account_country_field_label',
    placeholder: 'edit_account_country_field_placeholder',
  },
  city_selector: {
    label: 'edit_account_city_field_label',
    placeholder: 'edit_account_city_field_placeholder',
  },
  district_selector: {
    label: 'edit_account_district_field_label',
    placeholder: 'edit_account_district_field_placeholder',
  },
} as const;

type Props = {
  selectedID?: PlaceID | null;
  onChange?: (value: PlaceID | undefined) => void;
  disabled?: boolean;
  showRequiredCharacter?: boolean;
  /** Only the first message is shown. */
  error?: readonly string[];
  /** The selector lists the cities of `countryID`. */
  isCitySelector?: boolean;
  countryID?: PlaceID | null;
  /** The selector lists the districts of `cityID`. */
  isDistrictSelector?: boolean;
  cityID?: PlaceID | null;
  /**
   * The city or district with this name is selected once the options load. The name must have gone through
   * `normalizeText`.
   */
  itemName?: string;
  /** The options can't be loaded, so nothing is selected by `itemName` for now. */
  onLookupFailure?: () => void;
};

const choiceOf = ({ isCitySelector, countryID, isDistrictSelector, cityID }: Props) => {
  if (isCitySelector) return { kind: CITY_SELECTOR, parentID: countryID || undefined } as const;
  if (isDistrictSelector) return { kind: DISTRICT_SELECTOR, parentID: cityID || undefined } as const;
  return { kind: COUNTRY_SELECTOR, parentID: 'world' } as const;
};

/** This picker loads its options from the server: countries, a country's cities or a city's districts. */
export const CountrySelectorContainer = (props: Props) => {
  const { selectedID, onChange, disabled = false, showRequiredCharacter, itemName } = props;
  const { t, locale } = useTranslation();
  const { kind, parentID } = choiceOf(props);
  const { options, isLoaded, isLoading, error: loadError, retry } = useSelectorOptions(kind, parentID);

  const message = loadError ? t(failureTextKey(loadError)) : props.error?.[0];

  const reportedID = useRef<PlaceID | null>(undefined);
  const report = (id: PlaceID | undefined) => {
    reportedID.current = id;
    onChange?.(id);
  };

  // A country that arrives through props, for example after an address search, is reported as if the user had chosen
  // it.
  const reportGivenCountry = useEffectEvent(() => {
    if (kind !== COUNTRY_SELECTOR || selectedID === reportedID.current) return;
    if (selectedID) report(selectedID);
    else reportedID.current = selectedID;
  });
  useEffect(() => reportGivenCountry(), [selectedID]);

  const selectByName = useEffectEvent(() => {
    if (kind === COUNTRY_SELECTOR || !itemName) return;
    if (loadError) props.onLookupFailure?.();
    if (isLoaded) report(options.find(({ label }) => normalizeText(label) === itemName)?.value);
  });
  useEffect(() => selectByName(), [itemName, options, loadError]);

  return (
    <>
      <PickerFormField
        value={selectedID}
        items={options}
        onValueChange={report}
        label={t(TRANSLATIONS_KEYS[kind].label)}
        placeHolder={t(TRANSLATIONS_KEYS[kind].placeholder)}
        noOptionsText={isLoading ? t('general_text_loading') : undefined}
        onRetry={loadError ? retry : undefined}
        locale={locale}
        disabled={disabled || parentID === undefined}
        showRequiredCharacter={showRequiredCharacter}
      />
      {message && <FieldError message={message} />}
    </>
  );
};
