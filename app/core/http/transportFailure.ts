/**
 * Creates the error for a request that got no response. Platforms word it differently ("Failed to fetch", "fetch
 * failed"), but the offline queue, the banners and the logout recognise it by this message.
 */
export const transportFailure = (cause: unknown) => new TypeError('Network request failed', { cause });

export const ifIsNetworkRequestFailedError = (error: unknown) =>
  String(error) === 'TypeError: Network request failed';

const RESPONSE_TIMEOUT = 30_000;

/** Rejects with a transport failure after 30 seconds, so that a hung connection can't block its caller for ever. */
export const withResponseTimeout = async <Result>(
  response: Promise<Result>,
  abort?: () => void,
): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(transportFailure(new Error('The server took too long to respond')));
      abort?.();
    }, RESPONSE_TIMEOUT);
  });
  try {
    return await Promise.race([response, timeout]);
  } finally {
    clearTimeout(timer);
  }
};

/** Gives a request 30 seconds, retries included, and then aborts it so that it can't take effect later. */
export const abortAfterTimeout = <Result>(send: (signal: AbortSignal) => Promise<Result>) => {
  const request = new AbortController();
  return withResponseTimeout(send(request.signal), () => request.abort());
};
