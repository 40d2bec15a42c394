import type { Page } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import { expect, keptTexts, test } from './guide';

const ageQuestion = (page: Page) => page.getByRole('dialog', { name: /18 ans/ });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const startAsAdult = async (page: Page, address = '/') => {
  await page.goto(address);
  await ageQuestion(page).getByRole('button', { name: 'Oui' }).click();
};

test('the first start asks for the age until it hears a yes, later ones never again', async ({ page }) => {
  await page.goto('/');
  await ageQuestion(page).getByRole('button', { name: 'Non' }).click();
  await page.getByRole('button', { name: 'Continuer' }).click();
  await ageQuestion(page).getByRole('button', { name: 'Oui' }).click();

  await expect(tab(page, 'Ulvara')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('tab')).toHaveCount(5);

  await expect.poll(() => keptTexts(page)).toContain('minimumAgeVerified true');
  await page.reload();
  await expect(tab(page, 'Ulvara')).toBeVisible();
  await expect(ageQuestion(page)).toHaveCount(0);
});

test('another language reaches every text at once, and is there at the next start', async ({ page }) => {
  await startAsAdult(page);
  await tab(page, 'Préférences').click();
  await expect(page.getByRole('heading', { name: 'Langue' })).toBeVisible();
  await page.getByText('Anglais').click();
  await page.getByRole('button', { name: 'Appliquer' }).click();

  await expect(page.getByRole('heading', { name: 'Language' })).toBeVisible();
  await expect(tab(page, 'Favorites')).toBeVisible();
  await expect(page.getByText('French')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'en');

  await expect.poll(() => keptTexts(page)).toContain('currentLocale "en"');
  await page.reload();
  await expect(tab(page, 'Favorites')).toBeVisible();
});

for (const [name, fault] of [
  ['that can’t be reached', { drop: true }],
  ['that never answers', { delay: 60_000 }],
  ['that only sends nonsense', { status: 200, body: '<html>' }],
] as const) {
  test(`a server ${name} holds up no start`, async ({ page, guide }) => {
    await guide.fail({ path: '/api/', times: 500, ...fault });
    await startAsAdult(page);
    await expect(tab(page, 'Ulvara')).toBeVisible();
  });
}

test('the link of a place waits for a slow server in the app, not on the launch picture', async ({
  page,
  guide,
}) => {
  await guide.fail({ path: '/api/', times: 500, delay: 60_000 });
  await startAsAdult(page, '/category/bouchons/item/le-clos-barnabe');
  await expect(tab(page, 'Ulvara')).toBeVisible();
});

test('the first notifications wait until the server knows the device', async ({ page, guide }) => {
  await guide.fail({ path: 'clients/oauth', delay: 2000 });
  await startAsAdult(page);
  await expect(tab(page, 'Notifications')).toContainText(/\d/);
});

test('the link of a place leads to it, and from there into the app', async ({ page }) => {
  const categoryRequests: string[] = [];
  page.on(
    'request',
    (request) => request.url().includes('data/categories') && categoryRequests.push(request.url()),
  );
  await startAsAdult(page, '/category/bouchons/item/le-clos-barnabe?locale=fr');
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toBeVisible();
  await expect(page).toHaveURL(/category\/bouchons\/item\/le-clos-barnabe/);
  expect(categoryRequests).toHaveLength(1);

  await page.goBack();
  await expect(tab(page, 'Ulvara')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toHaveCount(0);
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Le Clos Barnabé' })).toBeVisible();
});

test('the link of a place that is gone leads into the app, which says so', async ({ page }) => {
  await startAsAdult(page, '/category/bouchons/item/closed-years-ago');
  await expect(page.getByRole('alert')).toContainText("n'est plus disponible");
  await page.getByRole('alert').getByRole('button', { name: 'Fermer' }).click();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(tab(page, 'Ulvara')).toBeVisible();
});

test('the link of a reset mail leads to a new password, which then signs in', async ({ page, guide }) => {
  await startAsAdult(page, await guide.requestResetLink(demoAccounts.friend));
  await page.getByLabel('MOT DE PASSE', { exact: true }).fill('nouveau-mot-2027');
  await page.getByLabel(/CONFIRM/).fill('nouveau-mot-2027');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Le nouveau mot de passe a été créé')).toBeVisible();
  await guide.getToken(demoAccounts.friend, 'nouveau-mot-2027');
});

test('a session that the server refuses ends once, and stays ended', async ({ page, guide }) => {
  await guide.signIn(page, demoAccounts.main);
  const refreshes: string[] = [];
  page.on('request', (request) => request.url().includes('token/refresh') && refreshes.push(request.url()));
  await guide.expireTokens();
  await guide.fail({ path: 'token/refresh', status: 401, times: 10 });

  await page.goto('/');
  await page.waitForRequest(
    (request) => request.url().includes('/devices/') && request.url().includes('get_notifications'),
  );
  expect(refreshes).toHaveLength(1);

  await expect.poll(() => keptTexts(page)).not.toContain(demoAccounts.main);
  const signedIn: string[] = [];
  page.on('request', (request) => request.url().includes('/heartbeat') && signedIn.push(request.url()));
  await page.reload();
  await expect(tab(page, 'Ulvara')).toBeVisible();
  expect(signedIn).toEqual([]);
});

test('a version that the server no longer speaks to is asked to update', async ({ page, guide }) => {
  const versions = { ios_minimum_version: '9.0.0', android_minimum_version: '9.0.0' };
  await guide.fail({ path: 'min_version', status: 200, body: JSON.stringify({ data: versions }) });
  await page.goto('/');
  await expect(page.getByRole('alertdialog', { name: 'Mettez à jour' })).toBeVisible();
});
