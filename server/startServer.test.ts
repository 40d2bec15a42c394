import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { findToken, issueUserTokens } from './accounts/tokens';
import { checkIns } from './catalogue/checkIns';
import { startServer } from './index';
import { notifications } from './notifications/notifications';
import { persistWorld } from './world/persistWorld';

const folder = mkdtempSync(path.join(tmpdir(), 'city-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('serves the app, its deep links and the API from one origin, and injects faults', async () => {
  writeFileSync(path.join(folder, 'index.html'), '<title>app</title>');
  const script = 'app-0123456789abcdef0123456789abcdef.js';
  writeFileSync(path.join(folder, script), 'run()');
  // Port 0 lets the system pick a free port, so the real one has to be read from the returned URL.
  const { url, close } = await startServer({ port: 0, webRoot: folder, fresh: true });
  try {
    const port = Number(new URL(url).port);
    // A port that is taken must reject the promise instead of leaving the caller waiting.
    await expect(startServer({ port, fresh: true })).rejects.toMatchObject({ code: 'EADDRINUSE' });

    expect(await (await fetch(`${url}/category/bars/item/le-paravent?locale=fr`)).text()).toContain('app');
    const response = await fetch(`${url}/${script}`);
    expect(response.headers.get('Cache-Control')).toContain('immutable');
    expect(await response.text()).toBe('run()');
    expect((await fetch(`${url}/api/nowhere`)).status).toBe(404);
    // A missing file must not get the app's page, as the deep link above does, or a browser would
    // receive HTML as a script.
    expect((await fetch(`${url}/gone.js`)).status).toBe(404);

    const fail = (fault: unknown) =>
      fetch(`${url}/stand-in/faults`, {
        method: 'POST',
        body: JSON.stringify(fault),
        headers: { 'Content-Type': 'application/json' },
      });
    const countries = () => fetch(`${url}/api/countries`);
    await fail({ path: 'countries', status: 503, times: 2 });
    // The array's elements are awaited in order, so the two faulty answers come first and the
    // third request finds the fault used up.
    expect([(await countries()).status, (await countries()).status, (await countries()).status]).toEqual([
      503, 503, 200,
    ]);
    await fail({ path: 'countries', body: '<html>' });
    expect(await (await countries()).text()).toBe('<html>');
    await fail({ path: 'countries', drop: true });
    await expect(countries()).rejects.toThrow();
  } finally {
    await close();
  }
});

test('persists the inbox and the check-ins across a restart, and tokens only as hashes', async () => {
  const first = persistWorld(folder);
  // Each list is cut to its first record, so the length of 1 below shows that the change itself
  // was saved.
  for (const records of [notifications, checkIns]) records(first.world).splice(1);
  const { access_token } = issueUserTokens(first.world, '1');
  // The save must finish before the second world reads the folder.
  await first.save();

  const second = persistWorld(folder);
  for (const records of [notifications, checkIns]) expect(records(second.world)).toHaveLength(1);
  expect(findToken(second.world, access_token)?.userID).toBe('1');
  expect(second.world.serialize()).not.toContain(access_token);
});
