/*
 * Every UTF-16 unit above U+00FF must come out as an escape, lone surrogates and literal
 * backslashes included.
 */
import { compactJSON } from './compactJSON';

test('escapes what lies beyond Latin-1, and keeps the value', () => {
  const value = { 'l’été': ['Œufs à 12 €', '\\’', '"’"', '🥨', '\ud83e', '\\u2019'] };
  const json = compactJSON(JSON.stringify(value));
  expect(json).not.toMatch(/[\u0100-\uffff]/);
  expect(JSON.parse(json)).toEqual(value);
});
