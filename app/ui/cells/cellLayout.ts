import { CELL_SETTINGS_BY_SIZE, type CellSize } from './cellSizes';

/** Of a list of cells alone, for `getItemLayout`: with known places nothing has to be measured while scrolling. */
export const cellLayout = (size: CellSize, hasSeparator = true) => {
  const length = CELL_SETTINGS_BY_SIZE[size].cellMinHeight + (hasSeparator ? 1 : 0);
  return (_rows: unknown, index: number) => ({ length, offset: length * index, index });
};
