/** Unlike `%`, this never returns a negative result for a positive divisor. */
export const mod = (value: number, divisor: number) => ((value % divisor) + divisor) % divisor;

/** A count above `max` becomes a text such as "+99". */
export const cappedCount = (count: number, max = 99) => (count > max ? `+${max}` : count);

/** Formats as "1st", "2nd" or "11th". */
export const ordinalOf = (number: number) => {
  const isTeen = Math.floor(number / 10) % 10 === 1;
  const suffix = isTeen ? undefined : ['th', 'st', 'nd', 'rd'][number % 10];
  return `${number}${suffix ?? 'th'}`;
};

/** Multiplies by a power of ten without floating-point error. */
const shift = (value: number, decimals: number) => {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + decimals}`);
};

/** Rounds halves up: 1.005 becomes 1.01, and -2.5 becomes -2. */
export const round = (value: number, decimals: number) =>
  shift(Math.round(shift(value, decimals)), -decimals);

/** The server sends some numbers as strings. A missing or non-numeric value counts as 0. */
export const numberFrom = (value: unknown) => Number.parseFloat(String(value)) || 0;
