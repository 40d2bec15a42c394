import { patternOf } from '../../e2e/tour/patternOf';
import type { Step, Target } from '../../e2e/tour/Stop';
import { Tour } from '../../e2e/tour/Tour';

/** React Native's animations read the clock in each frame, so they end in their first one. */
const SKIP_ANIMATIONS = `(() => {
  const { now } = Date;
  const request = requestAnimationFrame;
  window.requestAnimationFrame = (callback) =>
    request((time) => {
      Date.now = () => now() + 1000;
      try {
        callback(time);
      } finally {
        Date.now = now;
      }
    });
})()`;

/** A person takes a moment between two presses, and the app ignores what follows sooner on something else. */
const PRESS_CALMLY = `{
  let pauses = 0;
  const pause = (click) =>
    Object.defineProperty(click, 'timeStamp', { value: click.timeStamp + (pauses += 1000) });
  addEventListener('click', pause, { capture: true });
}`;

/** Resolves to the first matching element that is not covered, once it stands still in the viewport. */
const REACH = `window.reach = async (selector, pattern) => {
  const nameOf = (element) =>
    element.ariaLabel ?? (element.ariaLabelledByElements?.[0] ?? element).innerText.replace(/\\s+/g, ' ').trim();
  const matches = (element) => !element.closest('[inert], [aria-hidden=true], [role=alert]') &&
    element.checkVisibility({ visibilityProperty: true }) && pattern.test(nameOf(element));

  let before;
  for (const end = performance.now() + 60000; performance.now() < end; ) {
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    const element = [...document.querySelectorAll(selector)].find(matches);
    if (!element) continue;
    const { x, y, width, height } = element.getBoundingClientRect();
    if (before === x + ' ' + y) {
      if (x + width > 0 && x < innerWidth && y + height > 0 && y < innerHeight) return element;
      element.scrollIntoView({ block: 'center', inline: 'nearest' });
    }
    before = x + ' ' + y;
  }
  throw new Error('Nothing within reach matches ' + selector + ' ' + pattern);
}`;

const SELECTORS: Partial<Record<Target['role'], string>> = {
  button: ':is(button:not([role]), [role=button])',
  heading: '[role=heading]',
  tab: '[role=tab]',
};

/**
 * Takes the tour without animations, and finds and presses its most frequent targets inside the page. Playwright's
 * locators cost several times as much as the app does, which matters when every screen is opened twenty times.
 */
export class QuickTour extends Tour {
  /** Has to be called before the app launches. */
  async prepare() {
    await this.page.addInitScript(SKIP_ANIMATIONS);
    await this.page.addInitScript(PRESS_CALMLY);
    await this.page.addInitScript(REACH);
  }

  override async take(steps: Step[]) {
    for (const step of steps) {
      const reach = 'role' in step && this.scriptToReach(step, ':not([aria-disabled=true])');
      if (reach) await this.page.evaluate(`${reach}.then((element) => (element.focus(), element.click()))`);
      else await super.take([step]);
    }
  }

  override async expectOn(target: Target) {
    const reach = this.scriptToReach(target);
    await (reach ? this.page.evaluate(`${reach}.then(() => undefined)`) : super.expectOn(target));
  }

  private scriptToReach({ role, name, selected }: Target, state = '') {
    const selector = SELECTORS[role]?.concat(state, selected ? '[aria-selected=true]' : '');
    return selector && name && `reach('${selector}', ${patternOf(name, this.catalogue)})`;
  }
}
