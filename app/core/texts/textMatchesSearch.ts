/** Ignores case and whitespace around the search. An empty search matches every non-empty text. */
export const textMatchesSearch = (text: string | null | undefined, search: string) =>
  !!text && text.toLowerCase().includes(search.trim().toLowerCase());
