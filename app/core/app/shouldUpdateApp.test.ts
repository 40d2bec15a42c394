/*
 * Tests the comparison of versions, including missing segments and unknown versions.
 */
import { device } from '@/platform/device';

import { shouldUpdateApp } from './shouldUpdateApp';

test.each([
  ['1.9.3', '1.10.0', true],
  ['1.10.0', '1.9.0', false],
  ['1.9.3', '1.9.3', false],
  ['1.9', '1.9.0', false],
  ['1.9', '1.9.1', true],
  ['1.9.3', undefined, false],
  ['', '1.0.0', false],
])('installed "%s", minimum "%s": %s', (installed, android, isTooOld) => {
  // The high iOS minimum would break the rows that expect false if it were read.
  jest.spyOn(device, 'getVersion').mockReturnValue(installed);
  expect(shouldUpdateApp({ ios: '99.0.0', android })).toBe(isTooOld);
});
