import { spawn } from 'node:child_process';

import { installPackages, requireNode, root } from './prepare.mjs';

requireNode();
installPackages();

/** Shows every component of the kit in its states, with hot reloading. */
const expo = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--port', process.env.PORT ?? '8082'],
  { cwd: root, stdio: 'inherit', env: { ...process.env, APP_ENTRY: 'app/ui/gallery/index' } },
);
expo.on('exit', (code) => process.exit(code ?? 1));
