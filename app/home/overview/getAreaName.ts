import type { Coordinates } from '@/core/distance/Coordinates';
import { getAddressFromLocation } from '@/core/location/locationApi';

/** Resolves to the name of the district or town around a point, or to undefined when there is none. */
export const getAreaName = async ({ latitude, longitude }: Coordinates) => {
  const { results = [] } = await getAddressFromLocation(latitude, longitude);
  const area = results.find(({ types }) => types.includes('political') && !types.includes('neighborhood'));
  return area?.formatted_address.split(',')[0];
};
