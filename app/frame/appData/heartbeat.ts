const BEAT_EVERY = 30_000;
const GOES_ON = 204;

/** Tells the server every 30 seconds that the user is here, until it answers anything but "go on". */
export const createHeartbeat = (beat: () => Promise<unknown>) => {
  let timer: ReturnType<typeof setInterval> | undefined;

  const stop = () => {
    clearInterval(timer);
    timer = undefined;
  };

  const beatOnce = async () => {
    const own = timer;
    const answer = await beat().catch(() => undefined);
    // An answer that comes late must not end a heartbeat that was started since.
    if (answer !== GOES_ON && own === timer) stop();
  };

  const start = () => {
    if (timer !== undefined) return;
    timer = setInterval(beatOnce, BEAT_EVERY);
    void beatOnce();
  };

  return { start, stop };
};
