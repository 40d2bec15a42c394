type OptionalList = readonly unknown[] | null | undefined;

/** Whether both lists are there and hold the same elements in the same order. A number equals its decimal text. */
export const arraysAreEqual = (a: OptionalList, b: OptionalList) =>
  !!a && !!b && a.length === b.length && a.every((element, index) => element == b[index]);
