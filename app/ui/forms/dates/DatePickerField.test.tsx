/*
 * Tests the date field through Android's picker dialog, which is mocked. Pressing the field opens
 * the dialog, and the tests read the options it was given and call its callbacks in place of a
 * user.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { InEnglish } from '@/localisation/localeFixtures';

import { DatePickerField } from './DatePickerField';

/**
 * Months count from 0, so this is 5 March 2021, 9:07.
 */
const now = new Date(2021, 2, 5, 9, 7);

beforeEach(() => jest.useFakeTimers({ now }));

const open = async (props: ComponentProps<typeof DatePickerField>) => {
  const onDateChanged = jest.fn();
  await render(<DatePickerField onDateChanged={onDateChanged} {...props} />, { wrapper: InEnglish });
  await userEvent.setup().press(screen.getByRole('button'));
  return onDateChanged;
};

/**
 * This reads the latest call each time, so after a date is chosen it returns the time picker's
 * options.
 */
const dialog = () => jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
const choose = (date: Date) =>
  act(() => dialog()?.onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, date));

test('opens the date picker, then the time picker, and clamps the result', async () => {
  const onDateChanged = await open({ mode: 'datetime', minimumDate: now });
  expect(dialog()).toMatchObject({ mode: 'date' });
  await choose(new Date(2021, 2, 5, 9, 7));
  expect(dialog()).toMatchObject({ mode: 'time' });
  // 8:00 is before the minimum of 9:07, so 9:07 is reported. The single call also shows that the
  // date alone was not reported.
  await choose(new Date(2021, 2, 5, 8, 0));
  expect(onDateChanged.mock.calls).toEqual([[now]]);
});

test('starts within the limits, and changes nothing when cancelled', async () => {
  const lastBirthday = new Date(2003, 2, 5);
  const onDateChanged = await open({ maximumDate: lastBirthday });
  // Today is past the maximum, so the picker starts at the maximum instead. The lower limit is the
  // field's default.
  expect(dialog()).toMatchObject({ value: lastBirthday, minimumDate: new Date(1900, 0, 1, 12) });
  await act(() => dialog()?.onDismiss?.());
  expect(onDateChanged).not.toHaveBeenCalled();
  expect(screen.getByText('Select a date')).toBeOnTheScreen();
});

test('offers every time of the day', async () => {
  await open({ mode: 'time' });
  // The default limit of 1900 must not apply to a time.
  expect(dialog()).toMatchObject({ mode: 'time', minimumDate: undefined });
});

// The day comes first, and only the hour has no leading zero.
test.each([
  ['date', '05 / 03 / 2021'],
  ['datetime', '05 / 03 / 2021 9:07'],
] as const)('shows a %s', async (mode, text) => {
  await render(<DatePickerField value={now} mode={mode} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
