import { signedInUser } from '../accounts/viewer';
import { type Context, feature } from '../http/Context';
import { notFound } from '../http/Refusal';
import { drawPicture } from './drawPicture';
import { SHEET } from './shapes';
import { readUpload } from './uploads';

const UPLOADS = 'uploads/';

const answerPicture = async (c: Context, path: string, width: number) => {
  const upload = path.startsWith(UPLOADS)
    ? await readUpload(c.var.world, path.slice(UPLOADS.length))
    : undefined;
  const drawn = upload ? undefined : await drawPicture(path, width);
  const bytes = upload?.bytes ?? drawn;
  if (!bytes) throw notFound();
  return c.body(new Uint8Array(bytes), 200, {
    'Content-Type': upload?.type ?? 'image/png',
    'Cache-Control': 'max-age=86400',
    'X-Content-Type-Options': 'nosniff',
  });
};

/** Loaded without a token, like every address that an answer holds. */
export const pictureRoutes = feature().get('/pictures/:path{.+}', (c) =>
  answerPicture(c, c.req.param('path'), SHEET.width),
);

/** About the size that the caller's screen needs: "…/image/<path>/<width>x<height>", where the path holds slashes. */
export const thumbnailRoutes = feature().get('/core/media/thumbnails/image/:rest{.+}', (c) => {
  signedInUser(c);
  const [, path, width, height] = /^(.+)\/(\d+)x(\d+)$/.exec(c.req.param('rest')) ?? [];
  if (!path) throw notFound();
  // Wide enough to fill the box in both directions.
  return answerPicture(c, path, Math.max(Number(width), (Number(height) * SHEET.width) / SHEET.height));
});
