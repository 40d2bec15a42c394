/*
 * Checks how a button behaves and looks while it is disabled or loading. Each test renders it
 * through `show`, which finds it by role and accessible name.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button, type ButtonProps } from './Button';

/**
 * The given props are spread last and can override the defaults. `getByRole` throws when the name
 * is missing, so each caller also checks that the button keeps it, even while a loader is shown.
 */
const show = async (props: Partial<ButtonProps>) => {
  const onPress = jest.fn();
  await render(<Button {...({ text: 'Valider', onPress, ...props } as ButtonProps)} />);
  return { onPress, button: screen.getByRole('button', { name: 'Valider' }) };
};

test.each<Partial<ButtonProps>>([
  { disabled: true },
  { loading: true },
  { loading: true, replaceWithLoader: true },
])('ignores presses and keeps its accessible name: %p', async (props) => {
  const { button, onPress } = await show(props);
  await fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});

test('a disabled outline is blended with the background colour', async () => {
  const { button } = await show({
    type: 'outlined',
    disabled: true,
    color: 'primary',
    surfaceColor: 'onPrimary',
  });
  // The border and the title must get the same solid colour, and the background stays that of the
  // surface.
  const grey = 'rgb(76, 76, 76)';
  expect(button).toHaveStyle({ borderColor: grey, backgroundColor: 'rgb(255, 255, 255)' });
  expect(screen.getByText('Valider')).toHaveStyle({ color: grey });
});

test('a disabled fill is dimmed, its title is not', async () => {
  const { button } = await show({ disabled: true, surfaceOpacity: 0.5 });
  // This is the brand colour at 35% opacity over white.
  expect(button).toHaveStyle({ backgroundColor: 'rgb(165, 203, 184)' });
  // The title keeps its full colour, so the dimming has to be in the background colour and not in
  // an opacity over the whole button.
  expect(screen.getByText('Valider')).toHaveStyle({ color: 'white' });
});
