import { CELL_SETTINGS_BY_SIZE, type CellSize } from './cellSizes';

/** This builds `getItemLayout` for a list of nothing but cells, so rows need no measuring while scrolling. */
export const cellLayout = (size: CellSize, hasSeparator = true) => {
  const length = CELL_SETTINGS_BY_SIZE[size].cellMinHeight + (hasSeparator ? 1 : 0);
  return (_rows: unknown, index: number) => ({ length, offset: length * index, index });
};
