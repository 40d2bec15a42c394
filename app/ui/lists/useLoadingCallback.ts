import { useCallback, useState } from 'react';

/**
 * This hook tracks whether an async action is pending: `const [refreshing, onRefresh] = useLoadingCallback(action,
 * deps)`. As with `useCallback`, the function's identity only changes with its dependencies.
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
