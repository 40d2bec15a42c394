import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { buildWeb, installPackages, precompress, requireNode, root, webRoot } from './prepare.mjs';

requireNode();
installPackages();
await precompress(await buildWeb());

// Expo has read this file for the build. The server needs it for its port and the app's client credentials.
const settingsFile = join(root, '.env');
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

// The server prints its own URL, or the reason why it can't start.
const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', webRoot], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
