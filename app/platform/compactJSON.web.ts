const BEYOND_LATIN_1 = /[\u0100-\uffff]/g;

const escapeCharacter = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/**
 * A single ’ or € makes a browser hold and store a whole string with two bytes per character, which nearly doubles the
 * time that a launch needs to read it. Escaped, such characters leave a string of one byte per character.
 */
export const compactJSON = (json: string): string =>
  // The result of `replace` stays as wide as its source, while a parsed string is as narrow as its content allows.
  JSON.parse(JSON.stringify(json.replace(BEYOND_LATIN_1, escapeCharacter)));
