/*
 * Checks the iOS permissions and entitlements that Expo resolves from the app's config, without
 * generating a project.
 */
import { execFileSync } from 'node:child_process';

/** Resolves what the native projects would be generated from. */
const readConfig = (settings: Record<string, string> = {}) => {
  const command = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'];
  // Later entries win: a test's settings override the presets, and those override the developer's
  // shell.
  const env = { ...process.env, EXPO_NO_DOTENV: '1', APPLE_SIGN_IN: '', ...settings };
  return JSON.parse(execFileSync(process.execPath, command, { env, encoding: 'utf8' }));
};

test('iOS asks for what the app uses, in both languages, and for Sign in with Apple only if it is set', () => {
  const { ios, locales } = readConfig();
  const usages = Object.keys(ios.infoPlist).filter((key) => key.endsWith('UsageDescription'));
  // Both sides are sorted, so a permission without a text fails, and so does a text without a
  // permission.
  expect(usages.sort()).toEqual(Object.keys(locales.fr.ios).sort());
  expect(usages.sort()).toEqual(Object.keys(locales.en.ios).sort());
  expect(ios.entitlements).toEqual({});
  // The key stands in an array because toHaveProperty would read the dots of a plain string as a
  // path.
  expect(readConfig({ APPLE_SIGN_IN: 'true' }).ios.entitlements).toHaveProperty([
    'com.apple.developer.applesignin',
  ]);
});
