import { normalizeText } from '@/core/texts/normalizeText';

/** Splits a text so that the odd entries are the occurrences of the term, found as `textMatchesSearch` finds them. */
export const splitAtTerm = (text: string, term: string) => {
  const characters = Array.from(normalizeText(term.trim()), (character) =>
    character === "'" ? "['’]" : `${character.replace(/[\\^$.*+?()[\]{}|/]/, '\\$&')}[\u0300-\u036f]*`,
  );
  if (characters.length === 0) return [text];
  const runs = text.normalize('NFD').split(new RegExp(`(${characters.join('')})`, 'i'));
  return runs.map((run) => run.normalize());
};
