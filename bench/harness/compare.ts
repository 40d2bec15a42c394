import { isOverLimit, reportRatios, type Timing } from './report';

type Candidate<Result> = Omit<Timing, 'milliseconds'> & { run: () => Result };

const ROUNDS = 30;
const ROUND_MILLISECONDS = 10;
const BROWSER_ROUNDS = 7;
/** A comparison gets this many times its rounds before it is over its limit. */
const PATIENCE = 4;

const timeOf = async (run: () => unknown, times: number) => {
  const start = performance.now();
  for (let time = 0; time < times; time++) {
    const result = run();
    if (result instanceof Promise) await result;
  }
  return (performance.now() - start) / times;
};

/** Repeats a run that measures itself. This is for runs whose preparation takes much longer than they do. */
export const fastestOf = async (times: number, run: () => Promise<number>) => {
  let fastest = Infinity;
  for (let time = 0; time < times; time++) fastest = Math.min(fastest, await run());
  return fastest;
};

/**
 * Compares runs that measure themselves and resolve to milliseconds, with the first as the baseline. The candidates
 * take turns and the fastest round counts, so that other load on the machine distorts none of them. More rounds can only
 * bring the timings closer to what the code costs, so a comparison over its limit gets them: noise then goes, and a real
 * loss stays.
 */
export const compareTimings = async (candidates: Candidate<Promise<number>>[], rounds = BROWSER_ROUNDS) => {
  const timings = candidates.map((candidate) => ({ ...candidate, milliseconds: Infinity }));
  for (let round = 0; round < rounds || (round < PATIENCE * rounds && isOverLimit(timings)); round++) {
    for (const timing of timings) timing.milliseconds = Math.min(timing.milliseconds, await timing.run());
  }
  reportRatios(...timings);
};

/** Compares functions of this process. Each is repeated until a round is long enough to measure. */
export const compare = async (...candidates: Candidate<unknown>[]) => {
  const repeated = [];
  for (const { run, ...candidate } of candidates) {
    await timeOf(run, 3);
    const times = Math.max(1, Math.round(ROUND_MILLISECONDS / (await timeOf(run, 3))));
    repeated.push({ ...candidate, run: () => timeOf(run, times) });
  }
  await compareTimings(repeated, ROUNDS);
};
