import { spawn } from 'node:child_process';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** `npm run gallery` shows the component kit while you work on it; `npm run gallery -- --build` leaves it in dist/gallery. */
const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const isBuild = process.argv.includes('--build');
const command = isBuild
  ? ['export', '--platform', 'web', '--output-dir', join(root, 'dist/gallery')]
  : ['start', '--web', '--port', process.env.PORT ?? '8082'];

const expo = spawn(process.execPath, [join(root, 'node_modules/expo/bin/cli'), ...command], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, APP_ENTRY: 'app/ui/gallery/index' },
});
expo.on('exit', (code) => process.exit(code ?? 1));
