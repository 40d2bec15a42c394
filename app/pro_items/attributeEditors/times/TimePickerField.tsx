/*
 * Shows a time on a button and opens a dialog to choose another. The confirmed time is first moved
 * onto the fixed day of timeOfDay and then clamped, because the minimum lies on that day too.
 * Cancelling reports nothing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { dayjs } from '@/core/dates/dateLocale';
import { clampDate } from '@/ui/forms/dates/clampDate';
import { DateTimeDialog } from '@/ui/forms/dates/DateTimeDialog';
import { PickerButton } from '@/ui/forms/pickers/PickerButton';

import { timeOfDate } from './timeOfDay';

type Props = {
  value?: Date;
  /**
   * It has to come from timeOfDay as well, otherwise the clamping would compare calendar days
   * instead of hours.
   */
  minimumDate?: Date;
  /** It also names the field for screen readers, and titles the picker. */
  emptyDateText: string;
  onChangeTime: (time: Date) => void;
};

export const TimePickerField = ({ value, minimumDate, emptyDateText, onChangeTime }: Props) => {
  // The dialog is mounted only while this is true, so each opening starts from the current value,
  // or from the present time if there is none.
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  return (
    <>
      <PickerButton
        label={value ? dayjs(value).format('HH:mm') : emptyDateText}
        accessibilityLabel={value && emptyDateText}
        onPress={() => setIsPickerVisible(true)}
        style={styles.button}
      />
      {isPickerVisible && (
        <DateTimeDialog
          title={emptyDateText}
          mode="time"
          date={clampDate(value ?? timeOfDate(new Date()), minimumDate)}
          minimumDate={minimumDate}
          onConfirm={(time) => {
            setIsPickerVisible(false);
            // Android's time picker ignores the minimum.
            onChangeTime(clampDate(timeOfDate(time), minimumDate));
          }}
          onCancel={() => setIsPickerVisible(false)}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  // The usual padding would truncate "Fermeture" on a narrow phone.
  button: { flex: 1, paddingLeft: 6, paddingRight: 2 },
});
