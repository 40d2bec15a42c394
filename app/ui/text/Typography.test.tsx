import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { AnimatedComponent } from '../animation/useAnimations';
import { Typography, type TypographyProps } from './Typography';

test.each<[string, TypographyProps, string]>([
  ['is black by itself', {}, 'black'],
  ['takes the palette', { color: 'links' }, '#006b35'],
  ['is grey when disabled', { color: 'links', disabled: true }, '#938e8e'],
  ['obeys the style', { disabled: true, style: { color: 'red' } }, 'red'],
  ['obeys a raw colour first', { nativeColor: 'blue', disabled: true, style: { color: 'red' } }, 'blue'],
])('%s', async (_, props, color) => {
  await render(<Typography {...props}>Lyon</Typography>);
  expect(screen.getByText('Lyon')).toHaveStyle({ color });
});

test('waits unseen for its entrance only when others come first', async () => {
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

test('a text that can be pressed is a button', async () => {
  const onPress = jest.fn();
  await render(<Typography onPress={onPress}>Voir plus</Typography>);
  await fireEvent.press(screen.getByRole('button', { name: 'Voir plus' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
