import type { Page } from '@playwright/test';

import { DEMO_PASSWORD, demoAccounts } from '../../server/demo/accounts';
import type { Random } from '../../server/demo/Random';
import type { Outing } from './outings';
import type { Control, Survey } from './survey';

type Move = { description: string; make: (page: Page) => Promise<unknown> };

const TEXTS = [
  'bouchon',
  'Rue Mercière',
  'Léa',
  'Une très bonne adresse, à deux pas de la Saône.',
  '12',
  '',
  '   ',
  `<b>"l'été"</b> & 100% (?#\\ 🎉`,
  'https://ulvara.example/?a=%',
  'Anticonstitutionnellement'.repeat(12),
];

/** Most of the time a field gets what it asks for, or the walk would never get past a form. */
const FITTING_TEXTS: [accepts: RegExp, texts: string[]][] = [
  [/password/, [DEMO_PASSWORD]],
  [/email/, [...Object.values(demoAccounts), 'promeneur@ulvara.example']],
  [/tel/, ['0478123456']],
  [/numeric|decimal/, ['0', '2', '69002']],
  [/./, TEXTS.slice(0, 4)],
];

const type = (random: Random, { name, accepts = '', x, y }: Control): Move => {
  const fitting = FITTING_TEXTS.find(([pattern]) => pattern.test(accepts))?.[1] ?? TEXTS;
  const text = random.pick(random.chance(0.7) ? fitting : TEXTS);
  const submits = random.chance(0.3);
  return {
    description: `type "${text.slice(0, 30)}" into "${name}"${submits ? ', then Enter' : ''}`,
    make: async ({ mouse, keyboard }) => {
      await mouse.click(x, y);
      await keyboard.press('ControlOrMeta+A');
      await (text ? keyboard.insertText(text) : keyboard.press('Backspace'));
      if (submits) await keyboard.press('Enter');
    },
  };
};

/** The browser ignores text in a date or time field, but the arrow keys change the part that was clicked. */
const adjustDate = (random: Random, { name, x, y }: Control): Move => {
  const key = random.pick(['ArrowUp', 'ArrowDown']);
  const count = random.pick([1, 3, 10]);
  return {
    description: `press ${key} ${count} times in "${name}"`,
    make: async ({ mouse, keyboard }) => {
      await mouse.click(x, y);
      for (let time = 0; time < count; time++) await keyboard.press(key);
    },
  };
};

const press = (random: Random, { role, name, x, y }: Control): Move => {
  const clickCount = random.chance(0.08) ? 2 : 1;
  return {
    description: `${clickCount === 2 ? 'double-press' : 'press'} ${role} "${name}"`,
    make: ({ mouse }) => mouse.click(x, y, { clickCount }),
  };
};

const scroll = (random: Random, { name, x, y }: Control): Move => {
  const distance = random.pick([-2000, 400, 700, 3000]);
  return {
    description: `scroll by ${distance} over "${name}"`,
    make: async ({ mouse }) => {
      await mouse.move(x, y);
      await mouse.wheel(0, distance);
    },
  };
};

const back: Move = { description: 'Back', make: (page) => page.evaluate('history.back()') };
const wait: Move = { description: 'wait', make: (page) => page.waitForTimeout(500) };
const disconnect: Move = { description: 'go offline', make: (page) => page.context().setOffline(true) };
const connect: Move = { description: 'go online', make: (page) => page.context().setOffline(false) };
const reload: Move = {
  description: 'reload',
  make: async (page) => {
    // Without a connection the browser would show a page of its own, and the survey learns late that it has gone.
    await connect.make(page);
    await page.reload();
  },
};
const refuse: Move = {
  description: 'let the server refuse the next request',
  make: (page) => page.route('**/api/**', (route) => route.fulfill({ status: 422, json: {} }), { times: 1 }),
};
const escape: Move = { description: 'Escape', make: ({ keyboard }) => keyboard.press('Escape') };

/** A walk rarely finds its way back to a deep screen, so it sets out again when it has left it for this many moves. */
const MOVES_ASTRAY = 6;

/** It also sets out again after this many moves, as it may have come to the same screen of another item. */
const MOVES_PER_APPROACH = 40;

/** Without its account, an outing can't reach its goal any more. */
const END_OF_SESSION = /^(Se déconnecter|Logout)$/;

/** A control of the approach may come late, and one random press can lead far away from it. */
const WAITS = 4;

/**
 * Returns a function that chooses the next move. After the outing's approach it prefers controls that it hasn't used
 * and those of its interest, because pure chance would stay among the photos and profiles near the start.
 */
export const createWalker = (random: Random, { link, approach = [], interest }: Outing) => {
  let ahead = approach;
  let [moveCount, waitCount, movesAstray] = [0, 0, 0];
  let goal: string | undefined;
  const uses = new Map<string, number>();
  const usesOf = (key: string) => uses.get(key) ?? 0;

  const chooseControl = ({ route, controls }: Survey) => {
    const keysOf = ({ name, look }: Control) => [`${route} ${name}`, `${route} ${look}`] as const;
    // Lookalikes share their weight, or a long list would hide the one button beside it.
    const weightOf = (control: Control) => {
      if (approach.length > 0 && END_OF_SESSION.test(control.name)) return 0;
      const [byName, byLook] = keysOf(control);
      const lookalikes = controls.filter(({ look }) => look === control.look).length;
      const appeal = interest?.test(control.name) ? 40 : 1;
      return appeal / ((1 + usesOf(byName)) ** 2 * Math.sqrt(lookalikes * (1 + usesOf(byLook))));
    };
    let rest = random.next() * controls.reduce((sum, control) => sum + weightOf(control), 0);
    const chosen = controls.find((control) => (rest -= weightOf(control)) <= 0) ?? random.pick(controls);
    for (const key of keysOf(chosen)) uses.set(key, usesOf(key) + 1);
    return chosen;
  };

  /** It skips the controls that aren't there, such as terms that have been accepted before. */
  const nextOfApproach = ({ controls }: Survey) => {
    for (const [index, pattern] of ahead.entries()) {
      const matches = controls.filter(({ name }) => pattern.test(name));
      if (matches.length === 0) continue;
      ahead = ahead.slice(index + 1);
      return random.pick(matches);
    }
    return undefined;
  };

  const setOut = (): Move => {
    ahead = approach;
    [moveCount, waitCount, movesAstray] = [0, 0, 0];
    goal = undefined;
    return {
      description: `open ${link}`,
      make: async (page) => {
        await connect.make(page);
        await page.goto(link);
      },
    };
  };

  return (survey: Survey): Move => {
    const waypoint = nextOfApproach(survey);
    if (waypoint) return press(random, waypoint);
    if (ahead.length > 0 && waitCount++ < WAITS) return wait;
    ahead = [];

    goal ??= survey.route;
    movesAstray = survey.route === goal ? 0 : movesAstray + 1;
    if (approach.length > 0 && (movesAstray > MOVES_ASTRAY || ++moveCount > MOVES_PER_APPROACH))
      return setOut();

    if (survey.isOffline) {
      if (random.chance(0.15)) return connect;
    } else {
      if (random.chance(0.02)) return disconnect;
      if (random.chance(0.03)) return refuse;
      if (random.chance(0.01)) return reload;
    }
    if (random.chance(0.01)) return escape;
    // The longer a route has been used, the sooner it is left. At depth 0 Back would leave the app.
    uses.set(survey.route, usesOf(survey.route) + 1);
    if (random.chance(Math.min(usesOf(survey.route) / 150, 0.3)) && survey.depth > 0) return back;
    if (random.chance(0.1)) return scroll(random, random.pick(survey.controls));
    const control = chooseControl(survey);
    if (/^(date|time)/.test(control.accepts ?? '')) return adjustDate(random, control);
    return control.accepts ? type(random, control) : press(random, control);
  };
};
