/** A point on the earth, in degrees. */
export type Coordinates = {
  latitude: number;
  longitude: number;
};
