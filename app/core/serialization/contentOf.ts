/** Platforms differ in how a form can be read back, so what it was built from is kept beside it. */
const sources = new WeakMap<FormData, object>();

export const keepSource = (form: FormData, source: object) => void sources.set(form, source);

/** A slug gets a new random ending each time, which makes no new content. */
const withoutSlug = (key: string, value: unknown) => (key === 'slug' ? undefined : value);

/** Returns the same text for the same request body, or undefined for a form whose source is unknown. */
export const contentOf = (body: unknown): string | undefined =>
  JSON.stringify(body instanceof FormData ? sources.get(body) : (body ?? null), withoutSlug);
