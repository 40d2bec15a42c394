const areSame = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((value, index) => value === b[index]);

/**
 * Memoises a model by the identity of its record and of the other arguments. A model is garbage-collected with its
 * record. Callers share the models and must not mutate them.
 */
export const modelCache = <Source extends object, Rest extends readonly unknown[], Model>(
  build: (source: Source, ...rest: Rest) => Model,
) => {
  const built = new WeakMap<Source, { rest: Rest; model: Model }>();
  return (source: Source, ...rest: Rest): Model => {
    const known = built.get(source);
    if (known && areSame(known.rest, rest)) return known.model;
    const model = build(source, ...rest);
    built.set(source, { rest, model });
    return model;
  };
};
