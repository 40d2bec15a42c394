import type { CSSProperties } from 'react';

import type { WebPageProps } from './WebPage';

const PERMISSIONS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** A same-origin page with `allow-same-origin` could escape the sandbox and reach into the app. */
const sandboxFor = (url: string) =>
  new URL(url, window.location.href).origin === window.location.origin
    ? PERMISSIONS
    : `${PERMISSIONS} allow-same-origin`;

const frame: CSSProperties = { flex: 1, border: 0 };

export const WebPage = ({ url, title, onLoad }: WebPageProps) => (
  <iframe src={url} title={title} sandbox={sandboxFor(url)} onLoad={onLoad} style={frame} />
);
