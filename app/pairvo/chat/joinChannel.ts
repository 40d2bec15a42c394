import { isOutage } from '@/core/http/ApiResponse';
import { RealtimeClient } from '@/core/realtime/RealtimeClient';
import { type RealtimeListener, REFUSED, SUBSCRIBED } from '@/platform/realtime';

export const RETRY_DELAY = 1000;
/** In milliseconds. Once the server is back, an open conversation gets no messages for up to this time. */
const LONGEST_DELAY = 16_000;

/** Subscribes with a listener for each event. `leave` removes only these, since screens can share a channel. */
export const joinChannel = (name: string, events: Record<string, RealtimeListener>) => {
  const channel = RealtimeClient.getInstance().subscribe(name);
  let delay = RETRY_DELAY;
  let retry: ReturnType<typeof setTimeout> | undefined;
  // After an outage the socket can be back before the requests are, and would bring nothing without this channel.
  const retryAfterOutage = (failure: unknown) => {
    if (!isOutage(failure)) return;
    // Another screen on the same channel may have asked meanwhile.
    clearTimeout(retry);
    retry = setTimeout(channel.resubscribe, delay);
    delay = Math.min(2 * delay, LONGEST_DELAY);
  };
  const listeners: [string, RealtimeListener][] = [
    ...Object.entries(events),
    [REFUSED, retryAfterOutage],
    [SUBSCRIBED, () => (delay = RETRY_DELAY)],
  ];
  for (const [event, listener] of listeners) channel.bind(event, listener);
  return {
    channel,
    leave() {
      for (const [event, listener] of listeners) channel.unbind(event, listener);
      channel.unsubscribe();
    },
  };
};

/** Reads one field of an event's data, which may be anything. */
export const fieldOf = (data: unknown, name: string): unknown =>
  (data as Record<string, unknown> | null)?.[name];
