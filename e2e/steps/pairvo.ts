/*
 * Leads to the chats and the match list through the app's tabs, and sends messages. The openers
 * end with a press and don't wait for the list, while `send` needs a conversation that is already
 * on screen.
 */
import type { Page } from '@playwright/test';

import { goToTab, tab } from '../guide';
import { field, press } from './controls';

export const messageField = (page: Page) => field(page, /^(Écrire un|Write a) message/);

/** The chat list below a conversation shows the last message too. */
export const bubble = (page: Page, text: string | RegExp) =>
  page.getByRole('log').getByText(text, { exact: true });

export const openChats = async (page: Page) => {
  await goToTab(page, 'Notifications');
  await press(page, /^(Mes|My) Chats$/);
};

export const openMatchList = async (page: Page, name: RegExp) => {
  await goToTab(page, 'Mon Profil');
  await tab(page, 'Pairvo').click();
  await press(page, name);
};

/**
 * Filling replaces whatever draft the field held.
 */
export const send = async (page: Page, text: string) => {
  await messageField(page).fill(text);
  await press(page, 'Envoyer');
};
