import { expect as baseExpect, type Page, type Request } from '@playwright/test';

import { DEMO_PASSWORD } from '../../server/demo/accounts';
import { firstLaunch, HOME } from './legs';
import { loadCatalogues } from './loadCatalogues';
import { patternOf } from './patternOf';
import type { Step, Stop, Target } from './Stop';

/** Scripts use the tour too, where Playwright's configuration doesn't apply. */
const expect = baseExpect.configure({ timeout: 20_000 });

/** A covered screen is inert, and the banner has a close button of its own. */
const WITHIN_REACH = 'xpath=self::*[not(ancestor::*[@inert or @role="alert"])]';

type Visitor = {
  /** This runs on the stop `from`, just before `stop` is opened. */
  before?: (stop: Stop, from: Target) => Promise<unknown>;
  /** This runs when the stop is open and has loaded. */
  visit?: (stop: Stop) => Promise<unknown>;
};

/**
 * Takes a page through the stops of `legs` as a user would, without reloading it.
 *
 *     const tour = new Tour(page, 'fr');
 *     await tour.launch({ visit });
 *     for (const leg of legs) {
 *       await tour.become(leg.as);
 *       await tour.walk(leg.stops, { visit });
 *     }
 *
 * The language has to be the browser's. A leg can be walked again and again. `guide.startAs` can replace `launch`
 * and `become`.
 */
export class Tour {
  protected readonly catalogue: object;
  private readonly passedGates = new Set<Stop>();
  private readonly pendingRequests = new Set<Request>();
  private user?: string;

  constructor(
    protected readonly page: Page,
    language: 'fr' | 'en' = 'fr',
  ) {
    this.catalogue = loadCatalogues()[language];
    page.on('request', (request) => request.url().includes('/api/') && this.pendingRequests.add(request));
    page.on('requestfinished', (request) => this.pendingRequests.delete(request));
    page.on('requestfailed', (request) => this.pendingRequests.delete(request));
    page.on('domcontentloaded', () => this.pendingRequests.clear());
  }

  /** Launches the app for the first time, and ends on the home tab as a guest. */
  async launch(visitor?: Visitor) {
    await this.page.goto('/');
    await this.walk([firstLaunch], visitor);
  }

  /** Signs out and in through the app's own screens, from the home tab to the home tab. */
  async become(email?: string) {
    if (email === this.user) return;
    await this.take([
      { role: 'tab', name: 'preferences_title' },
      {
        role: 'button',
        name: this.user ? 'preferences_logout_button_label' : 'preferences_login_button_label',
      },
    ]);
    const skip: Target = { role: 'button', name: 'landing_text_skip' };
    await this.expectOn(skip);
    await this.take(
      email
        ? [
            { role: 'button', name: 'landing_login_button_label' },
            { fill: { role: 'textbox', name: 'login_email_field_label' }, text: email },
            { fill: { role: 'textbox', name: 'login_password_field_label' }, text: DEMO_PASSWORD },
            { key: 'Enter' },
          ]
        : [skip],
    );
    await this.expectOn(HOME);
    this.user = email;
  }

  /** Opens each stop, then its further stops, and closes it. */
  async walk(stops: Stop[], visitor: Visitor = {}, from = HOME) {
    for (const stop of stops) {
      if (this.passedGates.has(stop)) continue;
      await naming(stop, async () => {
        await visitor.before?.(stop, from);
        await this.take(stop.open);
        await this.expectOn(stop.shows);
        await this.expectLoaded();
        await visitor.visit?.(stop);
        await this.take(stop.prepare ?? []);
      });
      await this.walk(stop.stops ?? [], visitor, stop.shows);
      await naming(stop, () => this.close(stop, from));
      if (stop.isGate) this.passedGates.add(stop);
    }
  }

  async close(stop: Stop, from: Target) {
    await this.take(stop.close);
    await this.expectOn(from);
    if (stop.shows.role === 'dialog') await expect(this.find(stop.shows)).toBeHidden();
  }

  async take(steps: Step[]) {
    for (const step of steps) {
      if ('role' in step) await this.find(step).click();
      else if ('fill' in step) await this.find(step.fill).fill(step.text);
      else if ('key' in step) await (step.on ? this.find(step.on) : this.page.keyboard).press(step.key);
      else await this.deliverLink(step.link);
    }
  }

  /** Waits until the target has slid into view and stands still. */
  async expectOn(target: Target) {
    const element = this.find(target);
    await expect(element).toBeInViewport();
    await element.scrollIntoViewIfNeeded({ timeout: 30_000 });
  }

  /** Waits until no request to the API is in flight and no spinner is in view. */
  async expectLoaded() {
    const spinners = this.page.getByRole('progressbar').locator(WITHIN_REACH);
    await expect(async () => {
      expect([...this.pendingRequests].map((request) => request.url())).toEqual([]);
      expect(await spinners.count(), 'spinners').toBe(0);
    }).toPass({ timeout: 30_000, intervals: [50] });
  }

  find({ role, name, selected }: Target) {
    const { page } = this;
    const pattern = name && patternOf(name, this.catalogue);
    const byRole = (each: Exclude<typeof role, 'text'> | 'alertdialog') =>
      page.getByRole(each, { name: pattern, selected });
    const candidates =
      role === 'text'
        ? page.getByText(pattern ?? '').filter({ visible: true })
        : role === 'dialog'
          ? byRole('dialog').or(byRole('alertdialog'))
          : byRole(role);
    return candidates.locator(WITHIN_REACH).first();
  }

  /** A page cannot receive a link as a phone does, but a step forward in the history delivers one the same way. */
  private deliverLink(path: string) {
    return this.page.evaluate((url) => {
      history.pushState({ depth: (history.state?.depth ?? 0) + 1 }, '', url);
      dispatchEvent(new PopStateEvent('popstate'));
    }, path);
  }
}

/** All stops run the same few lines, so a stack trace doesn't say which one failed. */
const naming = (stop: Stop, run: () => Promise<void>) =>
  run().catch((cause: unknown) => {
    throw new Error(`The tour failed at "${stop.name}".`, { cause });
  });
