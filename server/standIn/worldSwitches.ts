/*
 * Lets tests reset the world, set its clock and queue faults. Times are validated before the world
 * changes.
 */
import { router } from '../http/Context';
import { invalidFields } from '../http/HttpError';
import { type Body, readBody, textField } from '../http/readBody';
import { faults } from './faults';

const timeField = (body: Body): Date | undefined => {
  const text = textField(body, 'now');
  const time = new Date(text);
  if (text && Number.isNaN(time.getTime())) throw invalidFields({ now: ['Not a date.'] });
  // Undefined stands for a time that was left out.
  return text ? time : undefined;
};

export const worldSwitches = router()
  .post('/reset', async (c) => {
    const now = timeField(await readBody(c));
    c.var.world.reset(now);
    return c.json({ data: {} });
  })
  .post('/clock', async (c) => {
    c.var.world.setClock(timeField(await readBody(c)));
    return c.json({ data: {} });
  })
  .post('/faults', async (c) => {
    const fault = await readBody(c);
    // The push changes the very array that injectFaults searches from the front, so of two
    // matching faults the older one is used first.
    faults(c.var.world).push(fault);
    return c.json({ data: {} });
  });
