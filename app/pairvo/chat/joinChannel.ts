import { RealtimeClient } from '@/core/realtime/RealtimeClient';
import type { RealtimeListener } from '@/platform/realtime';

/** Subscribes with a listener for each event. `leave` removes only these, since screens can share a channel. */
export const joinChannel = (name: string, listeners: Record<string, RealtimeListener>) => {
  const channel = RealtimeClient.getInstance().subscribe(name);
  for (const [event, listener] of Object.entries(listeners)) channel.bind(event, listener);
  return {
    channel,
    leave() {
      for (const [event, listener] of Object.entries(listeners)) channel.unbind(event, listener);
      channel.unsubscribe();
    },
  };
};

/** Reads one field of an event's data, which may be anything. */
export const fieldOf = (data: unknown, name: string): unknown =>
  (data as Record<string, unknown> | null)?.[name];
