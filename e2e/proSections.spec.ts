/*
 * These journeys fill in the additional sections of a place, such as hours, prices and rich text,
 * and compare what the editors, the public view, the filters and the server make of them. The
 * first creates a place with many kinds of values, reads it back as its owner, then publishes it
 * and finds it as a guest. The second edits an existing place in English through failures, changes
 * from another device and a delayed reload. The helpers at the top look controls up by their
 * accessible names, and the expected values depend on the exact inputs given earlier.
 */
import type { Page, Route } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import {
  expect,
  expectAccessible,
  goBack,
  goToTab,
  holdRequests,
  inEnglish,
  onDesktop,
  persistedText,
  pressOn,
  recordRequests,
  startAsAdult,
  test,
} from './guide';
import { setBrowserTime } from './setBrowserTime';
import { button, checkbox, expectBanner, field, press } from './steps/controls';

const NAME = 'Le Zinc de Minuit';
const asOwner = { as: demoAccounts.professional };

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const day = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
/**
 * Both languages are accepted because the journeys here run in French as well as in English.
 */
const saveButton = (page: Page) => button(page, /^(Sauvegarder|Save)$/);
const close = (page: Page) =>
  button(page, /^(Fermer|Close)$/)
    .last()
    .click();

/** Fills the empty time fields of a day, in order. */
const pickTimes = async (page: Page, name: string, ...times: string[]) => {
  // The pattern only fits a button whose whole name is its label, and a filled field no longer has
  // that name. The first match thus moves on by itself: "19:00" goes to the empty opening and
  // "23:00" to the closing after it. An odd number of times leaves a closing empty.
  for (const time of times) {
    await button(day(page, name), /^(Ouverture|Fermeture)$/)
      .first()
      .click();
    await page.getByRole('dialog').locator('input').fill(time);
    await press(page, 'Ok');
  }
};

// On a touch screen the browser's own time picker would open, which a journey can't operate.
test.use({ actionTimeout: 15_000, ...onDesktop, timezoneId: 'Europe/Paris' });

test('a place with every kind of attribute reads the same in its editors, its views and the filters', async ({
  page,
  otherPage,
  guide,
}) => {
  test.slow();
  await guide.startAs(page, demoAccounts.professional);
  await goToTab(page, 'Préférences');
  await press(page, 'Mes lieux');
  await press(page, 'Nouveau lieu');
  await field(page, 'NOM DU LIEU').fill(NAME);
  await field(page, 'DESCRIPTION').fill('Un comptoir, six tabourets et une ardoise.');
  await press(page, 'Suivant');
  await press(page, 'Restaurants');
  await checkbox(page, 'Bistrots').click();
  await press(page, /^Bars/);
  await page.getByRole('checkbox', { name: /vin/ }).click();
  await press(page, 'Suivant');
  await page.getByRole('region', { name: 'Carte' }).click();
  await expect(button(page, /^VILLE.*Lyon/)).toBeVisible();
  await press(page, 'Suivant');
  await press(page, 'Suivant');

  await press(page, 'Horaires');
  await day(page, 'Lundi').getByRole('checkbox').click();
  await pickTimes(page, 'Lundi', '09:30');
  // An opening without a closing is no valid pair, so it can't be saved.
  await expect(saveButton(page)).toBeDisabled();
  await pickTimes(page, 'Lundi', '14:00');
  await press(day(page, 'Lundi'), 'Ajouter des horaires');
  await pickTimes(page, 'Lundi', '19:00', '23:00');
  await day(page, 'Dimanche').getByRole('checkbox').click();
  // A closing before the opening means the next day, so these hours run from Sunday 22:00 to
  // Monday 02:00. The day has to say so, and takes no further hours after them.
  await pickTimes(page, 'Dimanche', '22:00', '02:00');
  await expect(day(page, 'Dimanche')).toContainText('correspond à lundi');
  await expect(button(day(page, 'Dimanche'), 'Ajouter des horaires')).toBeDisabled();
  await expectAccessible(page);
  await saveButton(page).click();

  await press(page, 'Infos Pratiques');
  await field(page, 'Comment venir').fill('Métro A, arrêt <Cordeliers> & 2 min');
  await saveButton(page).click();

  const requests: Route[] = [];
  // The handler only stores the route and doesn't answer it, so the stylesheet stays pending until
  // it is continued below. It must be in place before the section opens.
  await page.route(/EnrichedText.*\.css$/, (route) => requests.push(route), { times: 1 });
  await press(page, 'À Table');
  // Without its stylesheet, the rich text would show with other margins and then jump.
  await expect.poll(() => requests.length).toBe(1);
  await expect(field(page, 'Le mot de la cuisine')).toBeHidden();
  await requests[0]?.continue();
  await checkbox(page, 'Chinoise').click();
  await toggle(page, 'Plats végétariens').click();
  await saveButton(page).click();
  // Saving with this price still empty keeps the editor open and moves the focus to the field that
  // needs attention.
  await expect(field(page, 'Le menu')).toBeFocused();
  await field(page, 'Le menu').fill('150');
  await saveButton(page).click();
  await expect(page.getByRole('alert')).toContainText('Le menu doit être entre 8,00');
  // The price is typed with a comma here and with a point for "Le verre". Both have to be
  // understood, and are read back later as 24,50 and 4,50.
  await field(page, 'Le menu').fill('24,5');
  const word = field(page, 'Le mot de la cuisine');
  await word.click();
  // This rule is in the editor's stylesheet, which only the editor fetches.
  await expect(word).toHaveCSS('outline-style', 'none');
  await word.pressSequentially('Tout est ');
  await press(page, 'Gras');
  // The focus has to return to the text, as the button only affects what is typed next.
  await expect(word).toBeFocused();
  await word.pressSequentially('fait maison');
  await expect(button(page, 'Gras')).toHaveAttribute('aria-pressed', 'true');
  await word.pressSequentially(', voyez ici');
  await word.press('ControlOrMeta+Shift+ArrowLeft');
  await press(page, 'Lien');
  // Quotes and angle brackets have to survive as plain text. The view is later searched for a link
  // with exactly this name.
  await field(page, 'Titre').fill('La "carte" <du jour>');
  // The first entry isn't a full address. The second would run a script: browsers ignore the
  // leading space, the tab and the capitals in a scheme, so a comparison with the plain spelling
  // wouldn't recognise it.
  for (const deadLink of ['carte', ' Java\tScript:alert(1)']) {
    await field(page, 'Ajoutez votre lien').fill(deadLink);
    await expect(button(page, 'Insérer')).toBeDisabled();
  }
  await expectAccessible(page);
  await field(page, 'Ajoutez votre lien').fill('https://zinc.example/carte?a=1&b=2');
  await press(page, 'Insérer');
  await word.pressSequentially(', le midi');
  await expectAccessible(page);
  await saveButton(page).click();

  await press(page, 'Au Comptoir');
  await day(page, 'Happy hour').getByRole('checkbox').click();
  await pickTimes(page, 'Happy hour', '17:00', '19:15');
  await field(page, 'Le verre').fill('4.5');
  await saveButton(page).click();
  await press(page, 'Suivant');
  await press(page, 'Terminer');
  await expectBanner(page, /ajouté/);

  // Opening a section must not count as changing it. The disabled button shows that the stored
  // values come back in the same form in which the editor would save them.
  const expectInEditor = async (section: string, check: () => Promise<void>) => {
    await press(page, section);
    await check();
    await expect(saveButton(page)).toBeDisabled();
    await close(page);
  };
  await press(page, 'Informations complémentaires');
  await expectInEditor('Horaires', async () => {
    await expect(day(page, 'Lundi')).toContainText(/09:30.*14:00.*19:00.*23:00/);
    await expect(day(page, 'Dimanche')).toContainText(/22:00.*02:00/);
    await expect(day(page, 'Mardi').getByRole('checkbox')).not.toBeChecked();
  });
  await expectInEditor('Infos Pratiques', () =>
    expect(field(page, 'Comment venir')).toHaveValue('Métro A, arrêt <Cordeliers> & 2 min'),
  );
  await expectInEditor('À Table', async () => {
    await expect(checkbox(page, 'Chinoise')).toBeChecked();
    await expect(toggle(page, 'Plats végétariens')).toBeChecked();
    await expect(field(page, 'Le menu')).toHaveValue('24,50');
    await expect(word.locator('b, strong').first()).toContainText('fait maison');
    await expect(word.locator('a')).toHaveAttribute('href', 'https://zinc.example/carte?a=1&b=2');
    // Placing the cursor in the rich text must not count as a change either, which the check after
    // this callback shows.
    await word.click();
  });
  await expectInEditor('Au Comptoir', () => expect(day(page, 'Happy hour')).toContainText(/17:00.*19:15/));
  await press(page, 'Retour');

  // The same expectations serve the owner's preview and the guest's view, so the two can't drift
  // apart unnoticed.
  const expectInItemView = async (viewer: Page) => {
    const about = viewer.getByRole('tabpanel').filter({ hasText: 'six tabourets' });
    for (const text of ['<Cordeliers> & 2 min', 'Chinoise', 'Plats végétariens', '24,50 €', '4,50 €'])
      await expect(about).toContainText(text);
    await expect(about).toContainText('Tout est fait maison');
    await expect(about).toContainText('17:00 - 19:15');
    await about.getByText('Tout afficher').click();
    await expect(about).toContainText(/Lundi.*09:30 - 14:00.*19:00 - 23:00/);
    // The text of neighbouring elements is joined without a space, hence the day and its hours in
    // one word. The whole week only shows after the press above.
    await expect(about).toContainText('MardiFermé');
    await expect(about).toContainText('Dimanche22:00 - 02:00');
    await expect(about.getByRole('link', { name: 'La "carte" <du jour>' })).toBeVisible();
  };
  await press(page, 'Aperçu');
  await expectInItemView(page);

  const drafts = await guide.callApi('account/places/not-published', asOwner);
  const { id } = drafts.find(({ slug }: { slug: string }) => slug.startsWith('le_zinc'));
  await guide.callSwitch(`items/${id}/status`, { status: 'published' });

  // It is one o'clock on a Monday morning, within Sunday's hours.
  await setBrowserTime(otherPage, new Date('2027-01-04T01:00:00+01:00'));
  await startAsAdult(otherPage);
  const filter = async (change: () => Promise<void>) => {
    await press(otherPage, 'Filtres');
    await change();
    await press(otherPage, 'Appliquer');
  };
  const pick = async (picker: RegExp, option: string) => {
    await press(otherPage, picker);
    await otherPage.getByRole('radio', { name: option, exact: true }).check();
    await press(otherPage, 'Ok');
  };
  await filter(async () => {
    await pick(/^CATÉGORIE/, 'Restaurants');
    await pick(/^SOUS-CATÉGORIE/, 'Bistrots');
    await checkbox(otherPage, 'Chinoise').click();
    await toggle(otherPage, 'Plats végétariens').click();
    // At 01:00 on Monday the place is open only through Sunday's 22:00 to 02:00, as Monday's own
    // hours start at 09:30. A filter that looks at the present day alone would miss it.
    await checkbox(otherPage, 'Ouvert maintenant').click();
  });
  await otherPage.getByRole('tab', { name: 'Voir tout' }).click();
  const card = button(otherPage, new RegExp(`^${NAME}`)).first();
  await card.click();
  await expectInItemView(otherPage);
  await press(otherPage, /^(Retour|Fermer)$/);
  await expect(card).toBeVisible();
  // The place was saved without a terrace. The earlier choices still apply, so this one alone has
  // to make the card disappear.
  await filter(() => toggle(otherPage, 'Terrasse').click());
  await otherPage.getByRole('tab', { name: 'Voir tout' }).click();
  await expect(card).toBeHidden();
});

test.describe('in English', () => {
  test.use(inEnglish);

  test('a section survives a failure, and is never saved twice or in the wrong language', async ({
    page,
    guide,
  }) => {
    test.slow();
    // This reads the sections from the server, not from the page. It needs the place to be
    // published still: once it is deleted, nothing is found and taking its sections would throw.
    const storedSections = async (name = 'practical_information') => {
      const places = await guide.callApi('account/places/published', asOwner);
      const { sections } = places.find(({ id }: { id: number }) => id === 1201);
      return sections.filter(({ slug }: { slug: string }) => slug.includes(name));
    };
    await guide.startAs(page, demoAccounts.professional);
    await goToTab(page, 'Preferences');
    await press(page, /^My places$/i);
    await press(page, /^Chez Marthe et Gustin/);
    await press(page, 'Additional Information');
    await expectAccessible(page);

    await press(page, 'At The Table');
    const word = field(page, 'A word from the kitchen');
    await expect(word).toContainText(/ (le|la|les|du|de) /);
    // Undoing right after opening must not remove the loaded text, so loading it can't be a step
    // of the editor's history.
    await word.press('ControlOrMeta+z');
    await expect(word).not.toBeEmpty();
    await expect(saveButton(page)).toBeDisabled();
    await press(page, 'Numbered list');
    await expect(saveButton(page)).toBeEnabled();
    // The first "Enter" starts a new list item, and the second leaves the list from that empty
    // item. "Z" therefore has to end up in a paragraph directly below the editor's root.
    for (const key of ['ControlOrMeta+End', 'Enter', 'Enter', 'Z']) await word.press(key);
    await expect(word.locator(':scope > p').last()).toHaveText('Z');
    // "Cancel" stays in the editor and "Confirm" discards the change, so nothing of this list
    // reaches the server.
    await goBack(page);
    await press(page, 'Cancel');
    await close(page);
    await press(page, 'Confirm');

    // The hours are deleted on another device meanwhile, and those of Tuesday to Saturday stay as they are on the screen.
    await press(page, 'Opening Hours');
    const [hours] = await storedSections('opening_hours');
    await guide.callApi(`core/data/content/sections/${hours.id}`, { method: 'DELETE', ...asOwner });
    await press(day(page, 'Monday'), /^Remove these hours 12/);
    await saveButton(page).click();
    await expectBanner(page, /successfully/);
    // Five days from Tuesday to Saturday keep their noon opening, and Monday's is removed. They
    // have to be stored again in full, since the section that held them no longer exists.
    expect(JSON.stringify(await storedSections('opening_hours')).match(/"12:00/g)).toHaveLength(5);

    await press(page, 'Good To Know');
    await field(page, 'Getting there').fill('Par la traboule ');
    await guide.fail({ path: 'content/sections', status: 500, body: '{}' });
    await saveButton(page).click();
    await expectBanner(page, /error/);
    // The failed input is kept after its editor has closed. Leaving therefore asks, and the
    // reopened section still shows the text, without the space at its end.
    await press(page, 'Back', 'No', 'Good To Know');
    await expect(field(page, 'Getting there')).toHaveValue('Par la traboule');
    await saveButton(page).click();
    await expectBanner(page, /successfully/);
    expect(JSON.stringify(await storedSections())).toContain('{"locale":"fr","content":"Par la traboule"}');
    // One copy belongs to the editors, the other one to the public page.
    const copies = async () => (await persistedText(page)).split('Par la traboule').length - 1;
    await expect.poll(copies).toBe(2);

    await press(page, 'Good To Know');
    // A field with only a space counts as empty. With the switch off too, the section has no value
    // left and has to vanish from the server instead of staying behind empty.
    for (const name of ['Phone', 'E-mail', 'Website', 'Getting there']) await field(page, name).fill(' ');
    await toggle(page, 'Step-free access').setChecked(false);
    await saveButton(page).click();
    await expectBanner(page, /successfully/);
    expect(await storedSections()).toEqual([]);

    // The reload after the creation is held back until the section has been saved a second time.
    let releaseReload = () => {};
    // The hold is set up before the creation goes on, so the reload that follows can't slip past
    // it.
    const holdReload = async (creation: Route) => {
      releaseReload = await holdRequests(page, '**/core/data/places/1201?*');
      await creation.continue();
    };
    await page.route('**/content/sections/', holdReload, { times: 1 });
    const creations = recordRequests(page, 'content/sections/');
    await press(page, 'Good To Know');
    await field(page, 'Phone').fill('04 00 00 00 01');
    await saveButton(page).click();
    await press(page, 'Good To Know');
    // The reload is still held, so this value has to come from the save itself.
    await expect(field(page, 'Phone')).toHaveValue('04 00 00 00 01');
    await field(page, 'Website').fill('zinc.example');
    await saveButton(page).click();
    releaseReload();
    // One section with two values means that the website has joined the phone number. Polled
    // without an argument, the function reads the default section.
    await expect.poll(storedSections).toMatchObject([{ attribute_values: [{}, {}] }]);
    // A creation goes to the bare address with its final slash. The second save must not do so, or
    // the place would have the section twice.
    expect(creations.filter((url) => url.endsWith('/'))).toHaveLength(1);

    // The place is deleted on another device meanwhile.
    await press(page, 'Good To Know');
    await field(page, 'Phone').fill('04 00 00 00 02');
    await guide.callApi('core/data/places/1201', { method: 'DELETE', ...asOwner });
    // The banner of the save before may lie over the button.
    await pressOn(saveButton(page), 'Enter');
    await expectBanner(page, 'This place or event is no longer available.');
  });
});
