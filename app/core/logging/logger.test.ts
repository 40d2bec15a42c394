/*
 * Checks the exact text that `BroadcastLogger` hands to a sink, with the clock frozen.
 */
import { BroadcastLogger } from './logger';

test('writes to every defined sink, with a UTC timestamp', () => {
  // Months count from 0, so 2 is March. The 45 ms read `.45` in one format and `.045` in the
  // other.
  jest.useFakeTimers({ now: Date.UTC(2021, 2, 3, 9, 5, 7, 45) });
  const log = jest.fn();
  const logger = new BroadcastLogger(undefined, { log });
  logger.log('a', 1);
  logger.logWithDate('net', 'sent');
  logger.logPerformanceEnd('start-up');
  expect(log.mock.calls).toEqual([
    ['a', 1],
    ['[net] [2021-03-03 09:05:07.45] sent'],
    ['[PERFORMANCE] [END] [2021-03-03T09:05:07.045Z] start-up'],
  ]);
});
