/**
 * Returns a script that moves `Date` by `offset` milliseconds, and leaves all timers alone. It is a string, because the
 * walk runs under tsx, which wraps functions in a helper that a page doesn't have.
 */
export const shiftDate = (offset: number) => `{
  const RealDate = (globalThis.RealDate ??= Date);
  const now = () => RealDate.now() + ${offset};
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, parts, target) => Reflect.construct(RealDate, parts.length > 0 ? parts : [now()], target),
    get: (_, key) => (key === 'now' ? now : RealDate[key]),
  });
}`;
