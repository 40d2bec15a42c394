import { createAdaptorServer } from '@hono/node-server';
import { Server } from 'node:http';
import path from 'node:path';

import { createApp } from './createApp';
import { serveRealtime } from './realtime/serveRealtime';
import { persistWorld } from './world/persistWorld';
import { World } from './world/World';

const FOLDER = path.join(__dirname, '..', '.cache', 'server');

type Options = {
  /** Port 0 picks any free port. */
  port: number;
  /** By default other devices can't connect. "0.0.0.0" opens the server to the network. */
  host?: string;
  /** The web build in this folder is served from the same origin. */
  webRoot?: string;
  /** A fresh server starts from the demo data and persists nothing, as tests need. */
  fresh?: boolean;
};

export type RunningServer = { url: string; close: () => Promise<void> };

/** Rejects with the code "EADDRINUSE" when the port is taken. */
export const startServer = ({
  port,
  host = '127.0.0.1',
  webRoot,
  fresh = false,
}: Options): Promise<RunningServer> => {
  const persisted = fresh ? undefined : persistWorld(FOLDER);
  const world = persisted?.world ?? new World();
  const app = createApp(world, { webRoot, onChange: persisted?.scheduleSave });
  const server = createAdaptorServer({ fetch: app.fetch });
  if (!(server instanceof Server)) throw new Error('Only an HTTP/1 server is supported.');
  // Node's own clients don't repeat a request whose idle connection the server closes just as it is reused.
  if (fresh) server.keepAliveTimeout = 0;
  const closeSockets = serveRealtime(server, world);

  const close = async () => {
    const closed = new Promise((resolve) => server.close(resolve));
    server.closeAllConnections();
    closeSockets();
    await closed;
    await persisted?.save();
  };
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => {
      const address = server.address();
      const actualPort = typeof address === 'object' && address ? address.port : port;
      resolve({ url: `http://localhost:${actualPort}`, close });
    });
  });
};
