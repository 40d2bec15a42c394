import { isIOS } from '../edition/layoutConstants';

/** iOS and Android know the same font under different family names. */
export const fonts = {
  Macho: isIOS ? 'Macho-Regular' : 'Macho',
  MachoLight: isIOS ? 'Macho-Light' : 'Macho Light',
  MachoMedium: isIOS ? 'Macho-Medium' : 'Macho Medium',
  Calibri: 'Calibri',
  CalibriLight: isIOS ? 'Calibri-Light' : 'Calibri Light',
  CalibriBold: isIOS ? 'Calibri-Bold' : 'Calibri Bold',
  Raleway: 'Raleway-Regular',
  RalewayLight: 'Raleway-Light',
  RalewayBold: 'Raleway-Bold',
  RalewayItalic: 'Raleway-Italic',
  RalewayBoldItalic: 'Raleway-BoldItalic',
};
