/*
 * Drives the reporter with a fake SDK loader through three stages: no key, a failed load, and a
 * retry that succeeds. The stages share the module's state, so their order matters.
 */
import { startBugsnag } from './bugsnag';
import { errorReporting } from './errorReporting';

jest.mock('./bugsnag', () => ({ startBugsnag: jest.fn() }));

/**
 * `setImmediate` fires after the pending promise callbacks, so a load has settled by then.
 */
const flush = () => new Promise((resolve) => setImmediate(resolve));

test('loads nothing without a key, and buffers calls until the SDK has loaded', async () => {
  const start = jest.mocked(startBugsnag);
  const config = { apiKey: '', appVersion: '1.0.0', releaseStage: 'test' };
  errorReporting.start(config);
  errorReporting.notify(new Error('unheard'));
  expect(start).not.toHaveBeenCalled();

  const calls: unknown[][] = [];
  const client = {
    notify: (error: Error) => calls.push(['notify', error.message]),
    setUser: (...user: unknown[]) => calls.push(['setUser', ...user]),
  };
  // A page that launches offline can't load the SDK, so the next call retries.
  start.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(client as never);
  errorReporting.start({ ...config, apiKey: 'key' });
  await flush();
  errorReporting.setUser('7', 'Ann Lee', 'ann@example.com');
  errorReporting.notify(new Error('told'));
  // The client arrives through a promise, so nothing has reached it yet within the same tick.
  expect(calls).toEqual([]);
  await flush();
  expect(calls).toEqual([
    ['setUser', '7', 'ann@example.com', 'Ann Lee'],
    ['notify', 'told'],
  ]);
});
