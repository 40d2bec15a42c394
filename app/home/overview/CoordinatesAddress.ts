/**
 * Turns the server's address record into an object with the app's own field names. `fromJSON`
 * passes the values on unchanged, so a null district stays null.
 */
type ServerAddressPoint = {
  id: number;
  lat: number;
  lng: number;
  city_id: number;
  country_id: number;
  district_id: number | null;
};

/** This is the server's address for a point on the map. */
export class CoordinatesAddress {
  constructor(
    readonly id: number,
    readonly latitude: number,
    readonly longitude: number,
    readonly cityID: number,
    readonly countryID: number,
    readonly districtID: number | null,
  ) {}

  static fromJSON({ id, lat, lng, city_id, country_id, district_id }: ServerAddressPoint) {
    // The arguments are plain numbers, so the compiler won't notice two that are swapped.
    return new CoordinatesAddress(id, lat, lng, city_id, country_id, district_id);
  }
}
