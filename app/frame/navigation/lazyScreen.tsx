import { type ComponentType, lazy, Suspense } from 'react';

/** A screen whose code is loaded when somebody first opens it, so that the start has less to load. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const Screen = lazy(async () => ({ default: await load() })) as unknown as ComponentType<Props>;
  const LazyScreen = (props: Props) => (
    <Suspense>
      <Screen {...props} />
    </Suspense>
  );
  return LazyScreen;
};
