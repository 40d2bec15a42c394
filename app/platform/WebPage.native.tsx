import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage';

const isPage = (url: string) => /^(https?|about):/i.test(url);

export const WebPage = ({ url, title, onLoad, onExternalLink }: WebPageProps) => (
  <WebView
    source={{ uri: url }}
    // The WebView would pass any URL outside this list to the system, which could launch any app.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={(request) => {
      if (isPage(request.url)) return true;
      onExternalLink(request.url);
      return false;
    }}
    onOpenWindow={({ nativeEvent }) => onExternalLink(nativeEvent.targetUrl)}
    aria-label={title}
    onLoadEnd={onLoad}
  />
);
