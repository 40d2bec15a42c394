/*
 * Checks which drafts can be sent and which refusals are final, without rendering the form.
 */
import { ApiResponse } from '@/core/http/ApiResponse';
import { Image } from '@/core/media/Image';

import { hasSomethingToSend, readRefusal } from './postDraft';

/**
 * An id is enough for a photo, because drafts compare their images by id.
 */
const draft = (text: string, ...ids: number[]) => ({ text, images: ids.map((id) => Image.fromJSON({ id })) });

test.each([
  ['blanks in a new post', draft(' \n'), draft(''), false],
  ['a photo alone', draft('', 1), draft(''), true],
  ['an untouched post that ends in a blank', draft('Lyon ', 1), draft('Lyon ', 1), false],
  ['a removed photo', draft('Lyon', 2), draft('Lyon', 1, 2), true],
  ['an emptied post', draft(''), draft('Lyon', 1), false],
])('%s', (_, current, initial, expected) => {
  expect(hasSomethingToSend(current, initial)).toBe(expected);
});

// The response status is 422 in every case, so the body alone decides: without the code 4219 the
// refusal is not final.
test.each([
  [{ status: '422', code: '4219' }, true],
  [{ status: 422, code: 4219 }, true],
  [{ status: 422 }, false],
  [undefined, false],
])('the refusal %j is final: %s', (body, isFinal) => {
  expect(readRefusal(new ApiResponse({ status: 422 } as Response, body)).isFinal).toBe(isFinal);
});
