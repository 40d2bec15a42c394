const BEAT_EVERY = 30_000;
const GOES_ON = 204;

/** Sends a heartbeat every 30 seconds, until a response tells it to stop. */
export const createHeartbeat = (beat: () => Promise<unknown>) => {
  let timer: ReturnType<typeof setInterval> | undefined;

  const stop = () => {
    clearInterval(timer);
    timer = undefined;
  };

  const beatOnce = async () => {
    const own = timer;
    const answer = await beat().catch(() => undefined);
    // A late response must not stop a heartbeat that was restarted since.
    if (answer !== GOES_ON && own === timer) stop();
  };

  const start = () => {
    if (timer !== undefined) return;
    timer = setInterval(beatOnce, BEAT_EVERY);
    void beatOnce();
  };

  return { start, stop };
};
