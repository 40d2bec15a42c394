import type { Page } from '@playwright/test';

import type { Survey } from './survey';

/** Returns a list that grows by each error of the page, of its console and of the server. */
export const collectErrors = (page: Page) => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(`Uncaught error: ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    // The browser logs every lost connection and every refusal, even that of a wrong password. Responses are judged below.
    if (message.type() === 'error' && !/^(Failed to load resource|WebSocket connection)/.test(message.text()))
      errors.push(`Console error: ${message.text()}`);
  });
  page.on('response', (response) => {
    const isRefusal = response.status() < 500 && response.url().includes('/api/');
    if (response.status() >= 400 && !isRefusal) errors.push(`${response.status()} from ${response.url()}`);
  });
  return errors;
};

const LEAKED_VALUE = /\bundefined\b|\bNaN\b|\[object \w+\]|Invalid Date/;

const WAY_OUT = /^(Retour|Back|Fermer|Close|Annuler|Cancel|Passer|Skip)\b/i;

/** An iPhone has no Back button, so every screen has to show a way out of its own. */
const hasWayOut = ({ controls, depth, hasDialog }: Survey) =>
  depth === 0 || hasDialog || controls.some(({ role, name }) => role === 'tab' || WAY_OUT.test(name));

/** Says what is wrong with a screen. It may only be loading, so a fault counts once it has lasted. */
export const faultOf = (survey: Survey) => {
  const leaked = LEAKED_VALUE.exec(survey.text)?.[0];
  if (survey.failedBoundary) return `The error boundary "${survey.failedBoundary}" has caught an error.`;
  if (leaked) return `The screen shows "${leaked}".`;
  if (survey.isSpinning) return 'A spinner never ends.';
  if (survey.controls.length === 0)
    return survey.text.trim() ? 'Dead end: nothing can be pressed.' : 'The page is blank.';
  if (!hasWayOut(survey)) return 'Dead end: the screen shows no way out.';
  return undefined;
};
