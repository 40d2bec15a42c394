/** The server gives each section and attribute a position, but sends them unsorted. */
export const inDisplayOrder = <Part extends { displayOrder: number }>(parts: readonly Part[]) =>
  [...parts].sort((a, b) => a.displayOrder - b.displayOrder);
