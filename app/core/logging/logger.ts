/** A sink receives log lines. The console is one. */
type LogSink = { log(...values: unknown[]): void };

export type Logger = LogSink & {
  logPerformanceStart(label: string): void;
  logPerformanceEnd(label: string): void;
  logWithDate(tag: string, message: string): void;
};

/** Formats as "2021-03-03 09:05:07.45". The milliseconds are not zero-padded. */
const dateStamp = (date: Date) => {
  const [day, time] = date.toISOString().split(/[T.]/);
  return `${day} ${time}.${date.getUTCMilliseconds()}`;
};

/** Writes to all of its sinks, and ignores null ones. */
export class BroadcastLogger implements Logger {
  private readonly sinks: LogSink[];

  constructor(...sinks: (LogSink | null | undefined)[]) {
    this.sinks = sinks.filter((sink) => !!sink);
  }

  log(...values: unknown[]) {
    this.sinks.forEach((sink) => sink.log(...values));
  }

  logPerformanceStart(label: string) {
    this.log(`[PERFORMANCE] [START] [${new Date().toISOString()}] ${label}`);
  }

  logPerformanceEnd(label: string) {
    this.log(`[PERFORMANCE] [END] [${new Date().toISOString()}] ${label}`);
  }

  logWithDate(tag: string, message: string) {
    this.log(`[${tag}] [${dateStamp(new Date())}] ${message}`);
  }
}

export class NullLogger implements Logger {
  log() {}
  logPerformanceStart() {}
  logPerformanceEnd() {}
  logWithDate() {}
}

/** Release builds write no logs. */
export const getDefaultLogger = (): Logger => (__DEV__ ? new BroadcastLogger(console) : new NullLogger());

export const defaultLogger = getDefaultLogger();
