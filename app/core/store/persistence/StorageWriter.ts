import type { ReportProblem, Slices, StateStorage } from './StateStorage';

/** The delay batches a burst of actions into one write, and loses little if the app is killed. */
const WRITE_DELAY = 250;
const LONGEST_RETRY_DELAY = 60_000;

/** Writes a storage shortly after each change, and retries with backoff until the write succeeds. */
export class StorageWriter {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private lastWrite = Promise.resolve();
  private failures = 0;

  constructor(
    private readonly storage: StateStorage,
    private readonly getSlices: () => Slices,
    private readonly report: ReportProblem,
  ) {}

  /** This runs on every action, so it must be cheap. */
  onStateChange() {
    if (this.timer === undefined && this.storage.needsWriting(this.getSlices())) this.schedule(WRITE_DELAY);
  }

  /** Resolves when the current state has been written, or the write has failed once. */
  flush(): Promise<void> {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.lastWrite = this.lastWrite.then(() => this.write());
    return this.lastWrite;
  }

  private schedule(delay: number) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => void this.flush(), delay);
  }

  private async write() {
    const slices = this.getSlices();
    if (!this.storage.needsWriting(slices)) return;
    try {
      await this.storage.write(slices);
      this.failures = 0;
    } catch (error) {
      this.failures += 1;
      if (this.failures === 1) this.report('Refused write of the state', this.storage.name, error);
      this.schedule(Math.min(WRITE_DELAY * 4 ** this.failures, LONGEST_RETRY_DELAY));
    }
  }
}
