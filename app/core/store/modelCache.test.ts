/*
 * Checks the cache by object identity and by counting how often `build` runs.
 */
import { modelCache } from './modelCache';

test('builds a model once, and again when its record or another argument changes', () => {
  const build = jest.fn((record: { name: string }, locale: string, parent?: object) => ({
    record,
    locale,
    parent,
  }));
  const modelOf = modelCache(build);
  const [bar, parent] = [{ name: 'Bar' }, {}];

  const model = modelOf(bar, 'fr', parent);
  expect(modelOf(bar, 'fr', parent)).toBe(model);
  expect(build).toHaveBeenCalledTimes(1);

  expect(modelOf({ ...bar }, 'fr', parent)).not.toBe(model);
  expect(modelOf(bar, 'en', parent).locale).toBe('en');
  expect(modelOf(bar, 'en', {}).parent).not.toBe(parent);
  expect(modelOf(bar, 'en').parent).toBeUndefined();
  // One build for the first call and one for each of the four changed calls. An omitted parent
  // counts as a change because the argument lists then differ in length.
  expect(build).toHaveBeenCalledTimes(5);
});
