/** Ignores case and the blanks around the search. An empty search matches every text that isn't empty. */
export const textMatchesSearch = (text: string | null | undefined, search: string) =>
  !!text && text.toLowerCase().includes(search.trim().toLowerCase());
