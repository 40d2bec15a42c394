import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage';

export const WebPage = ({ url, title, onLoad }: WebPageProps) => (
  <WebView
    source={{ uri: url }}
    originWhitelist={['https://*', 'http://*']}
    aria-label={title}
    onLoadEnd={onLoad}
  />
);
