/*
 * Lays out one interval as a start field, an end field and a remove button, and passes every
 * change straight to the parent. An end earlier than the start is accepted as a time on the
 * following day, and a caption then names that day if its label is known.
 */
import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/core/dates/dateLocale';
import { useTranslation } from '@/localisation/useTranslation';
import { IconButton } from '@/ui/icons/IconButton';
import { Typography } from '@/ui/text/Typography';

import { TimePickerField } from './TimePickerField';

type Props = {
  /**
   * An empty string or undefined means not chosen yet. Both reach the field as undefined, which
   * then shows its placeholder text.
   */
  startingHour?: Date | '';
  endingHour?: Date | '';
  /** It limits only the start, since the end may fall on the next day. */
  minimumDate?: Date;
  nextItemLabel?: string;
  onChangeStartingHour: (time: Date) => void;
  onChangeEndingHour: (time: Date) => void;
  onPressRemove: () => void;
};

export const TimeIntervalRow = ({
  startingHour,
  endingHour,
  minimumDate,
  nextItemLabel,
  onChangeStartingHour,
  onChangeEndingHour,
  onPressRemove,
}: Props) => {
  const { t } = useTranslation();
  // This completes the label of the remove button, so that the buttons of two intervals differ. A
  // missing time leaves its side blank: with only an end at noon it reads " - 12:00".
  const hours = [startingHour, endingHour].map((time) => time && dayjs(time).format('HH:mm')).join(' - ');
  // From 22:00 to 02:00 is true. Equal times are false, as is an interval that lacks either time.
  const endsNextDay = !!startingHour && !!endingHour && endingHour < startingHour;
  return (
    <>
      <View style={styles.row}>
        <TimePickerField
          value={startingHour || undefined}
          minimumDate={minimumDate}
          emptyDateText={t('new_item_add_additional_information_open_label')}
          onChangeTime={onChangeStartingHour}
        />
        <Typography variant="callout">-</Typography>
        <TimePickerField
          value={endingHour || undefined}
          emptyDateText={t('new_item_add_additional_information_close_label')}
          onChangeTime={onChangeEndingHour}
        />
        <IconButton
          icon="circle-cross"
          accessibilityLabel={`${t('accessibility_remove_hours')} ${hours}`}
          onPress={onPressRemove}
        />
      </View>
      {endsNextDay && !!nextItemLabel && (
        <Typography variant="caption">
          {`${t('new_item_add_additional_information_closing_time_corresponding_to')} ${nextItemLabel.toLowerCase()}`}
        </Typography>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
