/** Splits at every single blank: two in a row give an empty word. */
export const words = (text: string) => text.split(' ');

export const toSentence = (list: readonly string[]) => list.join(' ');

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Lower-cases the first `count` words but for their first letters. The others stay as they are. */
export const capitalizeWords = (text: string, count = Infinity) =>
  toSentence(words(text).map((word, index) => (index < count ? capitalize(word.toLowerCase()) : word)));

/** The beginning of a text, of at most `length` characters and without a broken word at its end. */
export const truncateToWord = (text: string, length: number) => {
  const cut = text.slice(0, length);
  if (text.length <= length || text[length] === ' ') return cut;
  const lastSpace = cut.lastIndexOf(' ');
  return lastSpace > 0 ? cut.slice(0, lastSpace) : cut;
};

export const truncateToLines = (text: string, count: number) => text.split('\n').slice(0, count).join('\n');
