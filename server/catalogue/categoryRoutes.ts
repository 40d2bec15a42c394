import { categories } from '../demo/catalogue/categories';
import { feature } from '../http/Context';
import { taggedJSON } from '../http/entityTag';
import { originOf } from '../http/originOf';

export const categoryRoutes = feature().get('/core/data/categories', (c) => {
  const origin = originOf(c);
  const data = categories.map(({ cover_image: cover, website_url: page, ...category }) => ({
    ...category,
    cover_image: cover && { id: category.id, path: cover, url: `${origin}/pictures/${cover}` },
    website_url: page && `${origin}/${page}`,
  }));
  return taggedJSON(c, { data });
});
