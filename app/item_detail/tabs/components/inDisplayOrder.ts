/** The server says where each part of a page stands, but sends them in any order. */
export const inDisplayOrder = <Part extends { displayOrder: number }>(parts: readonly Part[]) =>
  [...parts].sort((a, b) => a.displayOrder - b.displayOrder);
