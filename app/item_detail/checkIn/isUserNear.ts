import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { radiusToAllowCheckInInMeters } from '@/core/edition/appConfig';
import type { UserLocationService } from '@/core/location/UserLocationService';

/** Tells whether the user is close enough to check in. It rejects when the position can't be read. */
export const isUserNear = async ({ coordinates }: ItemPropType, locationService: UserLocationService) =>
  !!coordinates && (await locationService.straightLineDistanceTo(coordinates)) < radiusToAllowCheckInInMeters;
