import { fonts } from '@/core/theme/fonts';

/** On phones each face is a family of its own, where `fontStyle` would find no italic one. */
export const italicStyles = {
  regular: { fontFamily: fonts.RalewayItalic },
  bold: { fontFamily: fonts.RalewayBoldItalic },
} as const;
