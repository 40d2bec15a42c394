const areSame = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((value, index) => value === b[index]);

/**
 * Builds the model of a record once, for as long as the record and all else that goes into the model are the very
 * same. Records that nobody keeps any more take their models with them. The models are shared: don't change them.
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
