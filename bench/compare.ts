type Candidate = {
  label: string;
  run: () => unknown;
  /** How many times the first candidate's cost it may cost. Beyond that the run fails. */
  atMost?: number;
};

const ROUNDS = 30;
const ROUND_MILLISECONDS = 10;

const timeOf = async (run: () => unknown, times: number) => {
  const start = performance.now();
  for (let time = 0; time < times; time++) {
    const result = run();
    if (result instanceof Promise) await result;
  }
  return (performance.now() - start) / times;
};

const format = (milliseconds: number) =>
  milliseconds < 0.1 ? `${(milliseconds * 1000).toFixed(2)} µs` : `${milliseconds.toFixed(2)} ms`;

export const printLine = (label: string, value: string, ratio = '') =>
  console.log(`  ${label.padEnd(54)}${value.padStart(10)}${ratio.padStart(9)}`);

/**
 * Prints what each candidate costs, and how many times the first one that is: the plain floor. They take turns, and
 * the fastest round counts, so that whatever else the machine does weighs on none of them.
 */
export const compare = async (...candidates: Candidate[]) => {
  const measured = [];
  for (const candidate of candidates) {
    const { run } = candidate;
    await timeOf(run, 3);
    const times = Math.max(1, Math.round(ROUND_MILLISECONDS / (await timeOf(run, 3))));
    measured.push({ ...candidate, times, best: Infinity });
  }
  for (let round = 0; round < ROUNDS; round++) {
    for (const candidate of measured) {
      candidate.best = Math.min(candidate.best, await timeOf(candidate.run, candidate.times));
    }
  }
  const floor = measured[0]?.best ?? NaN;
  for (const { label, best, atMost = Infinity } of measured) {
    const ratio = best / floor;
    printLine(label, format(best), `${ratio.toFixed(1)} x`);
    if (ratio <= atMost) continue;
    console.error(`  That is too much: at most ${atMost} x.`);
    process.exitCode = 1;
  }
};
