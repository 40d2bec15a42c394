import type { OtherTabs } from './otherTabs';

export const otherTabs: OtherTabs = {
  // Web Locks exist only on HTTPS and localhost.
  exclusively: async (name, task) => (navigator.locks ? navigator.locks.request(name, task) : task()),
  join(name, onMessage) {
    const channel = new BroadcastChannel(name);
    channel.onmessage = ({ data }) => onMessage(data);
    return (message) => channel.postMessage(message);
  },
};
