/*
 * Shows a date as text in a field and, when pressed, mounts a DateTimeDialog to change it. The
 * field stores nothing but whether the dialog is open: a confirmed date goes out through
 * `onDateChanged` and appears here once the owner passes it back as `value`. Mounting and
 * unmounting is what opens and closes the dialog, so each opening starts from the current value,
 * clamped to the limits. The outer view and the underline both give their animation handles to the
 * same `addComponent`.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayjs } from '@/core/dates/dateLocale';
import { contentWidth } from '@/core/edition/layoutConstants';
import type { ColorName } from '@/core/theme/palette';

import { AnimatableView } from '../../animation/AnimatableView';
import type { AnimatedComponent } from '../../animation/useAnimations';
import { useEntrance } from '../../animation/useEntrance';
import { disabledStyle } from '../../buttons/disabledStyle';
import { Touchable } from '../../buttons/Touchable';
import type { IconName } from '../../icons/icons';
import { Typography } from '../../text/Typography';
import { AnimatedBottomLine } from '../fields/AnimatedBottomLine';
import { FieldCaption } from '../fields/FieldCaption';
import { textFieldAnimationSettings } from '../fields/textFieldAnimationSettings';
import { TrailingIcon } from '../fields/TrailingIcon';
import { clampDate } from './clampDate';
import { DateTimeDialog, type DateTimeDialogProps } from './DateTimeDialog';

type Props = {
  ref?: Ref<AnimatedComponent>;
  /**
   * Null and undefined both show `emptyDateText`, and the dialog then opens on the present moment.
   */
  value?: Date | null;
  /** The date is passed on as the platform's picker returns it, including its time of day. */
  onDateChanged?: (date: Date) => void;
  /**
   * The label is also the dialog's title and the first part of the accessible name.
   */
  label?: string;
  color?: ColorName;
  width?: number;
  mode?: DateTimeDialogProps['mode'];
  minimumDate?: Date;
  maximumDate?: Date;
  emptyDateText?: string;
  /** The icon is not pressable. */
  trailingIcon?: IconName;
  /**
   * False disables the press that opens the dialog, but does not close one that is already open.
   */
  editable?: boolean;
};

/** A year that is typed with two digits would otherwise count as one of the first century. */
const EARLIEST_DATE = new Date(1900, 0, 1, 12);

/** This controlled field shows a date and opens the platform's date picker when pressed. */
export const DatePickerField = ({
  ref,
  value,
  onDateChanged,
  label,
  color = 'primary',
  width = contentWidth,
  mode = 'date',
  // For a time alone it would rule out every hour before its own.
  minimumDate = mode === 'time' ? undefined : EARLIEST_DATE,
  maximumDate,
  emptyDateText = 'Select a date',
  trailingIcon,
  editable = true,
}: Props) => {
  const [isDateTimePickerVisible, setIsDateTimePickerVisible] = useState(false);
  const { addComponent } = useEntrance(ref);

  // `H` leaves the hour unpadded, so five past nine on 14 March 2026 reads "14 / 03 / 2026 9:05"
  // in datetime mode.
  const format = mode === 'datetime' ? 'DD / MM / YYYY H:mm' : 'DD / MM / YYYY';
  const text = value ? dayjs(value).format(format) : emptyDateText;

  return (
    <AnimatableView ref={addComponent} animationOrder={0}>
      {isDateTimePickerVisible && (
        <DateTimeDialog
          title={label ?? emptyDateText}
          mode={mode}
          date={clampDate(value ?? new Date(), minimumDate, maximumDate)}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          onConfirm={(date) => {
            // The dialog has no closed state of its own and would stay on screen without this. A
            // field without a handler simply closes it.
            setIsDateTimePickerVisible(false);
            onDateChanged?.(date);
          }}
          onCancel={() => setIsDateTimePickerVisible(false)}
        />
      )}
      <FieldCaption label={label} color={color} />
      <AnimatedBottomLine
        ref={addComponent}
        {...textFieldAnimationSettings}
        width={width}
        color={color}
        styles={[{ width, maxWidth: '100%' }, !editable && disabledStyle]}
      >
        <View style={styles.content}>
          <Touchable
            accessibilityLabel={label ? `${label}, ${text}` : text}
            disabled={!editable}
            onPress={() => setIsDateTimePickerVisible(true)}
            style={styles.value}
          >
            <Typography color={color}>{text}</Typography>
          </Touchable>
          {trailingIcon && <TrailingIcon icon={trailingIcon} />}
        </View>
      </AnimatedBottomLine>
    </AnimatableView>
  );
};

/**
 * The pressable text takes the width that the icon leaves, and its minimum height keeps the press
 * area taller than a line of text.
 */
const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: { flex: 1, minHeight: 48, justifyContent: 'center' },
});
