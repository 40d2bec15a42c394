import { normalizeText } from '@/core/texts/normalizeText';

/** Splits a text so that the odd entries are the occurrences of the term, found as `textMatchesSearch` finds them. */
export const splitAtTerm = (text: string, term: string) => {
  const wanted = normalizeText(term).trim();
  if (wanted === '') return [text];
  const characters = Array.from(text.normalize());
  const normalized = characters.map(normalizeText);
  /** A ligature becomes two letters, so each letter knows which character it comes from. */
  const origins = normalized.flatMap((letters, index) => Array<number>(letters.length).fill(index));
  const searched = normalized.join('');

  const runs: string[] = [];
  let end = 0;
  const addRun = (nextEnd = characters.length) => {
    runs.push(characters.slice(end, nextEnd).join(''));
    end = nextEnd;
  };
  for (let at = searched.indexOf(wanted); at >= 0; at = searched.indexOf(wanted, at + wanted.length)) {
    addRun(origins[at]);
    addRun(origins[at + wanted.length]);
  }
  addRun();
  return runs;
};
