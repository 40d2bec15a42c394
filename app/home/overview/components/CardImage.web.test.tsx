import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { CardImage } from './CardImage';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('an image that failed is loaded again when the network returns', () => {
  const card = document.createElement('div');
  act(() => createRoot(card).render(<CardImage url="/terrace.png" borderRadius={15} gradientTop="45%" />));
  act(() => void card.querySelector('img')?.dispatchEvent(new Event('error')));
  expect(card.querySelector('img')).toBeNull();
  act(() => void window.dispatchEvent(new Event('online')));
  expect(card.querySelector('img')).not.toBeNull();
});
