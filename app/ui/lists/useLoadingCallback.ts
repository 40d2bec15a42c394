import { useCallback, useState } from 'react';

/**
 * Tells whether an action is under way: `const [refreshing, onRefresh] = useLoadingCallback(action, [what it reads])`.
 * Like `useCallback`, it gives a new function only when one of the values changes.
 */
export const useLoadingCallback = <Parameters extends unknown[]>(
  action: (...parameters: Parameters) => Promise<unknown>,
  dependencies: unknown[],
) => {
  const [isLoading, setIsLoading] = useState(false);
  const run = useCallback((...parameters: Parameters) => {
    setIsLoading(true);
    void action(...parameters).finally(() => setIsLoading(false));
    // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo -- the caller lists them
  }, dependencies);
  return [isLoading, run] as const;
};
