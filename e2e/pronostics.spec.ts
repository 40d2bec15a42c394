/*
 * Drives betting on a venue's tournament in a browser, from the first bet to the result, the
 * ranking and the prizes. Most of it works on the box of one game, where goals are added, the bet
 * is validated, and the text shows both the score and its state. Other devices are imitated by
 * calls to the server's API, and the passing of time by moving the clocks of server and browser.
 * Requests and position searches are held open to test what happens in between, so a hold has to
 * be set before the action that it concerns.
 */
import type { Locator, Page, Route } from '@playwright/test';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { championshipGame } from '../server/pronostics/demo/games';
import type { Game } from '../server/pronostics/Tournament';
import {
  expect,
  expectAccessible,
  goOffline,
  goOnline,
  type Guide,
  holdRequests,
  onDesktop,
  recordRequests,
  returnAt,
  setPosition,
  startAsAdult,
  tab,
  test,
} from './guide';
import { setBrowserTime } from './setBrowserTime';
import { expectBanner } from './steps/controls';
import { VENUE_LINK } from './steps/livelyVenue';
import { boxOf, LIVE_ID, openTournament, scoreGame, winnerGame } from './steps/pronostics';

const IN_LYON = { latitude: 45.75, longitude: 4.85 };

/**
 * The scope can be the page or a single game's box. A string matches any part of the name, and a
 * pattern with `^` only its start.
 */
const button = (page: Page | Locator, name: string | RegExp) => page.getByRole('button', { name });

const dismissAlert = async (page: Page, text: string) => {
  await expect(page.getByText(text)).toBeVisible();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
};

/** The newcomer bets on another device. */
const betElsewhere = (guide: Guide, { id, teams: [home, away] }: Game, goals: [home: number, away: number]) =>
  guide.callApi(`pronostic/venues/${LIVELY_VENUE.id}/tournaments/1/games/${id}/bets/add`, {
    as: demoAccounts.newcomer,
    body: { payload: { score: { [home.id]: goals[0], [away.id]: goals[1] } } },
  });

/** The returned function tells the app that there is no position. */
const holdPositionSearch = async (page: Page) => {
  // The handle keeps `fail` alive inside the page. Its `run` does nothing until the app searches
  // for a position, and from then on reports to that search that it failed. Removing the override
  // during the search means that a single search is held and the next one reaches the browser.
  const search = await page.evaluateHandle(() => {
    const fail = { run: () => {} };
    navigator.geolocation.getCurrentPosition = (_, onError) => {
      fail.run = () => onError?.({ code: 2, message: '' } as GeolocationPositionError);
      // The browser's own function is that of the prototype.
      Reflect.deleteProperty(navigator.geolocation, 'getCurrentPosition');
    };
    return fail;
  });
  // `run` is read at the time of this call, so it is the one that the search has put in place, not
  // the empty one.
  return () => search.evaluate(({ run }) => run());
};

/**
 * Waiting until the dialog is gone keeps it from catching the next click.
 */
const closeDrawer = async (page: Page) => {
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
};

test('a newcomer bets, changes the bet, and later finds the result, the points and the rank', async ({
  page,
  guide,
}) => {
  test.slow();
  await setPosition(page, IN_LYON);
  await guide.startAs(page, demoAccounts.newcomer, VENUE_LINK);
  // The ranking counts as loaded once its second page has arrived. `Promise.all` starts listening
  // before the step that causes the request, so the response can't slip by.
  const untilRanked = () => page.waitForResponse(/ranking\?.*&page=2$/);
  await Promise.all([untilRanked(), openTournament(page)]);
  // The dashes on both sides of the draw show a live game without a bet.
  await expect(boxOf(page, championshipGame(LIVE_ID)).box).toHaveText(/En cours-NUL-/);

  const score = boxOf(page, scoreGame);
  await Promise.all([untilRanked(), score.validate.click()]);
  await expect(score.validated).toBeDisabled();
  // The button keeps the focus although it is now disabled, so keyboard users don't lose their
  // place.
  await expect(score.validated).toBeFocused();
  await expect(page.getByText(/^Total\s: 0$/).first()).toBeVisible();
  await score.addGoal(0);
  // The bet will equal the game's real result, so that it later earns the points for both the
  // match and the score. A team without an entry has 0 goals.
  const goals = scoreGame.teams.map(({ id }) => scoreGame.result.score[id] ?? 0);
  await score.removeGoal(0);
  for (const side of [0, 1] as const) {
    for (let goal = 0; goal < (goals[side] ?? 0); goal++) await score.addGoal(side);
  }
  // An edit made while an update is under way must survive its response. With a result of 2 - 1,
  // the held update carries 3 - 1. The goal is then removed, and the second update carries 2 - 1,
  // which makes two requests.
  const updates = recordRequests(page, 'bets/update');
  const respond = await holdRequests(page, /bets\/update$/);
  await score.addGoal(0);
  await score.validate.click();
  await score.removeGoal(0);
  respond();
  await score.validate.click();
  await expect(score.validated).toBeVisible();
  expect(updates).toHaveLength(2);

  const tie = boxOf(page, winnerGame);
  // This game needs a winner, so validating before a team is chosen brings up an alert instead of
  // a bet.
  await tie.validate.click();
  await dismissAlert(page, 'Vous devez sélectionner un gagnant');
  await tie.team(1).click();
  await tie.validate.click();
  await expect(tie.validated).toBeVisible();
  await expectAccessible(page);

  const fail = (route: Route) => route.fulfill({ status: 500 });
  await page.route(/venues\/\d+\/tournaments$/, fail, { times: 1 });
  await page.goto(VENUE_LINK);
  await tab(page, 'Pronostics').click();
  // The retry is held so that the button is seen to disappear on the press, and not just when the
  // answer arrives.
  const respondToRetry = await holdRequests(page, /venues\/\d+\/tournaments$/);
  await button(page, 'Retenter').click();
  await expect(button(page, 'Retenter')).toBeHidden();
  respondToRetry();
  await button(page, 'Trophée des Gones').click();
  // The draw label stands between the goals, so 2 and 1 are expected as "2NUL1". After the reload
  // this can only come from the stored bet.
  await expect(score.box).toHaveText(new RegExp(`${goals.join('NUL')}.*Validé`));
  await expect(tie.team(1)).toHaveAttribute('aria-pressed', 'true');

  const later = new Date(scoreGame.endsAt + 60_000);
  // Server and browser must agree that the game ended a minute ago. The page is opened again
  // afterwards, so the app starts with the new time.
  await guide.setClock(later);
  await setBrowserTime(page, later);
  await page.goto('/');
  await tab(page, 'Mon Profil').click();
  await tab(page, 'Pronostics').click();
  await button(page, /Trophée des Gones My Points: \d+pts My Ranking: \d+\w\w out of 28 players/).click();
  await expect(score.box).toBeVisible();
  // An ended game can't be bet on, so its box has no buttons left.
  await expect(score.box.getByRole('button')).toHaveCount(0);
  await tab(page, 'Résultats').click();
  // `\D+` allows labels between the figures but no other digit, so the score, the 3 points and the
  // 5 points must follow each other directly.
  await expect(page.getByRole('tabpanel', { name: 'Résultats' })).toContainText(
    new RegExp(`GAGNÉ\\D+${goals.join(' - ')}\\D+Match\\s: \\+3\\D+Score\\s: \\+5`),
  );
  await expectAccessible(page);
  await tab(page, 'Classement').click();
  await expect(page.getByText(/^Mon rang\s: \d+\/28$/)).toBeVisible();
});

test('a bet that cannot be placed says why, and keeps its edits', async ({ page, guide }) => {
  await guide.startAs(page, demoAccounts.newcomer, VENUE_LINK);
  await openTournament(page);
  const bets = recordRequests(page, '/bets/');
  const { box, addGoal, validate } = boxOf(page, scoreGame);
  await addGoal(0);
  await validate.click();
  await dismissAlert(page, 'Votre position est introuvable');
  // The second attempt is left waiting for a position while the tournament is closed. When the
  // search then fails, the general message has to appear instead of the alert about the position.
  const endSearch = await holdPositionSearch(page);
  await validate.click();
  await button(page, 'Fermer').click();
  await endSearch();
  await expect(page.getByText("Votre pronostic n'a pas été enregistré.")).toBeVisible();
  await expect(page.getByText('Votre position est introuvable')).toBeHidden();
  // Without a position neither attempt may reach the server.
  expect(bets).toEqual([]);
  await button(page, /Trophée des Gones/).click();

  await setPosition(page, IN_LYON);
  await goOffline(page);
  await validate.click();
  await expectBanner(page, "Votre pronostic n'a pas été enregistré.");
  await goOnline(page);
  // Emptying the array in place keeps the recorder attached to it. The offline attempt must not
  // count below.
  bets.length = 0;
  // The delay keeps the first request pending while the second click of the double click arrives,
  // so that click must not send another.
  await guide.fail({ path: '/bets/', status: 500, delay: 500 });
  await validate.dblclick();
  await expect(page.getByText("Votre pronostic n'a pas été enregistré.")).toBeVisible();
  // The failed bet keeps its 1 - 0 and can still be validated.
  await expect(box).toHaveText(/1NUL0.*Valider/);
  expect(bets).toHaveLength(1);

  // At the moment of the start the bet is too late. The box drops the unsaved 1 - 0 and shows the
  // live game with dashes.
  await guide.setClock(new Date(scoreGame.startsAt));
  await setBrowserTime(page, new Date(scoreGame.startsAt));
  await validate.click();
  await expect(page.getByText('Trop tard')).toBeVisible();
  await expect(box).toHaveText(/En cours-NUL-/);
});

test('a score that was not validated stays until another device has bet', async ({ page, guide }) => {
  await guide.startAs(page, demoAccounts.newcomer, VENUE_LINK);
  await openTournament(page);
  const { box, addGoal } = boxOf(page, scoreGame);
  await addGoal(0);
  // The championship's section is closed and opened again, with another one used in between. The
  // unsaved 1 - 0 has to outlive the box that showed it.
  await button(page, /^Championnat/).click();
  await button(page, /^Groupe B/).click();
  await expect(box).toBeHidden();
  // The list is still closing below its header.
  await button(page, /^Groupe B/)
    .first()
    .click();
  await button(page, /^Championnat/).click();
  await expect(box).toHaveText(/1NUL0.*Valider/);

  // This bet is stored behind the app's back. Opening the tournament again loads it, and 2 - 3
  // replaces the local 1 - 0.
  await betElsewhere(guide, scoreGame, [2, 3]);
  await button(page, 'Fermer').click();
  await button(page, /Trophée des Gones/).click();
  await expect(box).toHaveText(/2NUL3.*Validé/);
});

test('a stored bet waits for its score, and is never offered as 0 - 0', async ({ page, guide }) => {
  await betElsewhere(guide, scoreGame, [3, 2]);
  await guide.startAs(page, demoAccounts.newcomer, VENUE_LINK);
  // The user's bets are held first and fail once released, so the box passes through waiting and
  // error before the retry. While the score is unknown the box has no buttons, since betting from
  // 0 - 0 could overwrite the stored 3 - 2.
  const respond = await holdRequests(page, /user_info$/);
  await guide.fail({ path: 'user_info', status: 500 });
  await openTournament(page);
  const { box } = boxOf(page, scoreGame);
  await expect(box.getByRole('progressbar')).toBeVisible();
  await expect(box.getByRole('button')).toHaveCount(0);

  respond();
  await tab(page, 'Résultats').click();
  await expect(page.getByText('Erreur inconnue.')).toBeVisible();
  await tab(page, 'Pronostics').click();
  await expectAccessible(page);
  // The bets don't wait for the games.
  await holdRequests(page, /\/tournaments$/);
  await button(box, 'Retenter').click();
  await expect(box).toHaveText(/3NUL2.*Validé/);
});

test('when the app returns, an ended game is no longer live, and the next one has the bet of another device', async ({
  page,
  guide,
}) => {
  await guide.startAs(page, demoAccounts.newcomer, VENUE_LINK);
  await openTournament(page);

  const { box } = boxOf(page, championshipGame(LIVE_ID));
  await expect(box).toContainText('En cours');
  // The clock moves to the start of the following game, so one return to the app has to end the
  // old game, start this one and fetch the bet made in the meantime.
  const next = championshipGame(LIVE_ID + 1);
  await betElsewhere(guide, next, [1, 3]);
  await returnAt(page, new Date(next.startsAt));
  await expect(box).not.toContainText('En cours');
  await expect(boxOf(page, next).box).toHaveText(/En cours1NUL3/);
});

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 320, height: 640 } });

  test('every tab of a tournament is in view, and a ranking that failed to load comes when its tab is opened', async ({
    page,
    guide,
  }) => {
    await guide.startAs(page, demoAccounts.main, VENUE_LINK);
    // The first page is requested twice: for its rows, and for the number of players.
    await guide.fail({ path: '/ranking?', status: 500, times: 2 });
    const statuses: number[] = [];
    // The listener is added before the tournament opens, so it sees both failures.
    page.on(
      'response',
      (response) => response.url().includes('/ranking?') && statuses.push(response.status()),
    );
    await openTournament(page);
    // With both failures confirmed before the tab is opened, the rows that appear later must come
    // from a new request.
    await expect.poll(() => statuses).toEqual([500, 500]);
    await expect(page.getByText(/^Total\s: \d+$/).first()).toBeVisible();
    // Nearly the whole tab has to be in view at this width. A ratio just under 1 leaves room for
    // rounding.
    await expect(tab(page, 'Lots')).toBeInViewport({ ratio: 0.99 });
    await tab(page, 'Classement').click();
    await expect(button(page, /^10\. /)).toBeVisible();
  });
});

test('a guest is asked to sign in', async ({ page }) => {
  await startAsAdult(page, VENUE_LINK);
  await tab(page, 'Pronostics').click();
  await expect(page.getByText('pour accéder à Pronostics')).toBeVisible();
});

test.describe('in a tall desktop window', () => {
  test.use(onDesktop);

  test('the drawers, the phases, the ranking pages and the prizes can be browsed', async ({
    page,
    guide,
  }) => {
    test.slow();
    await guide.startAs(page, demoAccounts.main, VENUE_LINK);
    await tab(page, 'Pronostics').click();
    await expect(button(page, 'Commencer à pronostiquer')).toBeDisabled();
    await page.getByRole('tabpanel', { name: 'Pronostics' }).getByText('termes et conditions').click();
    await expect(page.getByRole('dialog')).toContainText('Le jeu est gratuit');
    await closeDrawer(page);
    await openTournament(page);

    await button(page, /^Championnat/).click();
    await button(page, /^Groupe B/).click();
    // With the championship closed, the games of this group are the ones left, and their names are
    // recognised by the dash between two teams.
    await expect(page.getByRole('group', { name: ' - ' })).toHaveCount(3);

    await tab(page, 'Classement').click();
    const rows = page.getByRole('row');
    await expect(rows).toHaveCount(21);
    // The mouse has to be over the list for the wheel to scroll it and load the remaining rows.
    await rows.nth(2).hover();
    await page.mouse.wheel(0, 2000);
    await expect(rows).toHaveCount(28);
    await expect(button(page, /\. User$/)).toBeDisabled();
    await expectAccessible(page);

    await tab(page, 'Lots').click();
    await expect(page.getByRole('heading', { name: 'Le podium' })).toBeVisible();
    await expect(page.getByRole('link', { name: 'règlement' })).toBeVisible();
    await button(page, "Plus d'infos").click();
    await expect(page.getByRole('dialog')).toContainText('Huit quartiers');
    // This drawer is closed by its button, the earlier one by the Escape key, so both ways are
    // covered.
    await page.getByRole('dialog').getByRole('button', { name: 'Fermer' }).click();
    await expect(page.getByRole('dialog')).toBeHidden();

    await tab(page, 'Classement').click();
    await button(page, /Fatou Keïra/).click();
    await expect(page.getByRole('heading', { name: 'Fatou Keïra' })).toBeVisible();
    await tab(page, 'Pronostics').click();
    await button(page, 'Coupe des Deux Rives').click();
    await expect(button(page, /^Quarts de finale/)).toBeVisible();
  });
});
