/*
 * Tests the professional's side through the API: review, ownership, sections, translations,
 * images, the link between an event and its place, and notifications. Most tests begin with setUp,
 * which creates a place as the demo professional and returns helpers bound to it. They then send
 * partial updates and compare what is read back. The steps within a test build on one another, so
 * their order matters.
 */
import { findAccountByEmail } from '../accounts/accounts';
import { accountID } from '../accounts/demo/people';
import { categoryOf } from '../catalogue/demo/categories';
import { allItems } from '../catalogue/items';
import { demoAccounts } from '../demo/accounts';
import { notifications } from '../notifications/notifications';
import { testClient } from '../testClient';

const as = demoAccounts.professional;

/**
 * An array becomes several entries of the same name, as for "users_ids[]", and a number becomes
 * text. A Blob must be passed on as it is, or only its name as an object would arrive.
 */
const formOf = (fields: Record<string, string | number | Blob | string[]>) => {
  const form = new FormData();
  for (const [name, values] of Object.entries(fields))
    for (const value of [values].flat()) form.append(name, value instanceof Blob ? value : String(value));
  return form;
};

/**
 * The first three bytes are the start of a JPEG, by which an upload is recognised as a picture.
 */
const photo = () => new Blob([Buffer.from([0xff, 0xd8, 0xff, 0])]);

const PLACE = {
  slug: 'le_zinc_k3x9',
  'category_ids[0]': categoryOf('bistros').id,
  'translations[fr][name]': 'Le Zinc',
  'translations[fr][description]': 'Un comptoir,\nsix tabourets.',
  'address[city_id]': 1,
  'address[latitude]': '45.76',
  'address[longitude]': '4.83',
};

/**
 * The given fields are added to PLACE or replace those of the same name. The helper post sends as
 * the professional unless it gets another user, while fetchJSON without "as" is a guest.
 */
const setUp = async (fields: Parameters<typeof formOf>[0] = {}) => {
  const client = testClient();
  const post = (path: string, sent: typeof fields = {}, user = as) =>
    client.fetchJSON(`api/${path}`, { method: 'POST', body: formOf(sent), as: user });
  const { id } = (await post('core/data/places', { ...PLACE, ...fields })).body.data;
  const path = `core/data/places/${id}`;
  const read = async () => (await client.fetchJSON(`api/${path}`, { as })).body.data;
  return { ...client, post, id, path, read };
};

test('publishes an item only after its review, which ends by itself with a notification', async () => {
  const { world, post, path, fetchJSON, id } = await setUp();
  const asGuest = async () => (await fetchJSON(`api/${path}`)).status;
  expect([(await post(`${path}/publish/`)).status, await asGuest()]).toEqual([409, 404]);

  await post(`${path}/request-approval`);
  // Eleven seconds are enough for the review to be over. The list requested next calls
  // approveReviewedItems before it reads the statuses.
  world.setClock(new Date(world.now().getTime() + 11_000));
  const { body } = await fetchJSON('api/account/places/not-published', { as });
  expect(body.data).toContainEqual(expect.objectContaining({ id, status: 'approved' }));
  expect(notifications(world).at(-1)?.data).toMatchObject({
    notification_type: 'status_change',
    item_id: id,
  });

  await post(`${path}/publish/`);
  expect(await asGuest()).toBe(200);
  await post(`${path}/conceal/`);
  expect(await asGuest()).toBe(404);
});

test('refuses every change by another professional, and a new item to everyone else', async () => {
  const { world, post, fetchJSON, path, id, read } = await setUp({
    'section[0][slug]': 'le_zinc_at_the_table_p0d2',
  });
  expect((await post('core/data/places', PLACE, demoAccounts.main)).status).toBe(403);

  // Now a professional too, so the refusals below can't come from the account's group.
  Object.assign(findAccountByEmail(world, demoAccounts.main) ?? {}, { group: 'professionals' });
  const before = await read();
  const section = `core/data/content/sections/${before.sections[0].id}`;
  const requests: [method: string, path: string, body?: unknown][] = [
    ['POST', `${path}?_method=put`, formOf({ clean_tags: 1 })],
    ['POST', `${path}/request-approval`],
    ['DELETE', path],
    ['POST', 'core/data/content/sections/', { slug: 'a', sectionable_id: id, sectionable_type: 'place' }],
    ['PUT', section, {}],
    ['DELETE', section],
    [
      'POST',
      'system/push_web_notifications/sendNotificationToFollowers',
      formOf({ item_type: 'places', item_id: id }),
    ],
    ['GET', `system/push_web_notifications/getSentNotifications?item_type=places&item_id=${id}`],
    ['GET', 'system/push_web_notifications/1/getReceivers'],
  ];
  // The address is on both sides of the comparison, so that a failure names the request.
  for (const [method, url, body] of requests)
    expect([url, (await fetchJSON(`api/${url}`, { method, body, as: demoAccounts.main })).status]).toEqual([
      url,
      403,
    ]);
  expect(await read()).toEqual(before);
});

test('drops empty attribute values, and all sections when the categories change', async () => {
  const value = 'section[0][attribute_values]';
  const { read, post, path } = await setUp({
    'section[0][slug]': 'le_zinc_at_the_table_p0d2',
    [`${value}[0][attribute_id]`]: 125,
    [`${value}[0][attributable]`]: '',
    [`${value}[1][attribute_id]`]: 121,
    [`${value}[1][attributable][field_type]`]: 'select_field',
    [`${value}[1][attributable][value][0]`]: 12101,
  });
  // An array must match in length too, so this also shows that attribute 125 is gone.
  expect((await read()).sections[0].attribute_values).toMatchObject([
    { attributable: { items: [{ id: 12101 }] } },
  ]);

  const update = async (category: string) =>
    (await post(`${path}?_method=put`, { 'category_ids[0]': categoryOf(category).id })).body.data.sections;
  // The same category is sent again, which itemChanges doesn't count as a change, so the section
  // stays.
  expect(await update('bistros')).toHaveLength(1);
  expect(await update('cocktails')).toEqual([]);
});

test('keeps the other languages of a section’s text only while that text is unchanged', async () => {
  const value = 'section[0][attribute_values][0]';
  const { read, fetchJSON } = await setUp({
    'section[0][slug]': 'le_zinc_practical_information_p0d2',
    [`${value}[attribute_id]`]: 115,
    [`${value}[attributable][field_type]`]: 'raw_text_field',
    [`${value}[attributable][translations][fr][content]`]: 'Métro A',
    [`${value}[attributable][translations][en][content]`]: 'Line A',
  });
  const path = `api/core/data/content/sections/${(await read()).sections[0].id}`;
  const save = async (content: string) => {
    const attributable = { field_type: 'raw_text_field', translations: { fr: { content } } };
    await fetchJSON(path, {
      method: 'PUT',
      body: { attribute_values: [{ attribute_id: 115, attributable }] },
      as,
    });
    return (await read()).sections[0].attribute_values[0].attributable.translations;
  };
  // The French text arrives as it is stored, so the English one survives without being sent. Once
  // 'Métro A' becomes 'Métro D', the English text is out of date and dropped.
  expect(await save('Métro A')).toContainEqual({ locale: 'en', content: 'Line A' });
  expect(await save('Métro D')).toEqual([{ locale: 'fr', content: 'Métro D' }]);
});

test('a changed description replaces its translation, and leaves that of the name', async () => {
  const { post, path } = await setUp({
    'translations[en][name]': 'The Zinc',
    'translations[en][description]': 'A counter, six stools.',
  });
  const fr = { locale: 'fr', name: 'Le Zinc', description: 'Un comptoir, sept tabourets.' };
  const { body } = await post(`${path}?_method=put`, {
    'translations[fr][name]': fr.name,
    'translations[fr][description]': fr.description,
  });
  // The name arrives as stored, so English keeps 'The Zinc'. The description differs, so
  // mergeTranslations puts the French one in place of the English one instead of dropping it.
  expect(body.data.translations).toEqual([fr, { ...fr, locale: 'en', name: 'The Zinc' }]);
});

test('returns a text with the line breaks that it was sent with', async () => {
  const { read } = await setUp();
  // Multipart encoding turns a line break in a text field into CR LF, but the answer must hold the
  // plain one.
  expect((await read()).translations[0].description).toBe('Un comptoir,\nsix tabourets.');
});

test('keeps image ids when the cover changes', async () => {
  const { read, post, path } = await setUp({ cover_image: photo(), 'images[]': photo() });
  const { cover_image: first, gallery } = await read();
  const [second] = gallery.images;

  // The paths go from [first, second] to [second, first]: the chosen cover is put in front, and
  // the Set drops its repetition. Detaching it afterwards leaves [first], which is the cover
  // again.
  await post(`${path}?_method=put`, { cover_image_id: second.id });
  expect(await read()).toMatchObject({ cover_image: second, gallery: { images: [first] } });
  await post(`${path}?_method=put`, { 'detached_images[0]': second.id });
  expect(await read()).toMatchObject({ cover_image: first, gallery: { images: [] } });
});

test('gives an event the address of its place, which it leaves only for a distant point, and its dates a zone', async () => {
  const { world, post, id, read, fetchJSON } = await setUp();
  const { body } = await post('core/data/events', {
    slug: 'bal_k3x9',
    'category_ids[0]': categoryOf('concerts').id,
    'translations[fr][name]': 'Bal',
    place_id: id,
    'dates[0][starting_at]': '2030-06-01 19:30:00',
    'dates[0][ending_at]': '2030-06-01 23:00:00',
  });
  const place = await read();
  expect(place.events).toEqual([]);
  const path = `core/data/events/${body.data.id}`;
  // The event's form has no address, so it takes that of the place. Its '19:30:00' is read as UTC
  // and comes back with a Z.
  expect((await fetchJSON(`api/${path}`, { as })).body.data).toMatchObject({
    address: place.address,
    dates: [{ starting_at: '2030-06-01T19:30:00.000Z', ending_at: '2030-06-01T23:00:00.000Z' }],
  });

  const move = async (url: string, latitude: string, complementary: string, longitude = '4.83') => {
    const point = { 'address[city_id]': 1, 'address[latitude]': latitude, 'address[longitude]': longitude };
    const form = { ...point, 'address[complementary]': complementary };
    return (await post(`${url}?_method=put`, form)).body.data;
  };
  // The point is the same, so the event stays linked and only gets a floor. That floor must
  // survive when the place gets a text of its own.
  await move(path, '45.76', '2e étage');
  await move(`core/data/places/${id}`, '45.76', 'Au fond de la cour');
  expect((await fetchJSON(`api/${path}`, { as })).body.data).toMatchObject({
    place_id: id,
    address: { complementary: '2e étage' },
  });
  // 0.0004 degrees of latitude are about 44 m. That is within STAYS_WITHIN, so the link holds, but
  // beyond JOINS_WITHIN, so the pin counts as the event's own.
  const terrace = await move(path, '45.7604', 'Terrasse');
  expect(terrace).toMatchObject({ place_id: id });
  // The place moves about 3 m towards the pin, which is then about 41 m away, so the event keeps
  // its whole address.
  await move(`core/data/places/${id}`, '45.76003', 'Au fond');
  expect((await fetchJSON(`api/${path}`, { as })).body.data.address).toEqual(terrace.address);
  // A place without an owner can't be joined, because its owner_id differs from the event's.
  const foreign = allItems(world).find((item) => item.item_type === 'places' && !item.owner_id)?.address;
  expect(await move(path, `${foreign?.lat}`, '2e étage', `${foreign?.lng}`)).toMatchObject({
    place_id: null,
  });
  // About 48 m would be near enough to stay, but the link is already gone, and joining takes 10 m
  // or less. The last move lands on the place itself and links the event again.
  expect(await move(path, '45.7596', 'Sur la place')).toMatchObject({ place_id: null });
  expect(await move(path, '45.76003', '2e étage')).toMatchObject({ place_id: id });
});

test('notifies only those of the chosen users who follow the item', async () => {
  const { world, post } = await setUp();
  const [follower, stranger] = [accountID(demoAccounts.main), accountID(demoAccounts.newcomer)];
  const known = notifications(world).length;
  const notify = (receivers: string[]) =>
    post('system/push_web_notifications/sendNotificationToFollowers', {
      item_type: 'places',
      item_id: allItems(world).find(({ slug }) => slug === 'chez-marthe-et-gustin')?.id ?? 0,
      'headings[fr]': 'Ce soir',
      'contents[fr]': 'Une table se libère.',
      'users_ids[]': receivers,
    });
  // No receiver follows the item, so the request is refused. The single notification expected
  // below shows that this call added none.
  expect((await notify([stranger])).status).toBe(409);
  await notify([follower, stranger]);
  expect(notifications(world).slice(known)).toMatchObject([
    { receiver: follower, headings: { fr: 'Ce soir' } },
  ]);
});

test('gives the demo professional items in every status, with descriptions that the form accepts', () => {
  const own = allItems(testClient().world).filter(({ owner_id }) => owner_id === accountID(as));
  // Counts distinct pairs of type and status, so a status that is missing for either places or
  // events lowers the number.
  expect(new Set(own.map(({ item_type, status }) => `${item_type} ${status}`)).size).toBe(12);
  expect(
    own.flatMap(({ translations }) => translations).filter(({ description }) => description.length > 200),
  ).toEqual([]);
});
