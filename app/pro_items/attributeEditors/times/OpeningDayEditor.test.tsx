/*
 * Presses the remove button of an interval in OpeningDayEditor and compares what is reported to
 * the parent. The cases cover the first of two intervals, the second and an only one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { OpeningDayEditor } from './OpeningDayEditor';
import { timeOfDay } from './timeOfDay';

const morning = { time_1_from: timeOfDay(9, 0), time_1_to: timeOfDay(12, 0) };
const wholeDay = { ...morning, time_2_from: timeOfDay(14, 0), time_2_to: timeOfDay(18, 0) };
/**
 * These are the hours of the second interval under the keys of the first, as they must be once it
 * has moved up.
 */
const afternoon = { time_1_from: wholeDay.time_2_from, time_1_to: wholeDay.time_2_to };

// The hours in the name tell the app's rule for double presses that the next interval has moved up.
test.each([
  ['the first of two intervals moves the second up', wholeDay, '09:00 - 12:00', afternoon],
  ['the second interval keeps the first', wholeDay, '14:00 - 18:00', morning],
  ['the only interval closes the day', morning, '09:00 - 12:00', {}],
])('removing %s', async (_, openingHours, hours, expected) => {
  const onChange = jest.fn();
  await render(
    <OpeningDayEditor label="Lundi" openingHours={openingHours} onChangeOpeningHours={onChange} />,
    { wrapper: InEnglish },
  );
  await fireEvent.press(screen.getByRole('button', { name: `Remove these hours ${hours}` }));
  // The strict comparison demands a single call and also fails on leftover keys that are set to
  // undefined.
  expect(onChange.mock.calls).toStrictEqual([[expected]]);
});
