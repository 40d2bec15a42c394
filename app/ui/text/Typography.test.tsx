import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { AnimatedComponent } from '../animation/useAnimations';
import { Typography, type TypographyProps } from './Typography';

test.each<[string, TypographyProps, string]>([
  ['is black by default', {}, 'black'],
  ['uses a theme colour', { color: 'links' }, '#006b35'],
  ['is grey when disabled', { color: 'links', disabled: true }, '#726d6d'],
  ['lets the style override the colour', { disabled: true, style: { color: 'red' } }, 'red'],
  [
    'lets nativeColor override everything',
    { nativeColor: 'blue', disabled: true, style: { color: 'red' } },
    'blue',
  ],
])('%s', async (_, props, color) => {
  await render(<Typography {...props}>Lyon</Typography>);
  expect(screen.getByText('Lyon')).toHaveStyle({ color });
});

test('starts hidden only with an animation order above 0', async () => {
  const ref = createRef<AnimatedComponent>();
  await render(
    <>
      <Typography animationOrder={0}>first</Typography>
      <Typography ref={ref} animationOrder={1}>
        second
      </Typography>
    </>,
  );
  expect(screen.getByText('first')).toHaveStyle({ opacity: 1 });
  expect(screen.getByText('second')).toHaveStyle({ opacity: 0 });
  expect(ref.current?.animateIn).toBeDefined();
});

test('pressable text has the button role', async () => {
  const onPress = jest.fn();
  await render(<Typography onPress={onPress}>Voir plus</Typography>);
  await fireEvent.press(screen.getByRole('button', { name: 'Voir plus' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
