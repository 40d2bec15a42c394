import { maxDistanceToShowInMapInMeters } from '@/core/edition/appConfig';

/** Where each band ends, in metres. Lists show what lies in a nearer band first, whatever its rating. */
export const GROUP_DISTANCES_ARRAY: readonly number[] = [1, 2, 3].map(
  (band) => band * maxDistanceToShowInMapInMeters,
);

/** As the server takes the bands: "0:3000,3000:6000,6000:9000". */
export const generateGroupDistances = () =>
  GROUP_DISTANCES_ARRAY.map((end, band) => `${GROUP_DISTANCES_ARRAY[band - 1] ?? 0}:${end}`).join(',');

/** Beyond the last band, or without a distance, it is the number of bands. */
export const distanceBandOf = (distance?: number | null) => {
  const band = GROUP_DISTANCES_ARRAY.findIndex((end) => distance != null && distance < end);
  return band === -1 ? GROUP_DISTANCES_ARRAY.length : band;
};
