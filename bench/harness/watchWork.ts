import type { Page } from '@playwright/test';

export type Work = {
  /** Each render of a component, with the names of the routes around it. */
  renders: { component: string; routes: string[] }[];
  /** The keys that were written to storage or removed from it. */
  writes: string[];
};

/**
 * React reports each commit to its developer tools' hook, in production too. A fiber that differs from the one of the
 * commit before and has the flag PerformedWork was rendered; below a child that is the same, nothing was.
 */
const WATCH = `(() => {
  const PERFORMED_WORK = 1;
  window.work = { renders: [], writes: [] };

  const visit = (fiber, outerRoutes) => {
    const route = fiber.memoizedProps?.route?.name;
    const routes = route && route !== outerRoutes.at(-1) ? [...outerRoutes, route] : outerRoutes;
    const component = fiber.type?.render ?? fiber.type;
    if (fiber.flags & PERFORMED_WORK && typeof component === 'function')
      work.renders.push({ component: component.displayName ?? component.name, routes });
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, routes);
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer, root) => visit(root.current, []),
  };

  for (const [method, keyIndex] of [['put', 1], ['delete', 0]]) {
    const original = IDBObjectStore.prototype[method];
    IDBObjectStore.prototype[method] = function (...args) {
      work.writes.push(String(args[keyIndex]));
      return original.apply(this, args);
    };
  }
})()`;

/** The work has ended after this many milliseconds without any, which is longer than the persistence waits. */
const QUIET = 800;

/**
 * Has to be called before the app launches. Resolves to a function that returns all renders and writes that `act`
 * causes. Unlike `countCalls` it needs no names, so it also sees the components that nobody suspected.
 */
export const watchWork = async (page: Page) => {
  await page.addInitScript(WATCH);
  return async (act: () => Promise<unknown>) => {
    await page.evaluate('work = { renders: [], writes: [] }');
    await act();
    return page.evaluate<Work>(`(async () => {
      for (let before; before !== work.renders.length + work.writes.length; ) {
        before = work.renders.length + work.writes.length;
        await new Promise((resolve) => setTimeout(resolve, ${QUIET}));
      }
      return work;
    })()`);
  };
};
