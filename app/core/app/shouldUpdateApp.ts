import { device } from '@/platform/device';

import { platform } from '../edition/layoutConstants';

const partsOf = (version: string) => version.split('.').map((part) => parseInt(part, 10) || 0);

/** Part by part as numbers: 1.10.0 is newer than 1.9.3. A missing part counts as 0. */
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

/** Whether the server no longer speaks to the installed version. */
export const shouldUpdateApp = (minimumVersions: MinimumVersions) => {
  const minimum = minimumVersions[platform];
  const installed = device.getVersion();
  return !!minimum && !!installed && isNewer(minimum, installed);
};
