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

/** Prints each timing with its ratio to the first one, the baseline. */
export const reportRatios = (...timings: Timing[]) => {
  for (const { label, milliseconds, atMost } of timings) {
    const ratio = milliseconds / (timings[0]?.milliseconds ?? NaN);
    printLine(label, format(milliseconds), `${ratio.toFixed(2)} x`);
    checkLimit(ratio, atMost);
  }
};
