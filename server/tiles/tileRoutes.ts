import { gzipSync } from 'node:zlib';

import { quarters } from '../demo/geography/quarters';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { originOf } from '../http/originOf';
import { cutTile, MAX_ZOOM } from './cutTile';
import { rivers, towns } from './landscape';
import { renderGlyphs } from './renderGlyphs';

const GLYPHS_PER_RANGE = 256;

const sendProtobuf = (c: Context, bytes: Uint8Array) =>
  c.body(new Uint8Array(gzipSync(bytes)), 200, {
    'Content-Type': 'application/x-protobuf',
    'Content-Encoding': 'gzip',
    'Cache-Control': 'public, max-age=86400',
  });

/** Rendering a glyph is slow, so a range holds only the characters that the map's labels need. */
const labelCharacters = (first: number) => {
  const names = [...[...quarters, ...rivers].map(({ name }) => name), ...towns.map(([name]) => name)].join(
    '',
  );
  return [...new Set(names + names.toUpperCase())]
    .map((character) => character.charCodeAt(0))
    .filter((code) => code >= first && code < first + GLYPHS_PER_RANGE);
};

/** These routes stand in for a vector tile service. */
export const tileRoutes = router()
  .get('/tiles/planet', (c) =>
    c.json({
      tilejson: '3.0.0',
      tiles: [`${originOf(c)}/tiles/planet/{z}/{x}/{y}`],
      minzoom: 0,
      maxzoom: MAX_ZOOM,
    }),
  )
  .get('/tiles/planet/:z{[0-9]+}/:x{[0-9]+}/:y{[0-9]+}', (c) => {
    const { z, x, y } = c.req.param();
    if (Number(z) > MAX_ZOOM || Math.max(Number(x), Number(y)) >= 2 ** Number(z)) throw notFound();
    return sendProtobuf(c, cutTile(Number(z), Number(x), Number(y)));
  })
  .get('/tiles/fonts/:font/:range', (c) =>
    sendProtobuf(c, renderGlyphs(labelCharacters(parseInt(c.req.param('range'))))),
  );
