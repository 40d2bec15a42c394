/*
 * Edits a numeric attribute and checks it against the optional range that comes with it. The value
 * lives in the parent and changes through onChangeAttributeValue, while this component keeps only
 * whether an error may be shown yet. It registers a check with the parent, which reveals the
 * error, focuses the field and returns whether the number is acceptable.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  formatNumberRangeValue,
  getPrefixAndSuffixFromRange,
} from '@/catalogue/sections/attributes/numberRange';
import { width } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import type { TextFieldHandle } from '@/ui/forms/fields/BaseTextField';
import { Typography } from '@/ui/text/Typography';

import { STEP_PADDING_HORIZONTAL, stepPaddingHorizontal } from '../../forms/stepStyles';
import type { AttributeEditorProps } from '../AttributeEditorProps';
import { NumberTextField } from './NumberTextField';

export const NumberRangeAttribute = ({
  attribute: { id, label, range },
  attributeValue,
  isSectionEmpty,
  onChangeAttributeValue,
  addValidationCallback,
  removeValidationCallback,
}: AttributeEditorProps) => {
  const { t, locale } = useTranslation();
  // An invalid value is not marked at first. Typing or a run of the registered check turns this
  // on, and nothing here turns it off again.
  const [wasChecked, setWasChecked] = useState(false);
  const field = useRef<TextFieldHandle>(null);
  // An empty field counts as 0, so it is refused unless the range includes 0.
  const number = Number(attributeValue);
  // Both bounds are included: with a range of 5 to 10, 10 passes and 10.5 does not. An empty
  // section or an attribute without a range accepts any value.
  const isValid = isSectionEmpty || !range || (range.min_value <= number && number <= range.max_value);
  const showsError = wasChecked && !isValid;

  // The check closes over isValid, so it has to be registered anew whenever the validity changes,
  // or the parent would get an outdated answer.
  useEffect(() => {
    const check = () => {
      setWasChecked(true);
      // The focus scrolls the field into view. Otherwise the save button would seem to do nothing.
      if (!isValid) field.current?.__focus();
      return isValid;
    };
    addValidationCallback(check);
    // Removal needs the same function that was added, which is why check is created inside the
    // effect.
    return () => removeValidationCallback(check);
  }, [isValid, addValidationCallback, removeValidationCallback]);

  return (
    <View style={[stepPaddingHorizontal, styles.block]}>
      <NumberTextField
        {...(range && getPrefixAndSuffixFromRange(range, locale))}
        ref={field}
        label={label}
        labelVariant="subhead"
        unfocusedColor={showsError ? 'error' : undefined}
        width={width - 2 * STEP_PADDING_HORIZONTAL}
        keyboardType={range && range.min_value < 0 ? 'numbers-and-punctuation' : 'decimal-pad'}
        value={number || ''}
        onChangeValue={(value) => {
          // The range error can thus appear while the user types, without waiting for the check.
          setWasChecked(true);
          onChangeAttributeValue({ [id]: { value } });
        }}
      />
      {range && (
        <Typography
          variant="caption"
          color={showsError ? 'error' : 'grey-extra-dark'}
          role={showsError ? 'alert' : undefined}
        >
          {t('new_item_add_additional_information_number_range_suggestion', {
            label,
            min: formatNumberRangeValue(range, range.min_value, locale),
            max: formatNumberRangeValue(range, range.max_value, locale),
          })}
        </Typography>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 6, paddingTop: 20, paddingBottom: 10 },
});
