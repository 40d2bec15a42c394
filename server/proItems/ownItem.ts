import { signedInUser } from '../accounts/viewer';
import type { Item } from '../catalogue/Item';
import type { Context } from '../http/Context';
import { HttpError, notFound } from '../http/HttpError';
import { translate } from '../http/translate';

/** Returns the item if the caller owns it, and refuses the request otherwise. */
export const ownItem = (c: Context, item: Item | undefined): Item => {
  const user = signedInUser(c);
  if (!item) throw notFound();
  if (item.owner_id === user.id) return item;
  throw new HttpError(403, {
    description: translate(c, 'Cette fiche ne vous appartient pas.', 'This item is not yours.'),
  });
};
