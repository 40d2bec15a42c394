type OptionalList = readonly unknown[] | null | undefined;

/** Compares loosely, so 1 equals "1". A missing list equals nothing, not even another missing list. */
export const arraysAreEqual = (a: OptionalList, b: OptionalList) =>
  !!a && !!b && a.length === b.length && a.every((element, index) => element == b[index]);
