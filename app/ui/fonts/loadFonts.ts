import { loadAsync } from 'expo-font';

import { fonts } from '@/core/theme/fonts';

/** The font files are bundled with the app, so loading them needs no timeout. */
export const loadFonts = () =>
  loadAsync({
    [fonts.Raleway]: require('@expo-google-fonts/raleway/400Regular/Raleway_400Regular.ttf'),
    [fonts.RalewayLight]: require('@expo-google-fonts/raleway/300Light/Raleway_300Light.ttf'),
    [fonts.RalewayBold]: require('@expo-google-fonts/raleway/700Bold/Raleway_700Bold.ttf'),
    [fonts.RalewayItalic]: require('@expo-google-fonts/raleway/400Regular_Italic/Raleway_400Regular_Italic.ttf'),
    [fonts.RalewayBoldItalic]: require('@expo-google-fonts/raleway/700Bold_Italic/Raleway_700Bold_Italic.ttf'),
    // Carlito is a free font that is metric-compatible with Calibri.
    [fonts.Calibri]: require('@expo-google-fonts/carlito/400Regular/Carlito_400Regular.ttf'),
  });
