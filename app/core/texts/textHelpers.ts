/** Splits at every space, so two spaces in a row give an empty word. */
export const words = (text: string) => text.split(' ');

export const toSentence = (list: readonly string[]) => list.join(' ');

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Converts the first `count` words to title case, and leaves the others unchanged. */
export const capitalizeWords = (text: string, count = Infinity) =>
  toSentence(words(text).map((word, index) => (index < count ? capitalize(word.toLowerCase()) : word)));

/** Matches what people see as one character. An emoji such as a flag or a family consists of several code points. */
const VISIBLE_CHARACTER =
  /[\u{1F1E6}-\u{1F1FF}]{2}|.(?:\u{200D}.|[\u{300}-\u{36F}]|[\u{FE00}-\u{FE0F}]|\u{20E3}|[\u{1F3FB}-\u{1F3FF}]|[\u{E0020}-\u{E007F}])*/gsu;

const truncateToCharacter = (text: string, length: number) => {
  const end = [...text.matchAll(VISIBLE_CHARACTER)].findLast(({ index }) => index <= length)?.index;
  return text.slice(0, end);
};

/** Truncates to at most `length` code units, at a word boundary if there is one, and never inside an emoji. */
export const truncateToWord = (text: string, length: number) => {
  const cut = text.slice(0, length);
  if (text.length <= length || text[length] === ' ') return cut;
  const lastSpace = cut.lastIndexOf(' ');
  return lastSpace > 0 ? cut.slice(0, lastSpace) : truncateToCharacter(text, length);
};

export const truncateToLines = (text: string, count: number) => text.split('\n').slice(0, count).join('\n');
