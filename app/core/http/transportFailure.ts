/**
 * Creates the error for a request that got no response. Platforms word it differently ("Failed to fetch", "fetch
 * failed"), but the offline queue, the banners and the logout recognise it by this message.
 */
export const transportFailure = (cause: unknown) => new TypeError('Network request failed', { cause });

export const ifIsNetworkRequestFailedError = (error: unknown) =>
  String(error) === 'TypeError: Network request failed';

const RESPONSE_TIMEOUT = 30_000;
/** Somebody usually waits for a read, and can repeat it without any risk. */
const READ_TIMEOUT = 20_000;

const CANCELLED = 'The user has cancelled it';

/**
 * Rejects with a transport failure once the time has passed without progress, and aborts the request, so that it can't take
 * effect later. Without calls of `onProgress` that is all the time there is, retries included. `cancelled` ends it at once.
 * Progress also restarts the timers that have joined `timers` since.
 */
export const abortAfterTimeout = async <Result>(
  send: (signal: AbortSignal, onProgress: () => void) => Promise<Result>,
  cancelled?: AbortSignal,
  timeout = RESPONSE_TIMEOUT,
  timers = new Set<() => void>(),
): Promise<Result> => {
  // An upload notices only an abort that comes while it runs, so it would still be sent.
  if (cancelled?.aborted) throw transportFailure(new Error(CANCELLED));
  const request = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  const end = new Promise<never>((_, reject) => {
    giveUp = () => {
      const reason = cancelled?.aborted ? CANCELLED : 'The server took too long to respond';
      reject(transportFailure(new Error(reason)));
      request.abort();
    };
  });
  const restartTimer = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, timeout);
  };
  const onProgress = () => {
    let isEarlier = true;
    for (const restart of timers) {
      if (restart === restartTimer) isEarlier = false;
      if (!isEarlier) restart();
    }
  };
  timers.add(restartTimer);
  restartTimer();
  cancelled?.addEventListener('abort', giveUp);
  try {
    return await Promise.race([send(request.signal, onProgress), end]);
  } finally {
    timers.delete(restartTimer);
    clearTimeout(timer);
    cancelled?.removeEventListener('abort', giveUp);
  }
};

/** These restart the timers of the reads in flight, in the order in which the reads began. */
const readTimers = new Set<() => void>();

/**
 * Reads something, retries included, and rejects with a transport failure after 20 seconds without progress. That of a read
 * which began earlier counts too, since this one may be waiting for its connection. That of a later one says nothing.
 */
export const readWithTimeout = <Result>(
  send: (signal: AbortSignal, onProgress: () => void) => Promise<Result>,
  cancelled?: AbortSignal,
) => abortAfterTimeout(send, cancelled, READ_TIMEOUT, readTimers);

/** Gives up on a response after 30 seconds or once it is cancelled, so that a hung connection can't block its caller. */
export const withResponseTimeout = <Result>(response: Promise<Result>, cancelled?: AbortSignal) =>
  abortAfterTimeout(() => response, cancelled);
