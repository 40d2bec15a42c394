import { signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { readUpload } from '../http/uploads';
import { renderImage } from './renderImage';
import { CANVAS } from './shapes';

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

/** Loaded without a token, like every address that an answer holds. */
export const imageRoutes = router().get('/images/:path{.+}', (c) =>
  sendImage(c, c.req.param('path'), CANVAS.width),
);

/** About the size that the caller's screen needs: "…/image/<path>/<width>x<height>", where the path holds slashes. */
export const thumbnailRoutes = router().get('/core/media/thumbnails/image/:rest{.+}', (c) => {
  signedInUser(c);
  const [, path, width, height] = /^(.+)\/(\d+)x(\d+)$/.exec(c.req.param('rest')) ?? [];
  if (!path) throw notFound();
  // Wide enough to fill the box in both directions.
  return sendImage(c, path, Math.max(Number(width), (Number(height) * CANVAS.width) / CANVAS.height));
});
