import { signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { renderImage } from './renderImage';
import { CANVAS } from './shapes';
import { readUpload } from './uploads';

const UPLOADS = 'uploads/';

const sendImage = async (c: Context, path: string, width: number) => {
  const upload = path.startsWith(UPLOADS)
    ? await readUpload(c.var.world, path.slice(UPLOADS.length))
    : undefined;
  const rendered = upload ? undefined : await renderImage(path, width);
  const bytes = upload?.bytes ?? rendered;
  if (!bytes) throw notFound();
  return c.body(new Uint8Array(bytes), 200, {
    'Content-Type': upload?.type ?? 'image/png',
    'Cache-Control': 'max-age=86400',
    'X-Content-Type-Options': 'nosniff',
  });
};

/** Images need no token, since the app loads their URLs directly. */
export const imageRoutes = router().get('/images/:path{.+}', (c) =>
  sendImage(c, c.req.param('path'), CANVAS.width),
);

/** Serves "…/image/<path>/<width>x<height>" at about that size. The path contains slashes. */
export const thumbnailRoutes = router().get('/core/media/thumbnails/image/:rest{.+}', (c) => {
  signedInUser(c);
  const [, path, width, height] = /^(.+)\/(\d+)x(\d+)$/.exec(c.req.param('rest')) ?? [];
  if (!path) throw notFound();
  // The width must cover the box in both directions.
  return sendImage(c, path, Math.max(Number(width), (Number(height) * CANVAS.width) / CANVAS.height));
});
