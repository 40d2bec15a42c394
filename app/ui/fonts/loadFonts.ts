import { loadAsync } from 'expo-font';

import { fonts } from '@/core/edition/layoutConstants';

/** Resolves when texts can be drawn. The files lie on the device, so that this takes no time to speak of. */
export const loadFonts = () =>
  loadAsync({
    [fonts.Raleway]: require('@expo-google-fonts/raleway/400Regular/Raleway_400Regular.ttf'),
    [fonts.RalewayLight]: require('@expo-google-fonts/raleway/300Light/Raleway_300Light.ttf'),
    [fonts.RalewayBold]: require('@expo-google-fonts/raleway/700Bold/Raleway_700Bold.ttf'),
    // A free font with the measures of Calibri.
    [fonts.Calibri]: require('@expo-google-fonts/carlito/400Regular/Carlito_400Regular.ttf'),
  });
