/** The label is above the value, and both take the full width. */
export const FULL_COL_DISPLAY_TYPE = 'FULL_COL';
/** The label and the value are side by side. */
export const SPLIT_COL_DISPLAY_TYPE = 'SPLIT_COL';

export type DisplayType = typeof FULL_COL_DISPLAY_TYPE | typeof SPLIT_COL_DISPLAY_TYPE;

/** The keys are the server's names. */
export const DISPLAY_TYPES_MAP: { readonly [serverName: string]: DisplayType | undefined } = {
  full_col: FULL_COL_DISPLAY_TYPE,
  split_col: SPLIT_COL_DISPLAY_TYPE,
};
