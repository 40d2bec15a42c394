/*
 * Checks the default status, the answer to a missing record, and which user counts as the other
 * one. The sample request goes from Ann (1) to Bob (2).
 */
import { MatchRequest } from './MatchRequest';

const ann = { id: '1', first_name: 'Ann', last_name: 'Lee' };
const bob = { id: '2', first_name: 'Bob', last_name: 'Roy' };

/**
 * The status is passed as undefined, which makes the constructor's default apply.
 */
const makeRequest = () =>
  new MatchRequest(7, ann.id, bob.id, undefined, undefined, { id: 3 }, bob, ann, new Date(0), new Date(0));

test('is pending by default', () => {
  expect(makeRequest().status).toBe('pending');
  expect(MatchRequest.fromJSON(undefined)).toBeNull();
});

test('returns the requester to the receiver, and the receiver to anybody else', () => {
  const request = makeRequest();
  expect(request.getOtherUser('2')).toBe(ann);
  expect(request.getOtherUser('1')).toBe(bob);
  expect(request.getOtherUser('9')).toBe(bob);
  expect(['1', '2', '9'].map((id) => request.isMember(id))).toEqual([true, true, false]);
});
