/*
 * Sets the status of an item found by id alone, whether published or not, and stores it through
 * changeItem.
 */
import { router } from '../http/Context';
import { invalidFields, notFound } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { itemStatuses } from './Item';
import { allItems, changeItem } from './items';

export const itemSwitches = router().post('/items/:id/status', async (c) => {
  const item = allItems(c.var.world).find(({ id }) => String(id) === c.req.param('id'));
  if (!item) throw notFound();
  const wanted = textField(await readBody(c), 'status');
  // A text that is no known status gives undefined here, and is refused before anything changes.
  const status = itemStatuses.find((known) => known === wanted);
  if (!status) throw invalidFields({ status: [`One of ${itemStatuses.join(', ')}.`] });
  changeItem(c.var.world, item, { status });
  return c.json({ data: {} });
});
