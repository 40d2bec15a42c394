import { maxDistanceToShowInMapInMeters } from '@/core/edition/appConfig';

/** These are the bands' upper limits in metres. Lists sort by band first, whatever the rating. */
export const GROUP_DISTANCES_ARRAY: readonly number[] = [1, 2, 3].map(
  (band) => band * maxDistanceToShowInMapInMeters,
);

/** The server takes the bands as "0:3000,3000:6000,6000:9000". */
export const generateGroupDistances = () =>
  GROUP_DISTANCES_ARRAY.map((end, band) => `${GROUP_DISTANCES_ARRAY[band - 1] ?? 0}:${end}`).join(',');

/** Returns the number of bands for a missing distance or one beyond the last band. */
export const distanceBandOf = (distance?: number | null) => {
  const band = GROUP_DISTANCES_ARRAY.findIndex((end) => distance != null && distance < end);
  return band === -1 ? GROUP_DISTANCES_ARRAY.length : band;
};
