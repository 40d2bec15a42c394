/*
 * Checks how a coordinator treats the parts registered with it: duplicates, parts that can't
 * animate, failures, missing promises and removal.
 */
import { defaultLogger } from '@/core/logging/logger';

import { AnimationsCoordinator } from './AnimationsCoordinator';

test('animates all components in, and a failing one does not block the others', async () => {
  const log = jest.spyOn(defaultLogger, 'log').mockImplementation();
  const coordinator = new AnimationsCoordinator();
  // The real resolver is stored here once `slow.animateIn` runs, so `end` has an effect only after
  // the entrance has started.
  let end = () => undefined as void;
  const slow = { animateIn: jest.fn(() => new Promise<void>((resolve) => (end = resolve))) };
  const failing = { animateIn: jest.fn(() => Promise.reject(new Error('gone'))) };
  const throwing = {
    animateIn: () => {
      throw new Error('broken');
    },
  };
  const silent = { animateIn: jest.fn() };
  // The second `slow` must be ignored, and null and `{}` skipped because they have no `animateIn`.
  // `throwing` fails synchronously, which the async callback in the coordinator turns into a
  // rejection.
  [slow, slow, null, {}, throwing, failing, silent].forEach(coordinator.addComponent);

  const hasEnded = jest.fn();
  const entrance = coordinator.animateIn().then(hasEnded);
  // No await is needed before this, because the coordinator calls the parts synchronously. Only
  // `silent` is logged: `failing` does return a promise, and `throwing` never gets as far as that
  // check.
  for (const { animateIn } of [slow, failing, silent]) expect(animateIn).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith(
    "WARNING :: Animation method didn't return a promise!",
    silent,
    'animateIn',
  );

  await Promise.resolve();
  expect(hasEnded).not.toHaveBeenCalled();
  end();
  await entrance;
});

test('unregisters a component when it unmounts', async () => {
  const coordinator = new AnimationsCoordinator();
  const component = { animateOut: jest.fn(async () => undefined) };
  const leave = coordinator.addComponent(component);
  leave();
  await coordinator.animateOut();
  expect(component.animateOut).not.toHaveBeenCalled();
});
