/** A browser slants any face by itself. */
const slanted = { fontStyle: 'italic' } as const;

export const italicStyles = { regular: slanted, bold: slanted };
