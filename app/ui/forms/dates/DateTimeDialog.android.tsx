/*
 * Opens Android's native picker from an effect on mount and renders nothing itself. A date or a
 * time needs one picker, whose result goes straight to `onConfirm`. A datetime chains two, and the
 * day from the first is the starting value of the second. Dismissing either one calls `onCancel`,
 * so a day that was already picked is then dropped.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import { clampDate } from './clampDate';
import type { DateTimeDialogProps } from './DateTimeDialog';

export const DateTimeDialog = ({
  mode,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateTimeDialogProps) => {
  const { t } = useTranslation();

  const openPicker = (part: 'date' | 'time', value: Date, onValue: (value: Date) => void) =>
    DateTimePickerAndroid.open({
      mode: part,
      value,
      minimumDate,
      maximumDate,
      display: 'spinner',
      is24Hour: true,
      positiveButton: { label: t('general_text_done') },
      negativeButton: { label: t('general_text_cancel') },
      onValueChange: (_, chosen) => onValue(chosen),
      onDismiss: onCancel,
    });

  const open = useEffectEvent(() => {
    if (mode !== 'datetime') return openPicker(mode, date, onConfirm);
    // Android has no combined dialog, and its time picker ignores the limits, so the result is clamped.
    openPicker('date', date, (day) =>
      openPicker('time', day, (time) => onConfirm(clampDate(time, minimumDate, maximumDate))),
    );
  });
  // The empty list opens the picker once per mount. Running again on changed props would open it a
  // second time.
  useEffect(() => open(), []);

  return null;
};
