/*
 * Chooses between the gallery's menu and a single page of samples, according to the query the
 * window was opened with. Texts are registered when the module loads, and the fonts are awaited
 * before anything is drawn. Both views sit under a minimal store and the safe area provider, which
 * the real components expect around them.
 */
import { use, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { nativeColor } from '@/core/theme/currentTheme';
import { laterCatalogues } from '@/localisation/catalogues/laterCatalogues';
import { addBuiltInTexts } from '@/localisation/i18n';

import { fontsReady } from '../fonts/fontsReady';
import { themeAlerts } from '../popups/themeAlerts';
import { Typography } from '../text/Typography';
import { GalleryMenu } from './GalleryMenu';
import type { GalleryPage } from './GalleryPage';
import { galleryPages } from './galleryPages';
import { galleryQuery } from './galleryQuery';

// Runs on import, before the first render, so that the samples can find these texts.
addBuiltInTexts(laterCatalogues);

/** The locale is the only state that the kit reads from the store. */
const store = createStore(() => ({ currentLocale: galleryQuery.locale }));

/** The gallery renders the app's real components in each of their states. */
export const ComponentGallery = () => {
  // Suspends the component until the fonts have loaded, so a Suspense boundary above shows its
  // fallback meanwhile.
  use(fontsReady());
  // Passed directly as the effect, so it runs after mounting; if it returns a function, React
  // calls that on unmounting.
  useEffect(themeAlerts, []);
  // A missing or unknown title finds no page and leads to the menu.
  const page = galleryPages.find(({ title }) => title === galleryQuery.page);
  return (
    <SafeAreaProvider>
      <Provider store={store}>{page ? <States page={page} /> : <GalleryMenu />}</Provider>
    </SafeAreaProvider>
  );
};

/**
 * `render` is renamed to `State` because JSX treats a capitalised name as a component, which lets
 * it use hooks. The state's name is key and test id at once, so names must be unique within a
 * page.
 */
const States = ({ page }: { page: GalleryPage }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.states}>
    {page.states.map(({ name, render: State }) => (
      <View key={name} style={styles.state} testID={name}>
        <Typography variant="caption" color="grey-text-disabled" style={styles.name}>
          {name}
        </Typography>
        <State />
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: nativeColor('surface') },
  states: { padding: 16, gap: 28 },
  state: { gap: 10 },
  name: { paddingBottom: 4, borderBottomWidth: 1, borderColor: nativeColor('grey-extra-light') },
});
