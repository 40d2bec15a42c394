/*
 * Checks that the native local server URL takes its host from the bundle's URL, and falls back to
 * localhost when that is no web address.
 */
import type { TurboModuleRegistry as Registry } from 'react-native';

import type * as LocalServer from './localServer';

test.each([
  ['http://10.0.2.2:8081/index.bundle?platform=android', 'http://10.0.2.2:4000/'],
  ['assets://index.android.bundle', 'http://localhost:4000/'],
])('a bundle loaded from %s uses the server at %s', (scriptURL, expected) => {
  // The URL is computed while the module loads, so each case needs a fresh registry with the spy
  // in place first.
  jest.isolateModules(() => {
    const { TurboModuleRegistry } = jest.requireActual<{ TurboModuleRegistry: typeof Registry }>(
      'react-native',
    );
    jest.spyOn(TurboModuleRegistry, 'getEnforcing').mockReturnValue({ getConstants: () => ({ scriptURL }) });
    const { localServerURL } = jest.requireActual<typeof LocalServer>('./localServer');
    expect(localServerURL).toBe(expected);
  });
});
