import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { router } from './http/Context';
import { notFound } from './http/HttpError';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=UTF-8',
  '.js': 'text/javascript; charset=UTF-8',
  '.css': 'text/css; charset=UTF-8',
  '.json': 'application/json; charset=UTF-8',
  '.map': 'application/json; charset=UTF-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.webmanifest': 'application/manifest+json',
};
const COMPRESSIBLE = /text|json|svg|ttf|javascript/;

/** These file names contain a content hash, so the files are immutable. */
const HASHED = /[.-][0-9a-f]{20,}\./;

const encodings = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
};

/** Each file is compressed once and cached until a build changes it. */
const compressed = new Map<string, Promise<Buffer>>();

/** Resolves a URL path inside the root, and guards against path traversal. */
const fileFor = (root: string, urlPath: string) => {
  try {
    return path.join(root, path.normalize(`/${decodeURIComponent(urlPath)}`));
  } catch {
    throw notFound();
  }
};

const isFile = async (file: string) => (await stat(file).catch(() => undefined))?.isFile() ?? false;

/** Serves the web build. Deep links fall back to index.html, and the app routes them. */
export const webApp = (root: string) =>
  router().get('*', async (c) => {
    const requested = fileFor(root, c.req.path);
    const found = await isFile(requested);
    if (!found && path.extname(requested) && !c.req.header('Accept')?.includes('text/html')) throw notFound();

    const file = found ? requested : path.join(root, 'index.html');
    const type = TYPES[path.extname(file)] ?? 'application/octet-stream';
    c.header('Content-Type', type);
    c.header('Cache-Control', HASHED.test(file) ? 'max-age=31536000, immutable' : 'no-cache');
    c.header('Vary', 'Accept-Encoding');

    const bytes = await readFile(file);
    const accepted = c.req.header('Accept-Encoding') ?? '';
    const encoding = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : undefined;
    if (!encoding || !COMPRESSIBLE.test(type)) return c.body(new Uint8Array(bytes));

    const { mtimeMs } = await stat(file);
    const key = `${file} ${mtimeMs} ${encoding}`;
    // The build's precompressed file is smaller than one compressed during a request.
    const body =
      compressed.get(key) ?? readFile(`${file}.${encoding}`).catch(() => encodings[encoding](bytes));
    compressed.set(key, body);
    c.header('Content-Encoding', encoding);
    return c.body(new Uint8Array(await body));
  });
