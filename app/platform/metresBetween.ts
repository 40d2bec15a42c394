type Point = { latitude: number; longitude: number };

const METRES_PER_DEGREE = 111_195;

/** This flat-earth approximation is accurate enough for comparisons with a threshold of up to some 100 km. */
export const metresBetween = (a: Point, b: Point) => {
  const eastwards = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return METRES_PER_DEGREE * Math.hypot(a.latitude - b.latitude, eastwards);
};
