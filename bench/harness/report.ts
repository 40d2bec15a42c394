export const printLine = (label: string, value: string, ratio = '') =>
  console.log(`  ${label.padEnd(60)}${value.padStart(10)}${ratio.padStart(9)}`);

/** Fails the run but lets it continue. A value that is not a number fails too. */
export const checkLimit = (value: number, atMost = Infinity) => {
  if (value <= atMost) return;
  console.error(`  That is over the limit of ${atMost}.`);
  process.exitCode = 1;
};

export const reportCount = (label: string, count: number, atMost?: number) => {
  printLine(label, `${count}`);
  checkLimit(count, atMost);
};

export type Timing = {
  label: string;
  milliseconds: number;
  /** The run fails if the ratio to the first timing is higher. */
  atMost?: number;
};

const format = (milliseconds: number) =>
  milliseconds < 0.1 ? `${(milliseconds * 1000).toFixed(2)} µs` : `${milliseconds.toFixed(2)} ms`;

const ratioOf = ({ milliseconds }: Timing, [baseline]: Timing[]) =>
  milliseconds / (baseline?.milliseconds ?? NaN);

export const isOverLimit = (timings: Timing[]) =>
  timings.some((timing) => ratioOf(timing, timings) > (timing.atMost ?? Infinity));

/** Prints each timing with its ratio to the first one, the baseline. */
export const reportRatios = (...timings: Timing[]) => {
  for (const timing of timings) {
    const ratio = ratioOf(timing, timings);
    printLine(timing.label, format(timing.milliseconds), `${ratio.toFixed(2)} x`);
    checkLimit(ratio, timing.atMost);
  }
};
