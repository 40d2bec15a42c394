import type { ServerControl } from '../server/ServerControl';

/** Sends a notification to the demo account with that e-mail address. */
export const sendNotification = (server: ServerControl, email: string, title: string, data: object) =>
  server.callSwitch('notifications', { email, headings: { fr: title }, contents: { fr: 'À voir.' }, data });
