/*
 * Feeds damaged records through a parser composed of all the helpers, and checks that one bad
 * field costs only itself. Each case overrides fields of the valid record `ada` and gives the
 * expected result.
 */
import { numberFrom } from '../numbers/mathUtils';
import { eachOf, listOf, optional, recordParser } from './recordParser';
import { parseOptionalString, parseText } from './serializationHelpers';

const parseCity = recordParser({ name: parseText });
const parsePeople = eachOf(
  recordParser({
    id: numberFrom,
    email: parseOptionalString,
    city: optional(parseCity),
    visits: listOf(parseCity),
  }),
);

const ada = { id: 7, email: 'ada@example.com', city: { name: 'Lyon' }, visits: [{ name: 'Lyon' }] };

test.each<[object, object]>([
  [{ password: 'secret' }, ada],
  [{ email: { a: 1 } }, { ...ada, email: undefined }],
  [{ city: ['Lyon'] }, { ...ada, city: undefined }],
  [{ city: { name: null } }, { ...ada, city: { name: '' } }],
  [{ visits: 5 }, { ...ada, visits: [] }],
  [{ visits: [null, ...ada.visits, 'Lyon'] }, ada],
])('reads a record with %j', (fields, record) => {
  // The leading null must vanish from the list. The strict comparison also demands that an
  // unreadable field is present as undefined, not left out.
  expect(parsePeople([null, { ...ada, ...fields }])).toStrictEqual([record]);
});

test('a response without a list fails, so that it does not look empty', () => {
  expect(() => parsePeople({ message: 'Maintenance' } as unknown as unknown[])).toThrow();
});
