/**
 * The failure of a request that got no answer. Platforms word it differently ("Failed to fetch", "fetch failed"),
 * but the offline queue, the banners and the logout know it by this text.
 */
export const transportFailure = (cause: unknown) => new TypeError('Network request failed', { cause });

export const ifIsNetworkRequestFailedError = (error: unknown) =>
  String(error) === 'TypeError: Network request failed';

const RESPONSE_TIMEOUT = 30_000;

/** For what the start waits for: a silent network must not hold it up for ever. */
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
