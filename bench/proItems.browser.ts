/*
 * Counts the rows rendered and the writes to IndexedDB while a professional with 200 places edits
 * one of them. The places are created through the API before the app starts, and the last one is
 * opened from the drafts. One keystroke is then measured in three forms reached by route and in
 * one section reached through the menu. A request for approval comes last, because it changes the
 * place's status. The steps share one page, so each form must be closed before the next opens.
 */
import { goToTab } from '../e2e/guide';
import { categoryOf } from '../server/catalogue/demo/categories';
import { demoAccounts } from '../server/demo/accounts';
import { inPage, withApp } from './harness/browser';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

const OWN_ITEMS = 200;
/** In milliseconds: long enough for a transition to end and for the state to be persisted. */
const SETTLE = 2000;

const placeNumbered = (number: number) => ({
  slug: `bistrot_${number}`,
  category_ids: [categoryOf('bistros').id],
  translations: { fr: { name: `Bistrot ${number}`, description: 'Un comptoir.' } },
  address: { city_id: 1, latitude: 45.76, longitude: 4.83 },
});

/**
 * The braces keep `put` out of the page's global scope. Calls of `add` or `delete` are not
 * counted.
 */
const COUNT_WRITES = `{
  const { put } = IDBObjectStore.prototype;
  window.writes = 0;
  IDBObjectStore.prototype.put = function (...values) {
    window.writes++;
    return put.apply(this, values);
  };
}`;

export const measure = () =>
  withApp(async (page, guide) => {
    const as = demoAccounts.professional;
    // Ends up as the ID of the last place, "Bistrot 200", because the requests run one after the
    // other. The same place is opened from the list and passed to the forms.
    let itemID = 0;
    for (let number = 1; number <= OWN_ITEMS; number++)
      itemID = (await guide.callApi('core/data/places', { body: placeNumbered(number), as })).id;
    // `exact` matters for strings only, which would otherwise match a part of a name too.
    // Playwright ignores it for a pattern.
    const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();

    // An init script runs before the page's own scripts, so it must be added before `startAs`
    // loads the app. Otherwise early writes would bypass the counter.
    await page.addInitScript(COUNT_WRITES);
    await guide.startAs(page, as);
    await goToTab(page, 'Préférences');
    await press('Mes lieux');
    await page.getByRole('tab', { name: 'Brouillon' }).click();
    await press(new RegExp(`^Bistrot ${OWN_ITEMS}`));

    const typeInto = async (form: string, label: string) => {
      const field = page.getByRole('textbox', { name: label, exact: true });
      // Puts the focus into the field and the caret at its end. The pause after it lets the form's
      // opening finish before the counter goes back to 0.
      await field.press('End');
      await page.waitForTimeout(SETTLE);
      await page.evaluate('window.writes = 0');
      const typing = await countCalls(page, ['Cell'], async () => {
        await field.press('x');
        // The pause belongs to the counted action, so that a delayed render or write is still
        // caught.
        await page.waitForTimeout(SETTLE);
      });
      reportCount(`A keystroke in ${form}, with ${OWN_ITEMS} own items: rows rendered`, typing.Cell, 0);
      reportCount('writes to the device', await page.evaluate<number>('window.writes'), 0);
      // Takes the "x" out again, so that the form is left with the text it had.
      await field.press('Backspace');
      await press(/^(Retour|Fermer)$/);
    };

    for (const [route, label] of [
      ['editBasicInformation', 'NOM DU LIEU'],
      ['editAddress', 'RUE'],
      ['newPlace', 'NOM DU LIEU'],
    ] as const) {
      await page.evaluate(inPage.navigate(route, { itemID }));
      await typeInto(route, label);
    }

    await press('Informations complémentaires');
    await press('Infos Pratiques');
    await typeInto('a section', 'Comment venir');
    // `typeInto` has gone back one step, out of the section. The button for the approval needs one
    // step more.
    await press('Retour');

    await page.waitForTimeout(SETTLE);
    await page.evaluate('window.writes = 0');
    // The rows of the list can be swiped, unlike those of the detail's menu.
    const change = await countCalls(page, ['Swipeable'], async () => {
      await press("Demande d'approbation");
      await page.getByRole('button', { name: 'Approbation demandée' }).waitFor();
      await page.waitForTimeout(SETTLE);
    });
    reportCount('A status change: rows rendered', change.Swipeable, 1);
    reportCount('writes to the device', await page.evaluate<number>('window.writes'));
  });
