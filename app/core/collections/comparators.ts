/** These give each key its direction in a multi-key sort. */
export const COMPARATOR_MODE_ASC = 1;
export const COMPARATOR_MODE_DESC = -1;

export const compareAsc = <Value>(a: Value, b: Value) => (a < b ? -1 : a > b ? 1 : 0);

export const compareDesc = <Value>(a: Value, b: Value) => compareAsc(b, a);
