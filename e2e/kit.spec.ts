import { test as base, type Page } from '@playwright/test';

import { startServer } from '../server/index';
import { expect } from './guide';

/** The component kit as it stands in its gallery, from a build of its own. */
const test = base.extend<{ open: (title: string) => Promise<Page> }, { galleryURL: string }>({
  galleryURL: [
    async ({}, use) => {
      const { url, close } = await startServer({ port: 0, webRoot: 'dist/gallery', fresh: true });
      await use(url);
      await close();
    },
    { scope: 'worker' },
  ],
  open: async ({ page, galleryURL }, use) =>
    use(async (title) => {
      await page.goto(`${galleryURL}/?${new URLSearchParams({ page: title, locale: 'en' })}`);
      return page;
    }),
});

const typeInto = async (page: Page, ...texts: string[]) => {
  for (const text of texts) {
    await page.keyboard.press('Tab');
    await page.keyboard.type(text);
  }
};

test('a long form can be filled in, mended and sent with the keyboard alone', async ({ open }) => {
  const page = await open('Forms');
  const form = page.getByTestId('To fill in');
  const submit = form.getByRole('button', { name: 'Signup' });
  await expect(submit).toBeDisabled();

  await typeInto(page, 'camille', 'camille@ulvara.example', 'bonjour-lyon');
  await page.keyboard.press('Tab');
  await typeInto(page, 'bonjour-paris');
  await page.keyboard.press('Tab');
  await typeInto(page, '');
  await typeInto(page, '', '', '');
  await page.keyboard.press('Space');
  await expect(form.getByRole('switch')).toBeChecked();
  await page.keyboard.press('Tab');
  await expect(submit).toBeFocused();
  await page.keyboard.press('Enter');

  const confirmation = form.getByRole('textbox', { name: 'CONFIRM' });
  await expect(confirmation).toHaveAttribute('aria-invalid', 'true');
  await confirmation.press('ControlOrMeta+a');
  await page.keyboard.type('bonjour-lyon');
  await page.keyboard.press('Enter');
  await expect(form.getByRole('textbox', { name: 'PHONE' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(form.getByRole('status')).toHaveText('→ camille');
});

test('a question keeps the focus until it is answered, and gives it back', async ({ open }) => {
  const page = await open('Popups and drawers');
  const opener = page.getByTestId('Confirmation').getByRole('button', { name: 'Open', exact: true });
  await opener.press('Enter');
  const popup = page.getByRole('dialog');
  await expect(popup).toBeVisible();
  for (let times = 0; times < 4; times++) {
    await page.keyboard.press('Tab');
    await expect(popup.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(popup).toHaveCount(0);
  await expect(opener).toBeFocused();
});

test('a choice is made with the arrows, and left as it was with Escape', async ({ open }) => {
  const page = await open('Pickers');
  const picker = page.getByTestId('Chosen').getByRole('button');
  const options = page.getByRole('radiogroup');
  const moveOn = async () => {
    await picker.press('Enter');
    await expect(options.getByRole('radio', { name: 'Dijon' })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await expect(options.getByRole('radio', { name: 'Grenoble' })).toBeFocused();
  };

  await moveOn();
  // A dialog hears the key as soon as it has faded in.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(options).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await expect(picker).toHaveText('Dijon');

  await moveOn();
  await page.keyboard.press('Enter');
  await expect(picker).toHaveText('Grenoble');
});

test('a list asks for its next page when it comes to rest at its end, or is too short to scroll', async ({
  open,
}) => {
  const page = await open('Lists');
  const short = page.getByTestId('Pages too short to scroll');
  await expect(short.getByText('visiteur.3@')).toBeVisible();

  const long = page.getByTestId('Page by page');
  await expect(long.getByText('visiteur.1@')).toBeVisible();
  await long.getByText('visiteur.1@').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(long.getByText('visiteur.25@')).toBeVisible({ timeout: 500 });
  }).toPass();
});
