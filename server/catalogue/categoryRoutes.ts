/*
 * Serves the categories with an ETag, replacing the stored cover with a serialized image and the
 * relative page with an absolute URL. A category that lacks either keeps its empty value.
 */
import { router } from '../http/Context';
import { jsonWithETag } from '../http/jsonWithETag';
import { originOf } from '../http/originOf';
import { serializeImage } from '../images/imageURL';
import { categories } from './demo/categories';

export const categoryRoutes = router().get('/core/data/categories', (c) => {
  const data = categories.map(({ cover_image: cover, website_url: page, ...category }) => ({
    ...category,
    cover_image: cover && serializeImage(c, category.id, cover),
    website_url: page && `${originOf(c)}/${page}`,
  }));
  return jsonWithETag(c, { data });
});
