/*
 * Checks in a browser how the app starts and how a session ends: the age question, the language,
 * slow or broken servers, links, rejected tokens and several tabs. Failures and request recorders
 * are set before the launch or action that they concern. Since state is persisted asynchronously,
 * the tests poll the stored text before they reload a page or look for the effect in another tab.
 * The landing screen is the usual sign that a launch got through, and skipping it leads to the
 * tabs.
 */
import { demoAccounts } from '../server/demo/accounts';
import {
  ageQuestion,
  confirmAge,
  expect,
  expectAccessible,
  goBack,
  goToTab,
  holdRequests,
  inEnglish,
  persistedText,
  recordRequests,
  skipLanding,
  startAsAdult,
  tab,
  test,
} from './guide';

test('the first launch asks for the age until it is confirmed, and later launches do not', async ({
  page,
}) => {
  await page.goto('/');
  await expect(ageQuestion(page)).toBeVisible();
  await expectAccessible(page);
  // Refusing leads to a notice, and continuing from there asks again, so the answer yes is needed
  // to go on.
  await ageQuestion(page).getByRole('button', { name: 'Non' }).click();
  await page.getByRole('button', { name: 'Continuer' }).click();
  await ageQuestion(page).getByRole('button', { name: 'Oui' }).click();
  await skipLanding(page);

  await expect(tab(page, 'Ulvara')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('tab')).toHaveCount(5);

  // A reload before the answer is stored would ask for the age again.
  await expect.poll(() => persistedText(page)).toContain('minimumAgeVerified true');
  // The logo comes although its first response is lost.
  await page.route('**/ulvara-logo/**', (route) => route.abort(), { times: 1 });
  // An aborted request yields no response, so the response awaited here belongs to a second
  // attempt. Listening starts before the reload so as not to miss it.
  await Promise.all([page.waitForResponse('**/ulvara-logo/**'), page.reload()]);
  await skipLanding(page);
  await expect(ageQuestion(page)).toHaveCount(0);
});

test('a launch image that the server names shows from the next launch on', async ({ page, guide }) => {
  const value = `${guide.url}/images/festival/1.png`;
  await page.route('**/system/app-configurations', (route) =>
    route.fulfill({ json: { data: [{ key: 'app_launch_image', value }] } }),
  );
  const builtInLogo = page.getByRole('img', { name: 'Ulvara' });
  await page.goto('/');
  // The first launch learns of the image too late to use it and shows the built-in logo.
  await expect(builtInLogo).toBeAttached();

  // The image's address must be in storage before the reload, because the next launch takes it
  // from there.
  await expect.poll(() => persistedText(page)).toContain(value);
  await page.reload();
  await expect(ageQuestion(page)).toBeVisible();
  await expect(page.locator(`img[src="${value}"]`)).toBeAttached();
  await expect(builtInLogo).toHaveCount(0);
});

test('a change of language applies to every text at once and persists across launches', async ({ page }) => {
  await startAsAdult(page);
  await goToTab(page, 'Préférences');
  await page.getByRole('button', { name: 'Langue' }).click();
  await expect(page.getByRole('heading', { name: 'Langue' })).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Anglais').click();
  await page.getByRole('button', { name: 'Appliquer' }).click();

  // Nothing is reloaded between applying the language and these checks, so the open screen, the
  // tab bar and the document must all switch in place.
  await expect(page.getByRole('heading', { name: 'Preferences' })).toBeVisible();
  await expect(tab(page, 'Favorites')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Language settings' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'en');

  await expect.poll(() => persistedText(page)).toContain('currentLocale "en"');
  await page.reload();
  await skipLanding(page);
  await expect(tab(page, 'Favorites')).toBeVisible();
});

test.describe('in an English browser', () => {
  test.use(inEnglish);

  test('the app starts in English, and a session stays in its own browser', async ({
    page,
    otherPage,
    guide,
  }) => {
    await guide.startAs(otherPage, demoAccounts.friend);
    await startAsAdult(page);
    await goToTab(page, 'Favorites');
    // Finding the address in the other browser first proves that the search would detect it, which
    // gives its absence here a meaning.
    expect(await persistedText(otherPage)).toContain(demoAccounts.friend);
    expect(await persistedText(page)).not.toContain(demoAccounts.friend);
  });
});

for (const [name, fault] of [
  ['that is unreachable', { drop: true }],
  ['that never responds', { delay: 60_000 }],
  ['that sends malformed responses', { status: 200, body: '<html>' }],
] as const) {
  test(`a server ${name} does not block the launch`, async ({ page, guide }) => {
    // The high count keeps the fault in force throughout the launch, retries included. With a
    // small one, a later request could succeed and hide a launch that depends on the server.
    await guide.fail({ path: '/api/', times: 500, ...fault });
    await confirmAge(page);
    await skipLanding(page);
    await expect(tab(page, 'Ulvara')).toBeVisible();
  });
}

test('a link to a place waits for a slow server inside the app, not on the splash screen', async ({
  page,
  guide,
}) => {
  // Responses take a minute, longer than the check below waits, so the tabs must show while the
  // place is still loading.
  await guide.fail({ path: '/api/', times: 500, delay: 60_000 });
  await startAsAdult(page, '/category/bouchons/item/le-clos-barnabe');
  await expect(tab(page, 'Ulvara')).toBeVisible();
});

test('notifications are first fetched after the device is registered', async ({ page, guide }) => {
  // Slowing down the registration widens the gap in which a premature fetch would go wrong. The
  // digit in the badge shows that the notifications arrived all the same.
  await guide.fail({ path: 'clients/oauth', delay: 2000 });
  await startAsAdult(page);
  await expect(tab(page, 'Notifications')).toContainText(/\d/);
});

test('a link to a place opens it, and Back leads to the home tab', async ({ page }) => {
  const categoryRequests = recordRequests(page, 'data/categories');
  await startAsAdult(page, '/category/bouchons/item/le-clos-barnabe?locale=fr');
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toBeVisible();
  await expect(page).toHaveURL(/category\/bouchons\/item\/le-clos-barnabe/);
  // The launch and the place that it opens share one request for the categories.
  expect(categoryRequests).toHaveLength(1);

  // The link was the first page opened, yet Back has to lead to the home tab instead of out of the
  // app, and Forward to the place again.
  await goBack(page);
  await expect(tab(page, 'Ulvara')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toHaveCount(0);
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toBeVisible();
});

test('a link to a deleted place opens the app with an error message', async ({ page }) => {
  await startAsAdult(page, '/category/bouchons/item/closed-years-ago');
  await expect(page.getByRole('alert')).toContainText("n'est plus disponible");
  await page.getByRole('alert').getByRole('button', { name: 'Fermer' }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);
  // Once the message is closed, the launch must go on as usual.
  await skipLanding(page);
});

test('the link in a reset mail lets the user set a new password that works', async ({ page, guide }) => {
  await startAsAdult(page, await guide.requestResetLink(demoAccounts.friend));
  await page.getByLabel('MOT DE PASSE', { exact: true }).fill('nouveau-mot-2027');
  await page.getByLabel(/CONFIRM/).fill('nouveau-mot-2027');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Le nouveau mot de passe a été créé')).toBeVisible();
  // Asking the server for a token with the new password tests the change itself, not just the
  // message about it.
  await guide.getToken(demoAccounts.friend, 'nouveau-mot-2027');
});

test('a session that ends behind a dialog and an unsaved form leads to the landing screen, which says why', async ({
  page,
  guide,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await guide.startAs(page, demoAccounts.professional);
  await goToTab(page, 'Préférences');
  await button('Mes lieux').click();
  await button('Nouveau lieu').click();
  const name = page.getByRole('textbox', { name: /Nom du lieu/i });
  await name.click();
  await name.fill('Le Zinc de Minuit');
  // Closing the form with a name filled in asks for confirmation. The session thus ends with a
  // dialog on top of an unsaved form, and neither may block the way out.
  await button('Fermer').click();
  await expect(page.getByRole('alertdialog')).toBeVisible();

  // The refresh is set to fail before the tokens expire, so the first attempt to renew them is
  // already rejected.
  await guide.fail({ path: 'token/refresh', status: 401, times: 10 });
  await guide.expireTokens();
  // A push makes the app fetch its notifications in the background.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('push-received', { detail: { title: 'Du nouveau' } })),
  );

  await expect(page.getByText('Votre session a expiré')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await button('Passer').click();
  await expect(tab(page, 'Ulvara')).toBeVisible();
});

test('a rejected token refresh signs the user out once, and they stay signed out', async ({
  page,
  guide,
}) => {
  await guide.signIn(page, demoAccounts.main);
  // Recording starts before the page is opened, since the launch itself runs into the expired
  // tokens.
  const refreshes = recordRequests(page, 'token/refresh');
  await guide.expireTokens();
  await guide.fail({ path: 'token/refresh', status: 401, times: 10 });

  const guestRequests = recordRequests(page, '/devices/');
  await page.goto('/');
  // The session may end before the main screens have asked for anything.
  await page.getByRole('button', { name: 'Passer' }).click();
  // Joining the recorded requests lets one text search cover them all. Fetching notifications
  // under the device's path shows that the app carries on as a guest.
  await expect.poll(() => guestRequests.join()).toContain('get_notifications');
  // Counted after the guest's requests have begun, so a repeated refresh during the sign-out would
  // show up here.
  expect(refreshes).toHaveLength(1);

  // The account must have left storage before the reload, or the next launch could restore it.
  await expect.poll(() => persistedText(page)).not.toContain(demoAccounts.main);
  const heartbeats = recordRequests(page, '/heartbeat');
  await page.reload();
  await skipLanding(page);
  expect(heartbeats).toEqual([]);
});

test('a session that ends in one browser tab ends in the other too', async ({ page, context, guide }) => {
  await guide.startAs(page, demoAccounts.main);
  const guestRequests = recordRequests(page, '/devices/');

  // Only the second tab hears from the server that the session is over.
  const secondTab = await context.newPage();
  // The route belongs to the second tab alone. The first tab's own requests aren't rejected by it,
  // so it has to learn of the end through what the tabs share.
  await secondTab.route(/heartbeat|token\/refresh/, (route) =>
    route.fulfill({ status: 401, json: { status: 401, code: 4010 } }),
  );
  await secondTab.goto('/');
  await expect.poll(() => persistedText(page)).not.toContain(demoAccounts.main);

  // The first tab was never reloaded, so the landing screen must have replaced its content by
  // itself.
  await page.getByRole('button', { name: 'Passer' }).click();
  await expect.poll(() => guestRequests.join()).toContain('get_notifications');
});

test('a tab whose code is still loading launches with what another tab persists meanwhile', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await expect(ageQuestion(page)).toBeVisible();

  // Pages of one context share their storage, which makes this a second tab of the same browser.
  const secondTab = await context.newPage();
  const release = await holdRequests(secondTab, /\/index-\w+\.js/);
  // The held script would keep the page from finishing its load, so navigation is awaited only
  // until the document starts to arrive.
  await secondTab.goto('/', { waitUntil: 'commit' });
  await secondTab.waitForFunction(`'readAhead' in window`);
  // If the value is a promise, `evaluate` waits for it. The second tab has then read the store
  // before the first one confirms the age, so what it holds is out of date.
  await secondTab.evaluate('window.readAhead?.keyValueStore');

  await ageQuestion(page).getByRole('button', { name: 'Oui' }).click();
  await expect.poll(() => persistedText(page)).toContain('minimumAgeVerified true');
  release();
  // Reaching the landing screen proves that the second tab noticed the newer answer, because the
  // old state would have led to the age question.
  await skipLanding(secondTab);
});

test('a version that the server no longer supports asks for an update', async ({ page, guide }) => {
  const versions = { ios_minimum_version: '9.0.0', android_minimum_version: '9.0.0' };
  // Here `fail` doesn't break anything: with status 200 and a body it replaces the server's
  // answer, so that the required version is higher than the app's.
  await guide.fail({ path: 'min_version', status: 200, body: JSON.stringify({ data: versions }) });
  await page.goto('/');
  await expect(page.getByRole('alertdialog', { name: 'Mettez à jour' })).toBeVisible();
});
