/*
 * Shows the native spinner inside a PickerDialog. Turning the wheels only updates local state,
 * which reaches `onConfirm` when the dialog is confirmed and is dropped on cancel.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import { PickerDialog } from '../pickers/PickerDialog';
import type { DateTimeDialogProps } from './DateTimeDialog';

export const DateTimeDialog = ({ title, date, onConfirm, onCancel, ...picker }: DateTimeDialogProps) => {
  const { locale } = useTranslation();
  // `date` only seeds this state, so a later change of the prop does not move an open spinner.
  const [chosen, setChosen] = useState(date);
  return (
    <PickerDialog title={title} locale={locale} onConfirm={() => onConfirm(chosen)} onCancel={onCancel}>
      <DateTimePicker
        {...picker}
        display="spinner"
        themeVariant="light"
        locale={locale}
        value={chosen}
        onValueChange={(_, value) => setChosen(value)}
      />
    </PickerDialog>
  );
};
