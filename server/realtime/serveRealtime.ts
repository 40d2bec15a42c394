import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';

import type { World } from '../world/World';
import { hubOf } from './RealtimeHub';

/** The hosted service has the same limit. */
const MAX_FRAME_BYTES = 10_240;

/** Accepts WebSockets on the HTTP server's port. The returned function closes them all. */
export const serveRealtime = (server: Server, world: World) => {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME_BYTES });
  server.on('upgrade', (request, stream, head) => {
    if (!request.url?.startsWith('/app/')) stream.destroy();
    else sockets.handleUpgrade(request, stream, head, (socket) => hubOf(world).accept(socket));
  });
  return () => {
    sockets.close();
    sockets.clients.forEach((socket) => socket.terminate());
  };
};
