/*
 * Renders the card image outside the page, makes its img element fail with a dispatched error
 * event, and checks that the placeholder remains until a timer brings the image back.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { CardImage } from './CardImage';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

// The new attempt waits for a timer, which the test can then move forward.
jest.useFakeTimers();

test('an image that failed leaves its placeholder, and is loaded again soon', () => {
  const card = document.createElement('div');
  const image = <CardImage url="/terrace.png" placeholder="Top 10" borderRadius={15} gradientTop="45%" />;
  act(() => createRoot(card).render(image));
  act(() => void card.querySelector('img')?.dispatchEvent(new Event('error')));
  expect(card.querySelector('img')).toBeNull();
  expect(card.textContent).toBe('Top 10');
  act(() => void jest.advanceTimersByTime(10_000));
  expect(card.querySelector('img')).not.toBeNull();
});
