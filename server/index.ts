import { serve } from '@hono/node-server';
import type { AddressInfo } from 'node:net';

import { createApp } from './createApp';
import { World } from './World';

type Options = {
  port: number;
  /** The built app, to serve it from the same address. */
  webRoot?: string;
  /** Starts from the demo data and keeps nothing: for tests. */
  fresh?: boolean;
};

export const startServer = ({ port }: Options): Promise<{ url: string; close: () => Promise<void> }> =>
  new Promise((resolve, reject) => {
    const app = createApp(new World());
    const server = serve({ fetch: app.fetch, port }, (info: AddressInfo) => {
      resolve({
        url: `http://localhost:${info.port}`,
        close: () => new Promise((closed) => server.close(() => closed())),
      });
    });
    server.once('error', reject);
  });
