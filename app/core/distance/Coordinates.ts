/** Both values are in degrees. */
export type Coordinates = {
  latitude: number;
  longitude: number;
};
