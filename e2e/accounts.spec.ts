/*
 * Drives sign-up, login, password reset, Facebook, profile, privacy, notifications and deletion in
 * a browser. The tests act through the page, while the guide fixture makes chosen requests fail,
 * reads the last mail and calls the server directly. That lets a test compare what the screen says
 * with what the server or the browser's storage holds. Failures and waits are set up before the
 * press that meets them, so the order of the lines matters.
 */
import type { Page } from '@playwright/test';

import { DEMO_PASSWORD, demoAccounts } from '../server/demo/accounts';
import {
  ageQuestion,
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  goToTab,
  holdRequests,
  inEnglish,
  loseResponseForGood,
  onDesktop,
  persistedText,
  skipLanding,
  tab,
  test,
} from './guide';
import { button, field, fill, press } from './steps/controls';

test.use(inEnglish);

/**
 * An alert counts as the banner only if it holds a Close button, so other elements with the same
 * role do not match.
 */
const banner = (page: Page) => page.getByRole('alert').filter({ has: button(page, 'Close') });

const openLanding = async (page: Page) => {
  await page.goto('/');
  await ageQuestion(page).getByRole('button', { name: 'Yes' }).click();
};

/**
 * The rows are pressed in the order given, so one call can go several screens deep.
 */
const openPreferences = async (page: Page, ...rows: (string | RegExp)[]) => {
  await goToTab(page, 'Preferences');
  await press(page, ...rows);
};

/**
 * Enter goes to whatever has the focus, so this relies on fill leaving the focus in a field of the
 * form to submit.
 */
const logIn = async (page: Page, values: Record<string, string>) => {
  await fill(page, values);
  await page.keyboard.press('Enter');
};

/** Chromium shows no on-screen keyboard. In some browsers one covers the page, and only this viewport tells. */
const coverWithKeyboard = async (page: Page, height: number) => {
  // The property set on the instance hides the browser's own getter, and stays fixed if the window
  // is resized later. The event is sent by hand because changing the value alone notifies nobody.
  await page.evaluate((covered) => {
    Object.defineProperty(visualViewport, 'height', { value: window.innerHeight - covered });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, height);
  // The Login button leaves the form once the page has noticed the keyboard. Without this wait, a
  // caller could measure the bar before it has moved.
  await expect(page.getByRole('form').getByRole('button', { name: 'Login' })).toHaveCount(0);
};

const newAccount = {
  'FIRST NAME': 'Odile',
  'LAST NAME': 'Brunet',
  USERNAME: 'odile',
  EMAIL: 'odile@ulvara.example',
  PASSWORD: 'first-secret',
  'CONFIRM PASSWORD': 'first-secret',
};

const openSignUp = async (page: Page, type: RegExp) => {
  await button(page, 'Create an account').click();
  // No type of account is chosen beforehand, so Continue must wait for the choice.
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByRole('radio', { name: type }).click();
  await expectAccessible(page);
  await button(page, 'Continue').click();
};

test('a professional signs up, signs out, resets the password by the mailed link and signs in', async ({
  page,
  guide,
}) => {
  // Listening starts before the first page load, since the end of the test searches all that was
  // logged for passwords and tokens.
  const logs: string[] = [];
  page.on('console', (message) => logs.push(message.text()));
  await openLanding(page);
  await expect(button(page, 'Skip')).toBeVisible();
  await expectAccessible(page);
  await openSignUp(page, /Professional/);

  // The spread comes first so that the two keys after it win over newAccount. Both the address and
  // the confirmation are wrong, and the confirmation is reported first. The taken address shows up
  // once the passwords match.
  await fill(page, { ...newAccount, EMAIL: demoAccounts.main, 'CONFIRM PASSWORD': 'another-secret' });
  await button(page, 'Signup').click();
  await expect(banner(page)).toContainText('Please check the confirm password field');
  await fill(page, { 'CONFIRM PASSWORD': newAccount.PASSWORD });
  await button(page, 'Signup').click();
  await expect(page.getByText('This address already has an account.')).toBeVisible();
  await expectAccessible(page);
  await fill(page, { EMAIL: newAccount.EMAIL });
  // The server has created the account, and takes the second press for the same attempt.
  await loseResponseForGood(page, /oauth\/register$/);
  await button(page, 'Signup').click();
  await expect(banner(page)).toContainText("couldn't be created");
  await button(page, 'Signup').click();

  await openPreferences(page);
  await expect(button(page, 'Analytics')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Logout').click();
  await expect(button(page, 'Skip')).toBeVisible();

  await press(page, 'Login', /^Forgot password/);
  await expect(button(page, 'Send me a reset link')).toBeDisabled();
  // With times at 1, only the first request fails. The second press sends the same address again
  // and gets the server's own answer, that it knows no such address.
  await guide.fail({ path: 'send_reset_email', status: 500, times: 1 });
  await logIn(page, { EMAIL: 'nobody@ulvara.example' });
  await expect(banner(page)).toContainText('was not sent');
  await button(page, 'Send me a reset link').click();
  await expect(banner(page)).toContainText('E-Mail not found.');
  // The banner lies over the back arrow, and a press there closes it.
  await banner(page).click({ position: { x: 22, y: 22 } });
  await expect(banner(page)).toBeHidden();
  await logIn(page, { EMAIL: newAccount.EMAIL });
  // This button shows that the request has been answered. Reading the last mail earlier could find
  // none for this reset.
  await expect(button(page, 'Back to login')).toBeVisible();

  await page.goto(await guide.lastMail().then(({ link }) => link));
  await logIn(page, { PASSWORD: 'second-secret', 'CONFIRM PASSWORD': 'second-secret' });
  await button(page, 'Back to login').click();
  await expect(page.getByRole('heading', { name: 'Login' })).toBeVisible();
  // The reset must have replaced the old password, so the one from the sign-up has to be refused
  // now.
  await logIn(page, { EMAIL: newAccount.EMAIL, PASSWORD: newAccount.PASSWORD });
  await expect(banner(page)).toContainText('did not match');
  await expectAccessible(page);
  // The wait begins after the refused login and before the accepted one, so it catches the
  // response that carries the tokens.
  const response = page.waitForResponse('**/oauth/login');
  await logIn(page, { PASSWORD: 'second-secret' });
  await expect(tab(page, 'Ulvara')).toBeVisible();

  const { data: token } = await (await response).json();
  // The storage may lag behind the screen. Once the address is in it, the account has been
  // written, and the search for secrets below does not pass merely because nothing was stored yet.
  await expect.poll(() => persistedText(page)).toContain(newAccount.EMAIL);
  const exposed = [
    await persistedText(page),
    await page.evaluate(() => JSON.stringify(localStorage)),
    ...logs,
  ].join();
  for (const secret of ['first-secret', 'second-secret', token.access_token, token.refresh_token])
    expect(exposed).not.toContain(secret);
});

test('a sign-in and a logout survive a reload as soon as the next screen shows', async ({ page }) => {
  // The app may be moving in the history at that moment, which cancels a reload.
  const reload = () => expect(() => page.reload()).toPass();
  await openLanding(page);
  await press(page, 'Login');
  // The field gets the focus first, as a keyboard comes up for a focused field.
  await field(page, 'EMAIL').focus();
  await coverWithKeyboard(page, 300);
  const loginBar = await button(page, 'Login').boundingBox();
  // The y of a bounding box is its top edge. In a window 844 high, a keyboard of 300 leaves 544
  // visible, so a bar starting at 544 or lower would be covered.
  expect(loginBar?.y).toBeLessThan(544);
  await fill(page, { EMAIL: demoAccounts.main, PASSWORD: DEMO_PASSWORD });
  // The press takes the focus from the field, and the bar must not move away under it.
  await press(page, 'Login');
  // Nothing polls the storage between the tab and the reload: the session must already be kept
  // when the next screen shows. The logout below is held to the same rule.
  await tab(page, 'Ulvara').waitFor();
  await reload();
  await openPreferences(page, 'Logout');
  await button(page, 'Skip').waitFor();
  await reload();
  await expect(button(page, 'Skip')).toBeVisible();
});

test('an account that was created but could not be loaded leads to the login', async ({ page, guide }) => {
  await openLanding(page);
  await openSignUp(page, /Personal/);
  // The failure hits the loading of the account, not its registration. The account therefore
  // exists, and the login below succeeds with the password chosen at the sign-up.
  await guide.fail({ path: 'account/user', status: 500 });
  await fill(page, newAccount);
  await button(page, 'Signup').click();
  await expect(page.getByText('Your account has been created.')).toBeVisible();
  await expect(field(page, 'EMAIL')).toHaveValue(newAccount.EMAIL);
  await logIn(page, { PASSWORD: newAccount.PASSWORD });
  await expect(tab(page, 'Ulvara')).toBeVisible();
});

test('Facebook signs in a known person, signs up a new one, and sends a taken address to the login', async ({
  page,
  guide,
}) => {
  const openDialog = async () => {
    // The wait for the popup starts before the click, because an event that fires before anyone
    // waits for it is missed.
    const opening = page.waitForEvent('popup');
    await button(page, 'Continue with Facebook').click();
    const dialog = await opening;
    await expect(dialog.getByRole('heading', { name: 'Stand-in for Facebook' })).toBeVisible();
    return dialog;
  };
  const continueAs = async (name: RegExp) => (await openDialog()).getByRole('link', { name }).click();
  await openLanding(page);
  await (await openDialog()).close();
  await openDialog();
  // This dialog stays open, and the press on the progress indicator has to free the page, since
  // the next step clicks the Facebook button again. The force option skips Playwright's checks of
  // whether the element can take a click.
  await page.getByRole('progressbar').click({ force: true });

  // Holding the attempt lets Cancel be pressed while it is under way. When respond releases it,
  // the late answer must not sign anyone in: the next continueAs still needs the Facebook button
  // on the page.
  const respond = await holdRequests(page, /attempt_login$/);
  // The request can go out before the click has settled, so both are awaited together.
  await Promise.all([page.waitForRequest(/attempt_login$/), continueAs(/Inès/)]);
  await button(page, 'Cancel').click();
  respond();
  await continueAs(/Inès/);
  await openPreferences(page, 'My Account');
  await expect(button(page, 'Edit Account Information')).toBeVisible();
  // An account opened through Facebook offers no change of password. The check for the edit button
  // comes first, as a count of zero would also hold on a screen that has not loaded.
  await expect(button(page, 'Change Password')).toHaveCount(0);
  await press(page, 'Back', 'Logout');

  await continueAs(/Louise/);
  await page.getByRole('radio', { name: /Personal/ }).click();
  // The chosen type must outlive the failure: the second press of Continue works without picking
  // it again.
  await guide.fail({ path: 'social/signin', status: 500 });
  await button(page, 'Continue').click();
  await expect(banner(page)).toContainText('Unknown error.');
  await button(page, 'Continue').click();
  await openPreferences(page, 'Logout');

  // This person's address equals demoAccounts.main, which already has an account. No second
  // account is made, and the login opens with the address filled in.
  await continueAs(/Camille/);
  await expect(banner(page)).toContainText('already an account with your email');
  await expect(field(page, 'EMAIL')).toHaveValue(demoAccounts.main);
});

test.describe('west of Greenwich', () => {
  // Here, midnight UTC still belongs to the day before. A birth date of 1993-04-18 that is read as
  // UTC and written in local time would turn into 1993-04-17, so the untouched date has to come
  // back unchanged.
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('an edited account with a new avatar is still there after a reload', async ({ page, guide }) => {
    await guide.startAs(page, demoAccounts.main);
    await openPreferences(page, 'My Account', 'Edit Account Information');
    await expectAccessible(page);
    // As with a popup, the wait is set up before the press that opens the chooser, and awaited
    // after it.
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Edit picture', /^Choose from library/);
    await (await chooser).setFiles('app/assets/skyline.png');
    // A blob: address means that the picture comes from the browser itself. The address given by
    // the server is checked after the save.
    await expect(page.locator('img[src^="blob:"]')).toBeAttached();
    // The drawer gives the focus back when it has closed.
    await expect(button(page, 'Edit picture')).toBeFocused();

    await fill(page, { 'FIRST NAME': 'Camomille', PHONE: '', USERNAME: 'idris.montel' });
    await button(page, /^COUNTRY/).click();
    await page.getByRole('radio', { name: /Suisse|Switzerland/ }).click();
    await press(page, 'Done');
    // Three fields are wrong at once: the email is empty, the phone is only four digits long, and
    // the newly picked country needs a city. One banner has to name all three.
    await fill(page, { EMAIL: '', PHONE: '0465' });
    await button(page, 'Save Changes').click();
    await expect(banner(page)).toContainText('Please check the phone, email and city fields');
    await fill(page, { PHONE: '' });
    await expectAccessible(page);
    await fill(page, { EMAIL: demoAccounts.main });
    await press(page, 'CITY, Select a city');
    await press(page, 'Done', 'Apply');
    await expect(page.getByText('This name is taken.')).toBeVisible();
    await fill(page, { USERNAME: 'camomille' });
    // Another device changes what this form leaves alone, before the save and after it.
    const changeElsewhere = (body: object) =>
      guide.callApi('account/edit_profile', { as: demoAccounts.main, body });
    await changeElsewhere({ last_name: 'Vernay' });
    await button(page, 'Save Changes').click();
    await expect(banner(page)).toContainText('successfully saved');

    const saved = await guide.callApi('account/user', { as: demoAccounts.main });
    // Vernay was set elsewhere while the form was open, so it would be lost if the save sent the
    // form's older last name back. The emptied phone is stored as null, not as an empty string.
    expect(saved).toMatchObject({
      last_name: 'Vernay',
      phone: null,
      birth_date: '1993-04-18',
      city: { country: { alpha_2: 'CH' } },
    });
    await expect.poll(() => persistedText(page)).toContain('Camomille');
    // The browser stored the account before this change, so Vallin can only appear after the
    // reload if the account is fetched again.
    await changeElsewhere({ last_name: 'Vallin' });
    await page.reload();
    await openPreferences(page, 'My Account', 'Edit Account Information');
    await expect(field(page, 'FIRST NAME')).toHaveValue('Camomille');
    await expect(field(page, 'LAST NAME')).toHaveValue('Vallin');
    const avatar = page.locator(`img[src="${saved.avatar}"]`).last();
    // The natural size is that of the decoded picture. It is 0 for one that could not be loaded,
    // so this also proves that the saved address works.
    await expect(avatar).toHaveJSProperty('naturalWidth', 660);
    await expect(avatar).toHaveJSProperty('naturalHeight', 660);

    await press(page, 'Close', 'Change Password');
    await logIn(page, { 'OLD PASSWORD': 'not-her-password', 'NEW PASSWORD': 'a-new-secret' });
    await expect(page.getByText('This is not your password.')).toBeVisible();
    // Only the old password is typed again: the new one must still be in its field after the
    // refusal.
    await fill(page, { 'OLD PASSWORD': DEMO_PASSWORD });
    await button(page, 'Change password').click();
    await expect(banner(page)).toContainText('Your password has been changed.');
    await expect(field(page, 'NEW PASSWORD')).toHaveValue('');
    // getToken rejects when the server refuses a login, so this call is itself the check that the
    // new password works.
    await guide.getToken(demoAccounts.main, 'a-new-secret');
  });
});

test('every privacy value reaches the server, and moves back when it is refused', async ({ page, guide }) => {
  const settings = () => guide.callApi('account/settings', { as: demoAccounts.main });
  const option = (name: string) => page.getByRole('radio', { name });
  // Read before anything is changed, as the expected result at the end is computed from it.
  const before = await settings();
  await guide.startAs(page, demoAccounts.main);
  // The route fails each settings request of the page, repeated ones included, until it is
  // removed. With no values to show, the screen must offer Retry and no options.
  await page.route(/account\/settings/, (route) => route.fulfill({ status: 500 }));
  await page.reload();
  await openPreferences(page, 'Privacy settings', 'Betting privacy');
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(option('Public')).toBeHidden();
  await page.unrouteAll();
  await button(page, 'Retry').click();
  await expect(option('Public')).toBeChecked();
  await expectAccessible(page);

  // Only the POST fails, so the settings can still be read.
  await guide.fail({ path: 'account/settings', method: 'POST', status: 500 });
  // While the save is held, Private must already look chosen. The refusal comes in with respond,
  // and the choice moves back to Public.
  const respond = await holdRequests(page, /account\/settings/);
  await option('Private').click();
  await expect(option('Private')).toBeChecked();
  respond();
  await expect(option('Public')).toBeChecked();
  await expect(banner(page)).toContainText('couldn’t be saved');
  await button(banner(page), 'Close').click();
  await loseResponseForGood(page, /account\/settings$/);
  // Only an ok response counts, so the lost one does not end this wait. Without it, the hidden
  // banner could just mean that no error has come yet.
  const latest = page.waitForResponse(
    (response) => response.ok() && /account\/settings/.test(response.url()),
  );
  await option('Private').click();
  await latest;
  await expect(option('Private')).toBeChecked();
  await expect(banner(page)).toBeHidden();
  // A choice made offline is refused and must not be sent later. Betting privacy stays Private on
  // the server, which the comparison at the end counts on.
  await goOffline(page);
  await option('Public').click();
  await expect(banner(page)).toContainText('couldn’t be saved');
  await goOnline(page);
  await button(banner(page), 'Close').click();
  await button(page, 'Back').click();

  const menus = {
    'Account privacy': ['Email', 'Age', 'Country', 'City', 'Photos'],
    'Content privacy': ['Visits', 'FanWall', 'Pairvo', 'Favorite places'],
    'Location privacy': ['Checked-in status'],
  };
  for (const [menu, rows] of Object.entries(menus)) {
    await button(page, menu).click();
    // Each row is set to Private, left, and opened again by a double click. If the second click
    // chose Public, it would replace the value just saved, and the comparison after the loops
    // would show it.
    for (const row of rows) {
      await button(page, row).click();
      await option('Private').click();
      await expect(option('Private')).toBeChecked();
      await button(page, 'Back').click();
      // "Public" appears under the second press.
      await button(page, row).dblclick();
      await button(page, 'Back').click();
    }
    await button(page, 'Back').click();
  }
  // Each true becomes false and any other value becomes 'private': { a: true, b: 'public' } gives
  // { a: false, b: 'private' }. All keys take part, so a setting that no row above changes makes
  // the comparison fail. The check-in alert is the exception, put back to true because this test
  // leaves it alone.
  const hidden = Object.entries(before).map(([key, value]) => [key, value === true ? false : 'private']);
  await expect.poll(settings).toEqual({ ...Object.fromEntries(hidden), enable_check_in_alert: true });
});

test('a guest sets the notifications, reads the terms, and is asked to log in for the rest', async ({
  page,
  guide,
}) => {
  const system = page.getByRole('switch', { name: 'Enable notifications system' });
  const push = page.getByRole('switch', { name: 'Enable Push notifications' });
  // Waiting for the response keeps two changes from overlapping. The wait starts before the click
  // so that a quick answer is not missed.
  const flip = async (toggle: typeof push) => {
    const response = page.waitForResponse(/subscribe$/);
    await toggle.click();
    await response;
  };
  await openLanding(page);
  await skipLanding(page);
  await expect(tab(page, 'Notifications')).toContainText(/\d/);
  await openPreferences(page, 'Notifications settings');
  await expectAccessible(page);

  // Push goes off first, so that the refused change of the system has to leave it off. Switching
  // the system off and on again then turns push on: it follows the system and does not return to
  // its earlier state.
  await flip(push);
  await guide.fail({ path: 'notifications_system', status: 500 });
  await flip(system);
  await expect(system).toBeChecked();
  await expect(push).not.toBeChecked();
  await expect(banner(page)).toContainText('couldn’t be saved');
  await flip(system);
  await expect(push).toBeDisabled();
  await expect(tab(page, 'Notifications')).not.toContainText(/\d/);
  await flip(system);
  await expect(push).toBeChecked();
  // A guest gets a dialog here, as for My Account below. Cancel stays on the settings, while Login
  // leads to the login screen.
  await page.getByRole('switch', { name: 'Enable Check-in Alerts' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();

  await press(page, 'Back', 'Terms and conditions');
  await expect(page.getByText(/^Article 1\b/)).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Close', 'My Account');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Login' }).click();

  await goOffline(page);
  await button(page, 'Continue with Facebook').click();
  await expect(banner(page)).toContainText('lost internet connection');
  await goOnline(page);
});

test('a refused deletion keeps the account, and an accepted one leaves nothing of it on the device', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.main);
  await expect(tab(page, 'Notifications')).toContainText(/\d/);
  await openPreferences(page, 'My Account');
  await guide.fail({ path: 'account/user', status: 500 });
  // Even a refused deletion must come with a request to auth/associate. Waiting from before the
  // press accepts it on either side of the banner.
  const association = page.waitForRequest(/auth\/associate$/);
  await press(page, 'Delete Account', 'Yes');
  await expect(banner(page)).toContainText('Unknown error.');
  await association;

  await press(page, 'Delete Account', 'Yes');
  await expect(button(page, 'Skip')).toBeVisible();
  // The stored data may go slightly later than the screen changes, hence the poll. Ignoring case
  // lets the pattern find the names within an address too.
  await expect.poll(() => persistedText(page)).not.toMatch(/camille|verdier/i);
  await expect(guide.getToken(demoAccounts.main)).rejects.toThrow('401');
});

test.describe('in a desktop window', () => {
  test.use(onDesktop);

  test('a click or Enter on a field of the login keeps the focus there, and a birth date is saved as the picked day', async ({
    page,
    guide,
  }) => {
    await openLanding(page);
    await button(page, 'Login').click();
    await field(page, 'EMAIL').click();
    // The keys are typed one by one because the focus is what is tested: Tab has to lead from the
    // address to the password, and the \n presses Enter there.
    await page.keyboard.type(demoAccounts.newcomer);
    await page.keyboard.press('Tab');
    await page.keyboard.type(`not ${DEMO_PASSWORD}\n`);
    await expect(banner(page)).toBeVisible();
    await expect(field(page, 'PASSWORD')).toBeFocused();
    // Selecting all replaces the refused password. It works without a click only because the focus
    // has stayed in the field.
    await page.keyboard.press('Control+A');
    await page.keyboard.type(`${DEMO_PASSWORD}\n`);

    await openPreferences(page, 'My Account', 'Edit Account Information', /^BIRTH DATE/);
    const day = field(page, 'BIRTH DATE');
    // A complete date, but in the year 90. Done must refuse it although the field is not empty.
    await day.fill('0090-03-05');
    await expect(button(page, 'Done')).toBeDisabled();
    await day.fill('1990-03-05');
    await press(page, 'Done', 'Save Changes');
    await expect(banner(page)).toContainText('successfully saved');
    const saved = await guide.callApi('account/user', { as: demoAccounts.newcomer });
    expect(saved.birth_date).toBe('1990-03-05');
  });
});
