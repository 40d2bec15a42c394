/*
 * Plays two long stories, each with two people on pages of their own: a guest who signs up, rates,
 * bets and finds a match, and a professional whose event reaches a follower. What one person does
 * passes through the server and shows on the other's page. The steps build on each other, and each
 * leaves its pages where a later one picks them up, so the closing presses belong to the sequence.
 */
import { demoAccounts } from '../server/demo/accounts';
import { expect, goToTab, onDesktop, startAsAdult, tab, test } from './guide';
import { addPhotos, button, checkbox, expectBanner, fill, heading, press } from './steps/controls';
import { entry, passGates, writePost } from './steps/fanWall';
import { openBySearch } from './steps/home';
import { standAway, untilAllTabs, VENUE_LINK, VENUE_NAME } from './steps/livelyVenue';
import { bubble, send } from './steps/pairvo';
import { openOwnItems, pickDate } from './steps/proItems';
import { boxOf, openTournament, scoreGame } from './steps/pronostics';

// Each of these takes up to two minutes on a busy machine.
test.describe.configure({ timeout: 480_000 });

test('a guest follows a shared link, becomes a regular of the place, and meets another', async ({
  page: odile,
  otherPage: idris,
  guide,
}) => {
  await standAway(odile, guide, 10);

  await test.step('Odile wants to rate the place, and signs up for it', async () => {
    await startAsAdult(odile, VENUE_LINK);
    await untilAllTabs(odile);
    await goToTab(odile, 'Avis');
    await press(odile, 'Donner 5 étoiles');
    const question = odile.getByRole('alertdialog');
    await expect(question).toContainText('Connectez-vous pour pouvoir noter cet établissement.');
    await press(question, 'Connexion');
    await press(odile, 'Créer un compte');
    await odile.getByRole('radio', { name: /personnel/ }).click();
    await press(odile, 'Continuer');
    await fill(odile, {
      PRÉNOM: 'Odile',
      NOM: 'Brunet',
      "NOM D'UTILISATEUR": 'odile',
      EMAIL: 'odile@ulvara.example',
      'MOT DE PASSE': 'quenelle-69',
      'CONFIRMATION DU MOT DE PASSE': 'quenelle-69',
    });
    await press(odile, "S'inscrire");
    // The guest's two notifications belong to the device, not to her account.
    await expect(tab(odile, 'Notifications')).toHaveAccessibleName('Notifications');
  });

  await test.step('she finds the place again, checks in, rates it and keeps it', async () => {
    await openBySearch(odile, VENUE_NAME);
    await press(odile, 'Autoriser');
    // The button for leaving shows that she is checked in. Allowing access is the only press
    // before it, so the check-in has to follow by itself. Her visit on the profile that Idris
    // opens later depends on it.
    await expect(button(odile, 'Partir')).toBeVisible();
    await untilAllTabs(odile);
    await goToTab(odile, 'Avis');
    await press(odile, 'Donner 5 étoiles');
    await expect(odile.getByText(`Vous avez noté ${VENUE_NAME} avec 5 étoiles.`)).toBeVisible();
    // After the rating, the focus must be on the star she pressed, so that someone using the
    // keyboard goes on from there.
    await expect(button(odile, 'Donner 5 étoiles')).toBeFocused();
    await press(odile, 'Ajouter aux favoris');
    await expect(button(odile, 'Retirer des favoris')).toBeVisible();
  });

  await test.step('she bets on the next game', async () => {
    await openTournament(odile);
    const { addGoal, validate, validated } = boxOf(odile, scoreGame);
    await addGoal(0);
    await validate.click();
    await expect(validated).toBeVisible();
    await press(odile, 'Fermer');
  });

  await test.step('she posts on the wall, and asks another poster for a match', async () => {
    await passGates(odile);
    await writePost(odile, 'Première quenelle, et pas la dernière.');
    await expect(entry(odile, 'Première quenelle')).toContainText('Odile Brunet');
    // The name is looked up inside his entry, because it may also stand elsewhere on the wall.
    await button(entry(odile, 'Petit guide pour une première visite'), /^Idris Montel/).click();
    await expect(heading(odile, 'Idris Montel')).toBeVisible();
    await press(odile, 'Match');
    await expectBanner(odile, 'Demande envoyée');
    await expect(button(odile, 'En attente')).toBeVisible();
  });

  await test.step('Idris follows the notification to her profile, sees her visit and accepts', async () => {
    // Idris starts only after the request has been sent, so its notification is waiting when his
    // page loads.
    await guide.startAs(idris, demoAccounts.friend);
    await goToTab(idris, 'Notifications');
    await press(idris, /Odile aimerait vous rencontrer/);
    await expect(heading(idris, 'Odile Brunet')).toBeVisible();
    await goToTab(idris, 'Visites');
    // The visit comes from her check-in, and he can see it before he accepts.
    await expect(button(idris, /^Chez Marthe et Gustin/)).toBeVisible();
    await press(idris, 'Accepter');
    await expectBanner(idris, 'Demande acceptée');
    await expect(button(idris, 'Matché')).toBeVisible();
    await press(idris, 'Fermer');
  });

  await test.step('her notification leads to him, and she writes', async () => {
    // She is still on his profile, with earlier screens beneath it. These three presses close them
    // one after another, down to the tabs.
    await press(odile, 'Fermer', 'Retour', 'Fermer');
    await goToTab(odile, 'Notifications');
    await press(odile, /Idris a accepté/);
    await expect(button(odile, 'Matché')).toBeVisible();
    await press(odile, /^Écrire à Idris/);
    await send(odile, 'Merci pour le guide !');
    // The mark must say delivered before Idris opens the conversation, which he does only in the
    // next step.
    await expect(odile.getByRole('img', { name: 'Distribué' })).toBeVisible();
  });

  await test.step('his notification leads to the conversation, and he answers', async () => {
    // He is still on the Notifications tab, so he leaves it and comes back to open it anew.
    await goToTab(idris, 'Ulvara');
    await goToTab(idris, 'Notifications');
    await press(idris, /Odile vous a écrit/);
    await expect(bubble(idris, 'Merci pour le guide !')).toBeVisible();
    await send(idris, 'Samedi, table du fond ?');
    // Nothing is pressed on her page here: the answer has to appear in the open conversation by
    // itself.
    await expect(bubble(odile, 'Samedi, table du fond ?')).toBeVisible();
  });

  await test.step('her own tabs show all that she has done', async () => {
    await press(odile, 'Retour', 'Fermer');
    await goToTab(odile, 'Favoris');
    await expect(button(odile, new RegExp(VENUE_NAME))).toBeVisible();
    await goToTab(odile, 'Mon Profil');
    // One trace for each tab: the check-in, the post, the bet and the match. The pattern for the
    // match allows any space, or none, between the label and its count of 1.
    const traces = {
      Visites: VENUE_NAME,
      'Espace Fan': 'Première quenelle',
      Pronostics: 'Trophée des Gones',
      Pairvo: /Mes Matchs\s*1/,
    };
    for (const [name, trace] of Object.entries(traces)) {
      await goToTab(odile, name);
      // The panel is found by the name of its tab, so text left in another panel cannot satisfy
      // the check.
      await expect(odile.getByRole('tabpanel', { name })).toContainText(trace);
    }
  });
});

test.describe('in a desktop window', () => {
  test.use(onDesktop);

  test('a professional publishes an event, and a follower opens it from her notification', async ({
    page: marthe,
    otherPage: camille,
    guide,
    now,
  }) => {
    const EVENT = 'Bal des canuts';

    await test.step('Marthe creates an event at her place', async () => {
      await openOwnItems(marthe, guide, 'Mes lieux');
      await press(marthe, new RegExp(`^${VENUE_NAME}`), 'Événements', 'Nouvel événement');
      await checkbox(marthe, 'Concerts').click();
      await fill(marthe, { "NOM DE L'ÉVÉNEMENT": EVENT, DESCRIPTION: 'On pousse les tables.' });
      await press(marthe, 'Suivant');
      // A date in 2040 keeps the event in the future while the test runs. It ends two and a half
      // hours after it starts, on the same evening.
      await pickDate(marthe, 'DATE DE DÉBUT', 0, '2040-06-01T20:30');
      await pickDate(marthe, 'DATE DE FIN', 0, '2040-06-01T23:00');
      await press(marthe, 'Suivant');
      await addPhotos(marthe, button(marthe, 'Choisir des photos'), ['terrace']);
      await expect(button(marthe, 'Retirer la photo')).toBeVisible();
      // The remaining steps of the form are passed without any input, so they have to be optional.
      await press(marthe, 'Suivant', 'Suivant', 'Terminer');
      await expectBanner(marthe, /ajouté/);
    });

    await test.step('the notification of its approval leads her to it, and she publishes it', async () => {
      await press(marthe, "Demande d'approbation");
      await expect(button(marthe, 'Approbation demandée')).toBeDisabled();
      // The review has ended by then, which the server notices when the owner's list is requested.
      await guide.setClock(new Date(now().getTime() + 60_000));
      // The result is not used: the call is made for its effect on the server. It has to follow
      // the clock's step of 60 seconds, or the approval would not be due yet.
      await guide.callApi('account/events/not-published', { as: demoAccounts.professional });
      await goToTab(marthe, 'Notifications');
      // The pattern asks for the approval and the name of the event in one entry, so a
      // notification about another item is not opened by mistake.
      await press(marthe, new RegExp(`Votre fiche est validée.*${EVENT}`), 'Publier');
      await expect(button(marthe, 'Cacher')).toBeVisible();
    });

    await test.step('Camille finds it by the search, and follows it', async () => {
      await guide.startAs(camille, demoAccounts.main);
      await openBySearch(camille, EVENT);
      await press(camille, 'Ajouter aux favoris');
      // Camille is the one fan, so the notification sent in the next step has exactly one
      // recipient.
      await expect(button(camille, '1 fan')).toBeVisible();
      await press(camille, 'Retour', 'Fermer');
    });

    await test.step('Marthe notifies the followers', async () => {
      await press(marthe, 'Notifications', 'Créer');
      await fill(marthe, { TITRE: 'L’accordéon est arrivé', CONTENU: 'Venez avec de bonnes chaussures.' });
      await press(marthe, 'Envoyer');
      await expectBanner(marthe, /envoyée/);
      // '@' matches any element whose text contains it, and an array makes toHaveText compare the
      // whole list. One address too many would fail as surely as a wrong one.
      await expect(marthe.getByText('@')).toHaveText([demoAccounts.main]);
    });

    await test.step('Camille opens the event from the notification', async () => {
      await goToTab(camille, 'Notifications');
      await press(camille, /L’accordéon est arrivé/);
      await expect(heading(camille, EVENT)).toBeVisible();
      await expect(camille.getByText('On pousse les tables.')).toBeVisible();
      // She follows the event from the search, and opening it through the notification must show
      // that state as well.
      await expect(button(camille, 'Retirer des favoris')).toBeVisible();
    });
  });
});
