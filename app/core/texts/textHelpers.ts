/** Splits at every space, so two spaces in a row give an empty word. */
export const words = (text: string) => text.split(' ');

export const toSentence = (list: readonly string[]) => list.join(' ');

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Converts the first `count` words to title case, and leaves the others unchanged. */
export const capitalizeWords = (text: string, count = Infinity) =>
  toSentence(words(text).map((word, index) => (index < count ? capitalize(word.toLowerCase()) : word)));

/** Truncates to at most `length` characters, at a word boundary if there is one. */
export const truncateToWord = (text: string, length: number) => {
  const cut = text.slice(0, length);
  if (text.length <= length || text[length] === ' ') return cut;
  const lastSpace = cut.lastIndexOf(' ');
  return lastSpace > 0 ? cut.slice(0, lastSpace) : cut;
};

export const truncateToLines = (text: string, count: number) => text.split('\n').slice(0, count).join('\n');
