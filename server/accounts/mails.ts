import { EventEmitter } from 'node:events';

import { transientSlice, type World } from '../world/World';

type Mail = { to: string; subject: string; link?: string; code?: string };

/** No mail is really sent: it is kept in this outbox, which tests can read. */
export const mails = transientSlice<(Mail & { sent_at: string })[]>('mails', () => []);

export const mailEvents = new EventEmitter<{ sent: [Mail] }>();

export const sendMail = (world: World, mail: Mail) => {
  mails(world).push({ ...mail, sent_at: world.now().toISOString() });
  mailEvents.emit('sent', mail);
};
