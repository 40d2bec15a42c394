import type { Page } from '@playwright/test';

import { expect, test } from './guide';

// These journeys exercise the component kit in its gallery, which is a separate build.
test.use({ webRoot: 'dist/gallery' });

const openGalleryPage = (page: Page, title: string) =>
  page.goto(`/?${new URLSearchParams({ page: title, locale: 'en' })}`);

const typeInto = async (page: Page, ...texts: string[]) => {
  for (const text of texts) {
    await page.keyboard.press('Tab');
    await page.keyboard.type(text);
  }
};

test('a long form can be filled in, corrected and submitted with the keyboard alone', async ({ page }) => {
  await openGalleryPage(page, 'Forms');
  const form = page.getByTestId('To fill in');
  const submit = form.getByRole('button', { name: 'Signup' });
  await expect(submit).toBeDisabled();

  await typeInto(page, 'camille', 'camille@ulvara.example', 'bonjour-lyon');
  await page.keyboard.press('Tab');
  await typeInto(page, 'bonjour-rhone');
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

test('a confirmation dialog traps the focus and restores it when it closes', async ({ page }) => {
  await openGalleryPage(page, 'Popups and drawers');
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

test('a picker is operated with the arrow keys, and Escape keeps its value', async ({ page }) => {
  await openGalleryPage(page, 'Pickers');
  const picker = page.getByTestId('Chosen').getByRole('button');
  const options = page.getByRole('radiogroup');
  const focusNextOption = async () => {
    await picker.press('Enter');
    await expect(options.getByRole('radio', { name: 'Givors' })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await expect(options.getByRole('radio', { name: 'Irigny' })).toBeFocused();
  };

  await focusNextOption();
  // A dialog ignores Escape until it has faded in.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(options).toHaveCount(0, { timeout: 100 });
  }).toPass();
  await expect(picker).toHaveText('Givors');

  await focusNextOption();
  await page.keyboard.press('Enter');
  await expect(picker).toHaveText('Irigny');
});

test('a list loads its next page when scrolled to the end, or when it is too short to scroll', async ({
  page,
}) => {
  await openGalleryPage(page, 'Lists');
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
