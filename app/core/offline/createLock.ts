import { otherTabs } from '@/platform/otherTabs';

/** Returns a function that runs tasks one at a time, in order, and never beside another browser tab's. */
export const createLock = (name: string) => {
  let lastTask: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = lastTask.then(() => otherTabs.exclusively(name, task));
    lastTask = result.catch(() => undefined);
    return result;
  };
};
