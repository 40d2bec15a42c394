/** Text grows with the reader's setting, up to this factor: beyond it the layouts would break. */
export const MAX_FONT_SCALE = 1.1;
