/** Text follows the system's font size up to this factor, beyond which the layouts would break. */
export const MAX_FONT_SCALE = 1.1;
