/*
 * Wraps the browser's own date, time or datetime input in a PickerDialog. The input's text is the
 * only state: the limits are converted to the same format and compared with it as strings, which
 * decides both the error message and whether confirming is possible. The text is parsed back into
 * a Date on confirming, and `date` then supplies the day for a bare time.
 */
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { localizedDate } from '@/core/dates/dateLocale';
import { nativeColor, stylesForVariantInCurrentTheme } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';

import { FieldError } from '../fields/FieldError';
import { PickerDialog } from '../pickers/PickerDialog';
import { fromInputValue, toInputValue } from './dateInputValues';
import type { DateTimeDialogProps } from './DateTimeDialog';

const INPUT_TYPES = { date: 'date', time: 'time', datetime: 'datetime-local' };
/**
 * These formats are for the limit named in the error message, not for the input, whose display
 * belongs to the browser.
 */
const FORMATS = { date: 'Do MMM YYYY', time: 'HH:mm', datetime: 'Do MMM YYYY HH:mm' };

export const DateTimeDialog = ({
  title,
  mode,
  date,
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: DateTimeDialogProps) => {
  const { t, locale } = useTranslation();
  const [text, setText] = useState(() => toInputValue(date, mode));
  const input = useRef<HTMLInputElement>(null);

  useEffect(() => {
    // Focusing is deferred, because the modal must first record the focused element that it will restore on close.
    const timer = setTimeout(() => {
      input.current?.focus();
      // On a touch screen, the browser's own picker opens at once, which saves a tap.
      const wasOpenedByTouch = matchMedia('(pointer: coarse)').matches && navigator.userActivation?.isActive;
      // Browsers reject `showPicker` without a recent user action, hence the check above, and some
      // do not have the method at all.
      if (wasOpenedByTouch) input.current?.showPicker?.();
    });
    // A dialog that closes before the timer fires must not move the focus afterwards.
    return () => clearTimeout(timer);
  }, []);

  // The limits lose whatever the mode does not show. In date mode a minimum of noon on 1 January
  // 1900 becomes "1900-01-01", so that whole day is allowed.
  const min = minimumDate && toInputValue(minimumDate, mode);
  const max = maximumDate && toInputValue(maximumDate, mode);
  // An empty text sorts before every other string, so without the first check a cleared input
  // would be reported as too early.
  const isTooEarly = text !== '' && !!min && text < min;
  const isTooLate = text !== '' && !!max && text > max;
  const canConfirm = text !== '' && !isTooEarly && !isTooLate;
  const format = (limit?: Date) => limit && localizedDate(limit, locale).format(FORMATS[mode]);
  // Enter calls this directly, without passing the dialog's button, so the check is needed here as
  // well.
  const confirm = () => {
    if (canConfirm) onConfirm(fromInputValue(text, mode, date));
  };

  return (
    <PickerDialog
      title={title}
      locale={locale}
      canConfirm={canConfirm}
      onConfirm={confirm}
      onCancel={onCancel}
    >
      <input
        ref={input}
        type={INPUT_TYPES[mode]}
        aria-label={title}
        value={text}
        min={min}
        max={max}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={(event) => {
          if (event.key !== 'Enter') return;
          // Enter would otherwise also press the button behind the dialog, which has regained the focus by then.
          event.preventDefault();
          confirm();
        }}
        style={inputStyle}
      />
      {(isTooEarly || isTooLate) && (
        <View style={styles.error}>
          <FieldError
            message={
              isTooEarly
                ? t('date_picker_earliest', { date: format(minimumDate) })
                : t('date_picker_latest', { date: format(maximumDate) })
            }
          />
        </View>
      )}
    </PickerDialog>
  );
};

/**
 * The input is a plain DOM element, so it needs the body font handed to it explicitly.
 */
const { fontFamily, fontSize } = stylesForVariantInCurrentTheme('body', 'Typography');

const inputStyle: CSSProperties = {
  boxSizing: 'border-box',
  height: 48,
  margin: '4px 24px 12px',
  padding: '0 12px',
  border: `1px solid ${nativeColor('grey-light')}`,
  borderRadius: 4,
  background: nativeColor('grey-extra-light-buttons'),
  color: nativeColor('primary'),
  fontFamily,
  fontSize,
};

const styles = StyleSheet.create({
  error: { paddingHorizontal: 24, paddingBottom: 12 },
});
