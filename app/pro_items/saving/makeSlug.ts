/** Turns ["Chez Ali"] into a slug such as "chez_ali_k3x9". The random suffix keeps equal names apart. */
export const makeSlug = (words: readonly string[]) => {
  const suffix = Math.random().toString(36).slice(2, 6);
  return `${words.join(' ').trim()} ${suffix}`.toLowerCase().replaceAll(' ', '_');
};
