import { numberFrom } from '@/core/numbers/mathUtils';

type Numeric = number | string | null | undefined;

/** Replaces the user's previous rating in the average. */
export const ratingForEditedRate = (average: number, count: number, rating: number, previous: number) => ({
  average: (count * average - previous + rating) / count,
  count,
});

export const ratingForNewRate = (average: number, count: number, rating: number) => ({
  average: (count * average + rating) / (count + 1),
  count: count + 1,
});

/** Predicts the server's rating for an optimistic update. The server sends some numbers as strings. */
export const calculateNewRating = (average: Numeric, count: Numeric, rating: number, previous?: Numeric) => {
  const knownCount = numberFrom(count);
  const previousRating = numberFrom(previous);
  // A count of 0 together with a previous rating is stale.
  return previousRating && knownCount
    ? ratingForEditedRate(numberFrom(average), knownCount, rating, previousRating)
    : ratingForNewRate(numberFrom(average), knownCount, rating);
};
