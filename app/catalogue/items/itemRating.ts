import { numberFrom } from '@/core/numbers/mathUtils';

type Figure = number | string | null | undefined;

/** For somebody who has rated before. */
export const ratingForEditedRate = (average: number, count: number, rating: number, previous: number) => ({
  average: (count * average - previous + rating) / count,
  count,
});

export const ratingForNewRate = (average: number, count: number, rating: number) => ({
  average: (count * average + rating) / (count + 1),
  count: count + 1,
});

/** What the server will say after a rating. It sends some of its figures as texts. */
export const calculateNewRating = (average: Figure, count: Figure, rating: number, previous?: Figure) => {
  const knownCount = numberFrom(count);
  const previousRating = numberFrom(previous);
  // A count of 0 beside an earlier rating is out of date.
  return previousRating && knownCount
    ? ratingForEditedRate(numberFrom(average), knownCount, rating, previousRating)
    : ratingForNewRate(numberFrom(average), knownCount, rating);
};
