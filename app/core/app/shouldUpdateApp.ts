import { device } from '@/platform/device';

import { platform } from '../edition/layoutConstants';

const partsOf = (version: string) => version.split('.').map((part) => parseInt(part, 10) || 0);

/** Compares segments as numbers, so 1.10.0 is newer than 1.9.3. A missing segment counts as 0. */
const isNewer = (version: string, than: string) => {
  const [parts, others] = [partsOf(version), partsOf(than)];
  const length = Math.max(parts.length, others.length);
  for (let index = 0; index < length; index++) {
    const difference = (parts[index] ?? 0) - (others[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
};

type MinimumVersions = { ios?: string | null; android?: string | null };

/** Returns true when the installed version is older than the server's minimum. */
export const shouldUpdateApp = (minimumVersions: MinimumVersions) => {
  const minimum = minimumVersions[platform];
  const installed = device.getVersion();
  return !!minimum && !!installed && isNewer(minimum, installed);
};
