/*
 * Runs a sign-up with activation by mailed code, and a password change, under other settings of
 * the edition. The mock replaces the configuration for both tests, and each launches the app anew.
 * The replaced settings bring up screens that the tests then look for, such as the terms switch
 * and the code fields.
 */
import { screen } from '@testing-library/react-native';

import { DEMO_PASSWORD, demoAccounts } from '../server/demo/accounts';
import { goToTab, launchApp, openRoute, press, user } from './phone';

// Jest lifts this call above the imports, so the app's modules already load with these values. The
// spread keeps the real configuration for everything not listed.
jest.mock('@/core/edition/appConfig', () => ({
  ...jest.requireActual('@/core/edition/appConfig'),
  allowAccountTypeSelectionInSignUp: false,
  enableFacebookLogin: false,
  isOriginalFormsLayout: true,
  isOriginalLoginScreenLayout: true,
  showAcceptTermsNConditionsInAccountCreationScreen: true,
  showActivateAccountScreen: true,
  showTitleinlanding: true,
}));

const fill = async (values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values))
    await user.paste(await screen.findByLabelText(label), text);
};

test('a sign-up without a choice of account asks for the terms, and then for the mailed code', async () => {
  const { guide, store } = await launchApp();
  await openRoute('landing');
  await screen.findByRole('heading', { name: 'Bienvenue sur Ulvara' });
  expect(screen.queryByText(/Facebook/)).toBeNull();
  await press('Créer un compte');
  await screen.findByRole('heading', { name: 'Compte personnel' });
  await fill({
    PRÉNOM: 'Odile',
    NOM: 'Brunet',
    "NOM D'UTILISATEUR": 'odile',
    EMAIL: 'odile@ulvara.example',
    'MOT DE PASSE': 'un-bon-secret',
    'CONFIRMATION DU MOT DE PASSE': 'un-bon-secret',
  });
  expect(screen.getByRole('button', { name: "S'inscrire" })).toBeDisabled();
  await user.press(screen.getByRole('switch', { name: /termes/ }));
  await press("S'inscrire");

  // Five zeros make a wrong code, and the message must come without any press: the last digit
  // submits.
  for (const position of [1, 2, 3, 4, 5]) await fill({ [`Chiffre ${position} sur 5`]: '0' });
  await screen.findByText("Code d'activation incorrect.");
  await press('Recevoir un nouveau code');
  await screen.findByText(/nouveau code d'activation a été envoyé/);
  // The whole code goes into the first field and has to spread over the others and submit. The
  // mail is read after the message about a new code, as before that the last mail could hold the
  // old one.
  await fill({ 'Chiffre 1 sur 5': (await guide.lastMail()).code });
  await goToTab('Préférences');
  expect(store.getState().activateAccountRequest.success).toBe(true);
});

test('an activated account logs in and changes its password in the original layouts', async () => {
  await launchApp();
  await openRoute('login', { userEmail: demoAccounts.newcomer });
  await fill({ 'MOT DE PASSE': DEMO_PASSWORD });
  await press('Se connecter');
  await goToTab('Préférences');
  await openRoute('changePassword');
  await fill({ 'ANCIEN MOT DE PASSE': DEMO_PASSWORD, 'NOUVEAU MOT DE PASSE': 'un-autre-secret' });
  await press('Changer de mot de passe');
  await screen.findByText('Votre mot de passe a été modifié.');
});
