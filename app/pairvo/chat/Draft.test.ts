/*
 * Checks that a draft shows its messages as one text, and that an edited text is matched to those
 * messages again. The tests share one draft of three failed messages and a typed one, which is
 * never changed in place.
 */
import type { PickedImage } from '@/platform/mediaPicker';

import type { MessageRecord } from './chatRecords';
import { type Draft, imagesOf, messagesToSend, NO_DRAFT, textOf, withFailed, withText } from './Draft';

const photo = { id: 'photo' } as PickedImage;

/** A photo, "At 8" and "No, at 9" have failed while "See you" was being typed. */
const draft = ['', 'At 8', 'No, at 9'].reduce<Draft>(
  (all, message) => withFailed(all, { message } as MessageRecord, message ? [] : [photo]),
  withText(NO_DRAFT, 'See you'),
);

test('the field shows what failed before what was typed since', () => {
  expect(textOf(draft)).toBe('At 8\nNo, at 9\nSee you');
  expect(imagesOf(draft)).toEqual([photo]);
});

// In the last row 'At 8' uses up the line break, so 'See you' no longer matches from the end and
// replaces both remaining messages.
test.each([
  ['At 8\nNo, at 9\nSee you there', ['', 'At 8', 'No, at 9'], 'See you there'],
  ['At 8\nNo, at 10\nSee you', ['', 'At 8'], 'No, at 10'],
  ['At 8\nSee you', ['', 'At 8'], 'See you'],
])('of the text %j, only the changed message is a new one', (text, repeated, changed) => {
  const edited = withText(draft, text);
  expect(textOf(edited)).toBe(text);
  const messages = messagesToSend(edited) ?? [];
  // The photo's message has an empty text, which ?? keeps.
  expect(messages.flatMap(({ failed }) => failed?.message ?? [])).toEqual(repeated);
  expect(messages.filter(({ failed }) => !failed).map((message) => message.text)).toContain(changed);
});
