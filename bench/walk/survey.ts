import type { Page } from '@playwright/test';

export type Control = {
  role: string;
  name: string;
  /** Controls that look alike, such as the rows of a list, have the same look. */
  look: string;
  /** Only a text field has this. It is the field's type, input mode and autocomplete hint. */
  accepts?: string;
  x: number;
  y: number;
};

/** This is what a person sees on the screen, and could press. */
export type Survey = {
  route: string;
  text: string;
  controls: Control[];
  /** It counts how often Back would stay in the app. */
  depth: number;
  hasDialog: boolean;
  isSpinning: boolean;
  isOffline: boolean;
  failedBoundary?: string;
};

type Fiber = {
  child?: Fiber;
  sibling?: Fiber;
  memoizedProps?: { name?: string; value?: { getCurrentRoute?: () => { name: string } | undefined } };
  memoizedState?: { hasFailed?: boolean };
};

/** This runs in the page, so it can use nothing from outside itself. */
const surveyDocument = (): Survey => {
  const PRESSABLE = `button, a[href], input, textarea, select, [contenteditable="true"], [tabindex="0"]:not([role="tabpanel"]),
    [role="button"], [role="link"], [role="tab"], [role="radio"], [role="checkbox"], [role="switch"]`;
  const TYPABLE =
    'textarea, [contenteditable="true"], input:not([type="checkbox"], [type="radio"], [type="range"])';

  const centreOf = (element: Element) => {
    const { left, top, right, bottom } = element.getBoundingClientRect();
    const [x1, x2] = [Math.max(left, 0), Math.min(right, innerWidth)];
    const [y1, y2] = [Math.max(top, 0), Math.min(bottom, innerHeight)];
    const centre = { x: (x1 + x2) / 2, y: (y1 + y2) / 2 };
    const isOnTop = x2 > x1 && y2 > y1 && element.contains(document.elementFromPoint(centre.x, centre.y));
    return isOnTop ? centre : undefined;
  };

  const controls: Control[] = [...document.querySelectorAll<HTMLInputElement>(PRESSABLE)].flatMap(
    (element) => {
      const centre = !element.matches(':disabled, [aria-disabled="true"]') && centreOf(element);
      if (!centre) return [];
      const isTypable = element.matches(TYPABLE) && !element.readOnly;
      const label = document.getElementById(element.getAttribute('aria-labelledby') ?? '') ?? element;
      return {
        role: element.role ?? element.localName,
        name: (element.ariaLabel || element.placeholder || label.textContent).slice(0, 50),
        look: element.className + element.firstElementChild?.className,
        accepts: isTypable ? `${element.type} ${element.inputMode} ${element.autocomplete}` : undefined,
        ...centre,
      };
    },
  );

  // A drawer's backdrop closes it, although it is no button.
  if (document.querySelector('[data-testid="drawer"]'))
    controls.push({ role: 'backdrop', name: '', look: '', x: innerWidth / 2, y: 4 });

  // The route and the boundaries are read from React's tree, so the app needs no global for the walk.
  const [, container] =
    Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.includes('Container')) ?? [];
  const fibers: Fiber[] = container ? [container.stateNode.current] : [];
  let route, failedBoundary;
  for (const { child, sibling, memoizedProps, memoizedState } of fibers) {
    route ??= memoizedProps?.value?.getCurrentRoute?.()?.name;
    if (memoizedState?.hasFailed) failedBoundary = memoizedProps?.name;
    fibers.push(...[child, sibling].filter((fiber) => !!fiber));
  }

  return {
    route: route ?? 'none',
    text: document.body.innerText,
    controls,
    depth: history.state?.depth ?? 0,
    hasDialog: !!document.querySelector('dialog, [aria-modal]'),
    isSpinning: [...document.querySelectorAll('[role="progressbar"]:not([aria-valuenow])')].some(
      (spinner) => spinner.checkVisibility({ opacityProperty: true }) && centreOf(spinner),
    ),
    isOffline: !navigator.onLine,
    failedBoundary,
  };
};

/** Resolves once the document has stopped changing, or after a second if it never does. */
const untilStill = () =>
  new Promise<void>((resolve) => {
    const finish = () => {
      observer.disconnect();
      resolve();
    };
    let quiet = setTimeout(finish, 80);
    const observer = new MutationObserver(() => {
      clearTimeout(quiet);
      quiet = setTimeout(finish, 80);
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true });
    setTimeout(finish, 1000);
  });

/** Returns a function that surveys the page once it has come to rest. Call this before the page is opened. */
export const createSurveyor = async (page: Page) => {
  // tsx wraps named functions in this helper, also those that are sent to the page.
  await page.addInitScript('window.__name = (named) => named');

  const pending = new Set<unknown>();
  page.on('request', (request) => request.resourceType() !== 'image' && pending.add(request));
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  page.on('domcontentloaded', () => pending.clear());

  return async () => {
    const deadline = Date.now() + 3000;
    do await page.evaluate(untilStill);
    while (pending.size > 0 && Date.now() < deadline);
    return page.evaluate(surveyDocument);
  };
};
