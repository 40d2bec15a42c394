/**
 * The failure of a request that got no answer. Platforms word it differently ("Failed to fetch", "fetch failed"),
 * but the offline queue, the banners and the logout know it by this text.
 */
export const transportFailure = (cause: unknown) => new TypeError('Network request failed', { cause });

export const ifIsNetworkRequestFailedError = (error: unknown) =>
  String(error) === 'TypeError: Network request failed';

const ANSWER_TIME_LIMIT = 30_000;

/** For what the start waits for: a silent network must not hold it up for ever. */
export const withAnswerTimeLimit = async <Answer>(
  answer: Promise<Answer>,
  giveUp?: () => void,
): Promise<Answer> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(transportFailure(new Error('The server took too long to answer')));
      giveUp?.();
    }, ANSWER_TIME_LIMIT);
  });
  try {
    return await Promise.race([answer, silence]);
  } finally {
    clearTimeout(timer);
  }
};
