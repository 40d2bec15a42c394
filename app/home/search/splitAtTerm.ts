/** Splits a text so that the odd entries are the occurrences of the term, taken literally and ignoring case. */
export const splitAtTerm = (text: string, term: string) => {
  if (term === '') return [text];
  const literal = term.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  return text.split(new RegExp(`(${literal})`, 'i'));
};
