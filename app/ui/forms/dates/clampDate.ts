/**
 * Limits a date to an optional range, returning the limit itself when the date lies outside. The
 * minimum is checked first.
 */
export const clampDate = (date: Date, minimum?: Date, maximum?: Date) => {
  if (minimum && date < minimum) return minimum;
  return maximum && date > maximum ? maximum : date;
};
