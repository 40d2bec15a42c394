import { spawn } from 'node:child_process';

import { buildWeb, installPackages, precompress, requireNode, root, webRoot } from './prepare.mjs';

requireNode();
installPackages();
await precompress(await buildWeb());

// The server prints its own URL, or the reason why it can't start.
const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', webRoot], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
