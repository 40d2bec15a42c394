/**
 * Returns a script that evaluates to the outermost prop of that name in React's tree, so the app needs no global for
 * its tests.
 */
export const findProp = (name: string) => `(() => {
  const root = document.getElementById('root');
  const fibers = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))].stateNode.current];
  for (const fiber of fibers) {
    if (fiber.memoizedProps?.${name}) return fiber.memoizedProps.${name};
    fibers.push(...[fiber.child, fiber.sibling].filter(Boolean));
  }
})()`;
