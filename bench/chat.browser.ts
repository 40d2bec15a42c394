import type { Page } from '@playwright/test';

import type { Guide } from '../e2e/guide';
import { accountID } from '../server/accounts/demo/people';
import { demoAccounts } from '../server/demo/accounts';
import { inPage, PHONE, timeUntil, withApp } from './harness/browser';
import { compareTimings, fastestOf } from './harness/compare';
import { countCalls } from './harness/countCalls';
import { reportCount } from './harness/report';

const { main, friend, newcomer, professional } = demoAccounts;
const CHAT_ID = 1;
/** In milliseconds: long enough for the list to fill its window and for a read mark to be answered. */
const SETTLE = 800;
/** In milliseconds: long enough for both browsers to fall idle, and so short that the typing dots still show. */
const PAUSE = 250;
/** A delivery passes through four processes, so it takes many before one goes undisturbed. */
const DELIVERIES = 25;
/** The clocks of two pages can be compared only in absolute time. */
const NOW = 'performance.timeOrigin + performance.now()';

let lastID = 10_000;

const received = (id: number) => ({
  id,
  chat_id: CHAT_ID,
  sender_user_id: accountID(friend),
  receiver_user_id: accountID(main),
  receiver_status: 'unreaded',
  message: `Message ${id}.`,
  files: [],
  created_at: new Date().toISOString(),
});

const openChat = async (page: Page, guide: Guide, email: string) => {
  await guide.startAs(page, email);
  await page.evaluate(inPage.navigate('chatConversation', { chatId: CHAT_ID }));
  await page.getByRole('log').waitFor();
  await page.waitForTimeout(2 * SETTLE);
};

const measureLongChat = async (page: Page) => {
  const load = async (count: number) => {
    const items = Array.from({ length: count }, (_, index) => received(lastID - index));
    const meta = { chatId: CHAT_ID, reset: true, newestId: lastID };
    const payload = { items, pagination: {} };
    await page.evaluate(inPage.dispatch({ type: 'FETCH_CHAT_MESSAGES', phase: 'success', payload, meta }));
    await page.waitForTimeout(2 * SETTLE);
  };
  const receive = () => {
    const payload = received(++lastID);
    return timeUntil(
      page,
      inPage.dispatch({ type: 'ADD_NEW_MESSAGE', payload }),
      inPage.shows(payload.message),
    );
  };
  const receiveAmong = (count: number) => async () => {
    await load(count);
    return fastestOf(5, () => page.waitForTimeout(PAUSE).then(receive));
  };
  const countBubbles = async (act: () => Promise<unknown>) =>
    (await countCalls(page, ['MessageBubble'], () => act().then(() => page.waitForTimeout(SETTLE))))
      .MessageBubble;

  await compareTimings(
    [
      { label: 'An incoming message among 100', run: receiveAmong(100) },
      { label: 'among 2,000', run: receiveAmong(2000), atMost: 2 },
    ],
    3,
  );
  reportCount(
    'Bubbles mounted of 2,000',
    await page
      .getByRole('log')
      .getByText(/^Message \d+/)
      .count(),
    100,
  );
  // Now and then the list also mounts a batch of distant rows, which is no cost of the message.
  reportCount('An incoming message: bubbles rendered', await fastestOf(3, () => countBubbles(receive)), 1);
  reportCount(
    'A keystroke: bubbles rendered',
    await countBubbles(() => page.getByRole('textbox').press('a')),
    0,
  );
  const readMark = inPage.dispatch({ type: 'MARK_MESSAGES_AS_SEEN', payload: { chatId: CHAT_ID } });
  reportCount('A read mark: bubbles rendered', await countBubbles(() => page.evaluate(readMark)), 0);
};

/** Two other users exchange messages in pages without the app. Resolves to a function that times one delivery. */
const prepareBareDelivery = async (sender: Page, receiver: Page, guide: Guide) => {
  const [from, to] = await Promise.all([newcomer, professional].map((email) => guide.getToken(email)));
  const request = (token: { access_token: string }, method: string, path: string, body: string) =>
    `fetch(\`/${path}\`, { method: '${method}', headers: { Authorization: 'Bearer ${token.access_token}' },
      body: ${body} }).then((response) => response.json())`;
  const form = (fields: string) => `new URLSearchParams(\`${fields}\`)`;
  // The app sends a message as a multipart form, which takes the server longer to parse.
  const multipart = (fields: string) =>
    `[...${form(fields)}].reduce((data, field) => (data.append(...field), data), new FormData())`;
  const toReceiver = `receiver_user_id=${accountID(professional)}`;
  const channel = `private-messages.${accountID(professional)}`;

  await Promise.all([sender, receiver].map((page) => page.goto('/pages/about')));
  const { id } = await sender.evaluate<{ id: number }>(
    request(from, 'POST', 'api/pairvo/requests', form(toReceiver)),
  );
  await receiver.evaluate(request(to, 'PUT', `api/pairvo/requests/${id}`, form('status=matched')));
  await receiver.evaluate(`new Promise((resolve) => {
    const socket = new WebSocket('ws://' + location.host + '/app/ulvara');
    socket.onmessage = async (frame) => {
      const { event, data } = JSON.parse(frame.data);
      if (event === 'new-pairvo-message') window.arrivedAt = ${NOW};
      if (event === 'pusher_internal:subscription_succeeded') resolve();
      if (event !== 'pusher:connection_established') return;
      const signed = await ${request(to, 'POST', 'broadcasting/auth', form(`socket_id=\${JSON.parse(data).socket_id}&channel_name=${channel}`))};
      socket.send(JSON.stringify({ event: 'pusher:subscribe', data: { channel: '${channel}', ...signed } }));
    };
  })`);
  return () =>
    timeDelivery(
      sender,
      request(from, 'POST', 'api/pairvo/messages', multipart(`${toReceiver}&message=Salut`)),
      receiver,
    );
};

/** The receiver's page sets `window.arrivedAt`. */
const timeDelivery = async (sender: Page, send: string, receiver: Page) => {
  await receiver.evaluate('window.arrivedAt = undefined');
  await sender.waitForTimeout(PAUSE);
  const sentAt = await sender.evaluate<number>(`(() => { const now = ${NOW}; ${send}; return now; })()`);
  await sender.waitForTimeout(PAUSE);
  return Number(await (await receiver.waitForFunction('window.arrivedAt')).jsonValue()) - sentAt;
};

export const measure = () =>
  withApp(async (page, guide) => {
    const newPage = async () => {
      const browser = page.context().browser();
      if (!browser) throw new Error('The page has no browser.');
      return browser.newPage({ ...PHONE, baseURL: guide.url });
    };
    const otherPage = await newPage();
    await openChat(page, guide, main);
    await openChat(otherPage, guide, friend);

    const sendInApp = async () => {
      const text = `Salut ${++lastID}.`;
      await page.getByRole('textbox').fill(text);
      await otherPage.evaluate(`void new MutationObserver((_, observer) => {
        const now = ${NOW};
        if (!document.querySelector('[role=log]').textContent.includes('${text}')) return;
        window.arrivedAt = now;
        observer.disconnect();
      }).observe(document.body, { subtree: true, childList: true })`);
      return timeDelivery(page, inPage.click('[aria-label=Envoyer]'), otherPage);
    };
    await compareTimings(
      [
        {
          label: 'A bare request and event',
          run: await prepareBareDelivery(await newPage(), await newPage(), guide),
        },
        { label: 'from the send to the bubble in another browser', run: sendInApp, atMost: 3 },
      ],
      DELIVERIES,
    );
    await measureLongChat(page);
  });
