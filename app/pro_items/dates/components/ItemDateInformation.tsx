/*
 * Shows one date range as two date and time pickers with an optional remove button. Both pickers
 * come from the same render function, and a change is reported as a copy of the whole range with
 * one field replaced. Nothing is stored here: the end picker gets the start as its minimum, but
 * what happens to an end that a new start has passed is left to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/core/dates/dateLocale';
import { width } from '@/core/edition/layoutConstants';
import { useTranslation } from '@/localisation/useTranslation';
import { Touchable } from '@/ui/buttons/Touchable';
import { DatePickerField } from '@/ui/forms/dates/DatePickerField';
import { Icon } from '@/ui/icons/Icon';
import { Typography } from '@/ui/text/Typography';

import { stepPaddingHorizontal } from '../../forms/stepStyles';
import type { EventDateRange } from '../EventDateRange';

type Props = {
  dateInformation: EventDateRange;
  onChangeDateInformation: (range: EventDateRange) => void;
  /** Without it the row can't be removed. */
  onRemove?: () => void;
};

export const ItemDateInformation = ({ dateInformation, onChangeDateInformation, onRemove }: Props) => {
  const { t } = useTranslation();

  // The field names both the value shown and the property replaced, so the id and the other date
  // pass through unchanged. A time of 14:30:45 is reported as 14:30:00. A start that isn't chosen
  // yet turns into an undefined minimum for the end.
  const renderPicker = (field: 'startingDate' | 'endingDate', label: string, minimumDate?: Date | null) => (
    <DatePickerField
      mode="datetime"
      label={label}
      emptyDateText={t('edit_account_birth_date_empty_text')}
      value={dateInformation[field]}
      minimumDate={minimumDate ?? undefined}
      width={width}
      // A picker keeps the current seconds, which would make ranges overlap that only seem to touch.
      onDateChanged={(date) =>
        onChangeDateInformation({ ...dateInformation, [field]: dayjs(date).startOf('minute').toDate() })
      }
    />
  );

  return (
    <View style={[stepPaddingHorizontal, styles.row]}>
      {renderPicker('startingDate', t('new_item_starting_date_label'))}
      {renderPicker('endingDate', t('new_item_ending_date_label'), dateInformation.startingDate)}
      {onRemove && (
        <Touchable onPress={onRemove} style={styles.remove}>
          <Icon icon="circle-cross" size={20} tintColor="grey-extra-dark" />
          <Typography variant="caption" color="grey-extra-dark">
            {t('new_item_remove')}
          </Typography>
        </Touchable>
      )}
    </View>
  );
};

/**
 * The remove button is positioned outside the row's flow, so the pickers don't move when it
 * appears or disappears.
 */
const styles = StyleSheet.create({
  row: { gap: 20, paddingVertical: 24 },
  remove: {
    position: 'absolute',
    top: 14,
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 24,
  },
});
