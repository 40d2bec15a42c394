/*
 * Creates a notification on request, for the account with the given email or, without an email,
 * for all guests.
 */
import { findAccountByEmail } from '../accounts/accounts';
import { router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { type NotificationTexts, SIGNED_OUT } from './Notification';
import { notify } from './notifications';

export const notificationSwitches = router().post('/notifications', async (c) => {
  const body = await readBody(c);
  const email = textField(body, 'email');
  // An unknown email leaves this undefined and ends in `notFound`, so a mistyped address doesn't
  // reach the guests instead.
  const receiver = email ? findAccountByEmail(c.var.world, email)?.id : SIGNED_OUT;
  if (!receiver) throw notFound();
  const { id } = notify(c.var.world, {
    receiver,
    headings: body.headings as NotificationTexts,
    contents: body.contents as NotificationTexts,
    data: body.data as { notification_type: string; item_id: string | number },
  });
  return c.json({ data: { id } });
});
