import { fireEvent, render, screen } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { OpeningDayEditor } from './OpeningDayEditor';
import { timeOfDay } from './timeOfDay';

const morning = { time_1_from: timeOfDay(9, 0), time_1_to: timeOfDay(12, 0) };
const wholeDay = { ...morning, time_2_from: timeOfDay(14, 0), time_2_to: timeOfDay(18, 0) };
const afternoon = { time_1_from: wholeDay.time_2_from, time_1_to: wholeDay.time_2_to };

test.each([
  ['the first of two intervals moves the second up', wholeDay, 0, afternoon],
  ['the second interval keeps the first', wholeDay, 1, morning],
  ['the only interval closes the day', morning, 0, {}],
])('removing %s', async (_, openingHours, row, expected) => {
  const onChange = jest.fn();
  await render(
    <OpeningDayEditor label="Lundi" openingHours={openingHours} onChangeOpeningHours={onChange} />,
    { wrapper: InEnglish },
  );
  const remove = screen.getAllByRole('button', { name: 'Remove these hours' })[row];
  if (remove) await fireEvent.press(remove);
  expect(onChange.mock.calls).toStrictEqual([[expected]]);
});
