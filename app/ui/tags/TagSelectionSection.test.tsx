/*
 * Presses one chip per case while the selection stays fixed at Brunch, because the callbacks only
 * record what the section asks of its parent.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { TagSelectionSection } from './TagSelectionSection';

const items = [
  { id: '1', name: 'Brunch' },
  { id: '2', name: 'Poisson' },
];

beforeEach(() => jest.useFakeTimers());

test.each([
  ['SINGLE_TAGS_SELECTION', 'Poisson', ['reset', 'select 2']],
  ['SINGLE_TAGS_SELECTION', 'Brunch', ['reset']],
  ['MULTI_TAGS_SELECTION', 'Poisson', ['select 2']],
  ['FILTER_TYPE_SELECT', 'Brunch', ['unselect 1']],
])('%s, Brunch being selected: pressing %s calls %p', async (type, name, asked) => {
  // One list for all three callbacks keeps their order: a single selection must reset before it
  // selects, or the reset would clear the new choice.
  const calls: string[] = [];
  await render(
    <TagSelectionSection
      type={type}
      items={items}
      selectedItems={new Set(['1'])}
      onSelectItem={(id) => calls.push(`select ${id}`)}
      onUnselectItem={(id) => calls.push(`unselect ${id}`)}
      resetItems={() => calls.push('reset')}
    />,
  );
  await userEvent.setup().press(screen.getByRole('checkbox', { name }));
  expect(calls).toEqual(asked);
});
