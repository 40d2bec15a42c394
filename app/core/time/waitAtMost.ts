/** Resolves once the task has ended, or when the time is up. */
export const waitAtMost = (milliseconds: number, task: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    task.then(end, end);
  });
