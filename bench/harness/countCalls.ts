import type { Page } from '@playwright/test';

/** This is how `memo(` looks in the bundle. */
const MEMO = String.raw`(?:/\*#__PURE__\*/)?\(0, \w+\.memo\)\(`;

/** Matches the code before a function that has no name of its own, as in `const Row = memo(`. */
const WRAPPED = new RegExp(String.raw`(\w+) = ${MEMO}$`);

const declarationOf = (name: string) =>
  new RegExp(
    String.raw`\b(class|function) ${name}\b|\b${name} = (${MEMO})?(async )?(function|\((?!0, )|\w+ =>)`,
  );

/**
 * Counts how often the named functions run during `act`: for a component that is its renders, for a class with its
 * own constructor its instances. V8's coverage counters do the counting, so the app needs no instrumentation, only the
 * unminified build. Functions of the same name are added up. `act` should wait until its effect is on screen.
 */
export const countCalls = async <Name extends string>(
  page: Page,
  names: Name[],
  act: () => Promise<unknown>,
) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Profiler.enable');
  await session.send('Profiler.startPreciseCoverage', { callCount: true, detailed: false });
  await act();
  await page.evaluate('new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))');
  const { result } = await session.send('Profiler.takePreciseCoverage');
  await session.detach();

  const urls = await page.evaluate(() =>
    performance.getEntriesByType('resource').flatMap(({ name }) => (name.endsWith('.js') ? [name] : [])),
  );
  const sources = new Map<string, string>();
  for (const url of urls) sources.set(url, await (await fetch(url)).text());

  const calls = new Map<string | undefined, number>();
  for (const { url, functions } of result) {
    for (const { functionName, ranges } of functions) {
      const { startOffset = 0, count = 0 } = ranges[0] ?? {};
      const before = sources.get(url)?.slice(Math.max(0, startOffset - 200), startOffset) ?? '';
      const name = WRAPPED.exec(before)?.[1] ?? functionName;
      calls.set(name, (calls.get(name) ?? 0) + count);
    }
  }

  // A misspelt or renamed function would count zero calls and pass every limit.
  for (const name of names) {
    const declaration = declarationOf(name);
    if (![...sources.values()].some((source) => declaration.test(source)))
      throw new Error(`The loaded scripts declare no function ${name}. For memo(Cell), count Cell.`);
  }
  return Object.fromEntries(names.map((name) => [name, calls.get(name) ?? 0])) as Record<Name, number>;
};
