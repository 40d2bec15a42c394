import { isOutage } from '@/core/http/ApiResponse';
import { RealtimeClient } from '@/core/realtime/RealtimeClient';
import { type RealtimeListener, REFUSED } from '@/platform/realtime';

export const RETRY_DELAY = 1000;

/** Subscribes with a listener for each event. `leave` removes only these, since screens can share a channel. */
export const joinChannel = (name: string, events: Record<string, RealtimeListener>) => {
  const channel = RealtimeClient.getInstance().subscribe(name);
  const listeners: [string, RealtimeListener][] = [
    ...Object.entries(events),
    // After an outage the socket can be back before the requests are, and would bring nothing without this channel.
    [REFUSED, (failure) => isOutage(failure) && setTimeout(channel.resubscribe, RETRY_DELAY)],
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
