import { router } from '../http/Context';
import { jsonWithETag } from '../http/jsonWithETag';
import { originOf } from '../http/originOf';
import { categories } from './demo/categories';

export const categoryRoutes = router().get('/core/data/categories', (c) => {
  const origin = originOf(c);
  const data = categories.map(({ cover_image: cover, website_url: page, ...category }) => ({
    ...category,
    cover_image: cover && { id: category.id, path: cover, url: `${origin}/images/${cover}` },
    website_url: page && `${origin}/${page}`,
  }));
  return jsonWithETag(c, { data });
});
