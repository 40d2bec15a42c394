/*
 * Lets the owner of a published item write to the people who have it among their favourites, and
 * look back at what was sent. Sending notifies each receiver and then records the message in the
 * sentNotifications list, from which both GET routes read. The list holds the messages of all
 * items, so each GET route also ties what it finds to an item that goes through ownItem.
 */
import { findAccount } from '../accounts/accounts';
import { avatarURLOf, fullNameOf } from '../accounts/serializePerson';
import { allItems, findItem } from '../catalogue/items';
import { router } from '../http/Context';
import { HttpError, invalidFields, notFound } from '../http/HttpError';
import { datedPageOf, linkedPageOf, pageRequest } from '../http/paging';
import { queryOf } from '../http/query';
import { type Body, readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { notify } from '../notifications/notifications';
import { fieldsOf, listOf, nestedFields } from './nestedFields';
import { ownItem } from './ownItem';
import { followerIDs, sentNotifications } from './sentNotifications';

/**
 * Only the French text is read, and it is required. The error is keyed by the field, so that the
 * form can tell a missing heading from missing contents.
 */
const readTexts = (form: Body, field: string) => {
  const fr = textField(fieldsOf(form[field]), 'fr');
  if (!fr) throw invalidFields({ [field]: ['This field is required.'] });
  return { fr };
};

export const sentNotificationRoutes = router()
  .basePath('/system/push_web_notifications')
  .post('/sendNotificationToFollowers', async (c) => {
    const { world } = c.var;
    const form = nestedFields(await readBody(c));
    const item = ownItem(c, findItem(world, textField(form, 'item_type'), textField(form, 'item_id')));
    if (item.status !== 'published') {
      throw new HttpError(409, {
        description: translate(c, 'Publiez d’abord cette fiche.', 'Publish this item first.'),
      });
    }
    // Both texts are read before anything is sent, so a missing one stops the request without a
    // partial delivery.
    const texts = { headings: readTexts(form, 'headings'), contents: readTexts(form, 'contents') };
    // An empty choice means every follower. With followers 4 and 9, choosing 9 and 12 leaves only
    // 9, and choosing 12 alone leaves nobody, which gives the 409 below.
    const chosen = listOf(form.users_ids);
    // Only followers can be written to, whatever ids are sent.
    const receivers = followerIDs(world, item.id).filter((id) => chosen.length === 0 || chosen.includes(id));

    if (receivers.length === 0) {
      throw new HttpError(409, {
        description: translate(
          c,
          'Personne n’a encore cette fiche parmi ses favoris.',
          'Nobody has this item among their favourites yet.',
        ),
      });
    }

    const data = {
      notification_type: 'item_news',
      item_id: item.id,
      item_type: item.item_type,
      item_slug: item.slug,
      imagePath: item.imagePaths[0],
    };
    for (const receiver of receivers) notify(world, { receiver, ...texts, data });
    const sent = sentNotifications(world);
    // Ids continue from the length of the list, so entries may be added but not removed. After the
    // 18 seeded messages, the next one gets id 19.
    const id = sent.length + 1;
    sent.push({ id, item_id: item.id, ...texts, receivers, created_at: world.now().toISOString() });
    return c.json({ data: { id } }, 201);
  })
  .get('/getSentNotifications', (c) => {
    const { world } = c.var;
    const query = queryOf(c);
    const item = ownItem(c, findItem(world, query.get('item_type') ?? '', query.get('item_id') ?? ''));
    // The receivers are left out here, since getReceivers sends them page by page.
    const sent = sentNotifications(world)
      .filter(({ item_id }) => item_id === item.id)
      .map(({ id, headings, contents, created_at }) => ({ id, headings, contents, created_at }));
    return c.json(datedPageOf(sent, query));
  })
  .get('/:id{[0-9]+}/getReceivers', (c) => {
    const { world } = c.var;
    const sent = sentNotifications(world).find(({ id }) => String(id) === c.req.param('id'));
    if (!sent) throw notFound();
    // The result isn't used. The call is here for its check on the caller, and has to come before
    // any receiver is serialised.
    ownItem(
      c,
      allItems(world).find(({ id }) => id === sent.item_id),
    );
    // Only ids were recorded, so names, avatars and the choice to show an email are those of
    // today. An id whose account is no longer found is skipped.
    const receivers = sent.receivers
      .flatMap((id) => findAccount(world, id) ?? [])
      .map((account) => ({
        id: account.id,
        full_name: fullNameOf(account),
        ...(account.settings.account_display_email && { email: account.email }),
        avatar: avatarURLOf(c, account),
        created_at: account.created_at,
      }))
      // The app sorts by name too, so a later page never lands between the rows on screen.
      .sort((a, b) => (a.full_name < b.full_name ? -1 : 1));
    return c.json(linkedPageOf(c, receivers, pageRequest(queryOf(c))));
  });
