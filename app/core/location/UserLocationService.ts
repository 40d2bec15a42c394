import { type Geolocation, geolocation } from '@/platform/geolocation';

import type { Coordinates } from '../distance/Coordinates';
import { getDistanceBetweenCoordinatesInMeters } from '../distance/getDistanceBetweenCoordinatesInMeters';
import { checkLocationEnabled, requestLocationPermission } from './locationPermission';

/** The permission was granted, but the device could not determine its position. */
export class NoUserLocationError extends Error {
  constructor(message = 'Error getting the user current location', options?: ErrorOptions) {
    super(message, options);
    this.name = 'NoUserLocationError';
  }
}

/** Gets the user's position. Create a new instance for each use. */
export class UserLocationService {
  constructor(
    private readonly locationFetcher: Pick<Geolocation, 'getCurrentPosition'>,
    private readonly locale: string,
    /** When true, the user is asked to switch on disabled location services. */
    private readonly showAndroidSettingsDialog: boolean,
  ) {}

  static default(locale: string, showAndroidSettingsDialog = true) {
    return new UserLocationService(geolocation, locale, showAndroidSettingsDialog);
  }

  async _getCurrentUserLocation() {
    return (await this.getPosition()).coords;
  }

  private async getPosition() {
    await requestLocationPermission();
    await checkLocationEnabled(this.locale, this.showAndroidSettingsDialog);
    return this._getCurrentPositionPromise();
  }

  private async _getCurrentPositionPromise() {
    try {
      return await this.locationFetcher.getCurrentPosition({ enableHighAccuracy: false });
    } catch (cause) {
      throw new NoUserLocationError(undefined, { cause });
    }
  }

  /** Resolves to the distance in metres. An approximate position counts as none. */
  async straightLineDistanceTo(point: Coordinates) {
    const { coords, isApproximate } = await this.getPosition();
    if (isApproximate) throw new NoUserLocationError('The position is only approximate');
    return getDistanceBetweenCoordinatesInMeters(coords, point);
  }
}
