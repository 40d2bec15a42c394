import { categories } from '../demo/catalogue/categories';
import { feature } from '../http/Context';
import { taggedJSON } from '../http/entityTag';
import { originOf } from '../http/originOf';

export const categoryRoutes = feature().get('/core/data/categories', (c) => {
  const data = categories.map((category) =>
    category.website_url ? { ...category, website_url: `${originOf(c)}/${category.website_url}` } : category,
  );
  return taggedJSON(c, { data });
});
