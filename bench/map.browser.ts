/*
 * Counts how many pins and cards of the map render after a selection, a move to the next card, a
 * favourite and an unrelated action. The steps build on each other: each starts from the selection
 * that the one before has left.
 */
import { setPosition } from '../e2e/guide';
import { demoAccounts } from '../server/demo/accounts';
import { inPage, withApp } from './harness/browser';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

/** In milliseconds: long enough for the map to fly to a pin. */
const SETTLE = 1500;

export const measure = () =>
  withApp(async (page, guide) => {
    // Searches only inside the map, since a button elsewhere may have the same name.
    const pin = (name: string) => page.getByRole('region', { name: 'Carte' }).getByRole('button', { name });
    // The wait is part of what is counted, so renders during the flight to a pin are included.
    const count = (act: () => Promise<unknown>) =>
      countCalls(page, ['MarkerView', 'ItemCard'], async () => {
        await act();
        await page.waitForTimeout(SETTLE);
      });

    await setPosition(page, { latitude: 45.764, longitude: 4.8357 });
    await guide.startAs(page, demoAccounts.newcomer);
    await page.getByRole('button', { name: 'Afficher sur la carte' }).click();
    // With one pin selected beforehand, the next selection changes two: the old one and the new
    // one.
    await pin('Orsel et Fille').press('Enter');
    await page.waitForTimeout(SETTLE);

    const selection = await count(() => pin('Le Bon Sommeil').press('Enter'));
    reportCount('Selecting another pin: pins rendered', selection.MarkerView, 2);

    const swipe = await count(() => page.keyboard.press('ArrowLeft'));
    reportCount('Moving to the next card: pins rendered', swipe.MarkerView, 2);
    // Without a limit, this count is only printed.
    reportCount('cards rendered', swipe.ItemCard);

    // An event sent straight to the button works even where the card lies out of view.
    const favorite = await count(() =>
      page.getByRole('button', { name: 'Ajouter aux favoris' }).last().dispatchEvent('click'),
    );
    reportCount('A favourite on the map: pins rendered', favorite.MarkerView, 0);
    reportCount('cards rendered', favorite.ItemCard, 1);

    const unrelated = await count(() => page.evaluate(inPage.dispatch({ type: 'UNRELATED' })));
    reportCount('An unrelated action: pins and cards rendered', unrelated.MarkerView + unrelated.ItemCard, 0);
  });
