/*
 * Opens an address in a web page inside the app, with a cross in the header to close it. An
 * address that isn't a web URL gets a message instead, and until the page's code has been loaded a
 * placeholder stands in. Links that the page reports as external go to `openSafeURL`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openSafeURL } from '@/core/links/openSafeURL';
import { nativeColor } from '@/core/theme/currentTheme';
import { useTranslation } from '@/localisation/useTranslation';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderIconButton } from '@/screen/headers/HeaderIconButton';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { useBottomInset } from '@/ui/layout/useBottomInset';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';
import { createChunk, useChunk } from '@/ui/loading/chunk';
import { ChunkPlaceholder } from '@/ui/loading/ChunkPlaceholder';
import { Spinner } from '@/ui/loading/Spinner';

/**
 * Created at module level, so that every browser screen shares one chunk instead of starting a new
 * one on each render.
 */
const webPageChunk = createChunk(() => import('@/platform/WebPage'));

/** The URL may come from the server, and another scheme could run a script or read a local file. */
const isWebURL = (url: string) => /^https?:\/\/[^\s/?#]/i.test(url);

/** Shows a web page under the app's header. */
export const WebBrowser = () => {
  const { navigationParams } = useBaseScreen<'web-browser'>();
  const { url, title } = navigationParams;
  const { t } = useTranslation();
  // Starts as true and is only ever cleared, so the spinner covers the first load and doesn't come
  // back for later ones.
  const [isLoading, setIsLoading] = useState(true);
  const { content } = useChunk(webPageChunk);
  // Few pages keep clear of the system's bar, which would cover their last lines.
  const paddingBottom = useBottomInset();
  if (!isWebURL(url)) {
    return <EmptyMessage icon="link" message={t('web_page_not_available')} style={styles.page} />;
  }
  if (!content) return <ChunkPlaceholder chunk={webPageChunk} />;
  const { WebPage } = content;
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <WebPage url={url} title={title} onLoad={() => setIsLoading(false)} onExternalLink={openSafeURL} />
      {isLoading && <Spinner size="large" style={styles.loader} />}
    </View>
  );
};

WebBrowser.navigationOptions = createLocalizedNavigationOptions<'web-browser'>(
  ({ navigation, route }, t) => ({
    title: route.params?.title,
    // This removes the navigator's own back button, so the cross on the right is the header's one
    // way out.
    headerLeft: () => null,
    headerRight: () => (
      <HeaderIconButton
        icon="cross"
        accessibilityLabel={t('accessibility_close')}
        onPress={() => navigation.pop()}
      />
    ),
  }),
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: nativeColor('surface') },
  loader: { ...StyleSheet.absoluteFill },
});
