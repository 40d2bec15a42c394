/*
 * Checks how a conversation stays ordered and free of duplicates while pages, incoming messages,
 * responses to sends, deletions and read marks reach it in different orders. The helpers build
 * messages from bare ids, where a fraction marks a message that is still being sent, and most
 * tests then compare the ids that are left, newest first.
 */
import type { MessageRecord } from './chatRecords';
import {
  type Conversation,
  emptyConversation,
  hasUnreadFor,
  nextPage,
  nextTemporaryId,
  seenByOtherUser,
  statusOf,
  withFirstPage,
  withMessage,
  withOlderPage,
  withoutMessage,
  withSentMessage,
} from './conversation';

const message = (id: number, from = 'me'): MessageRecord => ({
  id,
  chat_id: 1,
  sender_user_id: from,
  receiver_user_id: from === 'me' ? 'them' : 'me',
  sender_status: Number.isInteger(id) ? 'sent' : 'sending',
  receiver_status: 'unreaded',
  message: `message ${id}`,
  files: [],
});

const holding = (...ids: number[]) => ids.map((id) => message(id)).reduce(withMessage, emptyConversation);
const idsOf = ({ messages }: Conversation) => messages.map(({ id }) => id);
const countdown = (from: number) => Array.from({ length: from }, (_, index) => from - index);

/**
 * Pages count from 1 and hold 15 items, so page 2 of 50 ids takes indexes 15 to 29, and there are
 * 4 pages.
 */
const pageOf = (ids: number[], page: number) => ({
  items: ids.slice((page - 1) * 15, page * 15).map((id) => message(id)),
  pagination: { current_page: page, total_pages: Math.ceil(ids.length / 15) },
});

// The new id is twice the newest one plus 0.33: 41 gives 82.33, and 82.33 gives 164.99. The
// fraction keeps it apart from the server's whole ids.
test('a temporary id sorts first, also behind another one', () => {
  expect([holding(), holding(41), holding(41, 82.33)].map(nextTemporaryId)).toEqual([0.33, 82.33, 164.99]);
});

test('a message is listed once and in order, whether a page, an event or the response to its send comes first', () => {
  const paged = withFirstPage(holding(41, 82.33), pageOf([42, 41], 1));
  expect(idsOf(withSentMessage(withMessage(paged, message(43, 'them')), 82.33, message(42)))).toEqual([
    43, 42, 41,
  ]);
});

test('a first page replaces what was stored, but keeps what arrived while it was on its way', () => {
  // The predicate names 12 as having arrived during the request, so it stays. The stored 3 and 9
  // are missing from the page and go.
  expect(idsOf(withFirstPage(holding(3, 9, 12), pageOf([8, 7], 1), ({ id }) => id === 12))).toEqual([
    12, 8, 7,
  ]);
});

test('a first page that the server has cut short leaves the older messages, unless there is a gap', () => {
  const conversation = { ...holding(...countdown(6)), hasMore: true };
  const cut = (...ids: number[]) => withFirstPage(conversation, pageOf(ids, 1));
  // The page overlaps the stored 6 and 5, so 4 to 1 can follow it. The next page ends at 8, which
  // leaves 7 unknown, so the stored messages are dropped.
  expect(cut(8, 7, 6, 5)).toMatchObject({ hasMore: true, messages: countdown(8).map((id) => ({ id })) });
  expect(idsOf(cut(10, 9, 8))).toEqual([10, 9, 8]);
});

test('a message whose response is still awaited is shown once, and no other one is taken for it', () => {
  const sending = { ...message(82.33), message: 'Yes', localKey: 'key', sentAfter: 41 };
  const conversation = withMessage(holding(41), sending);
  const load = (...messages: MessageRecord[]) =>
    withFirstPage(conversation, { items: messages, pagination: {} }, ({ id }) => id === sending.id);
  const yes = (id: number) => ({ ...message(id), message: 'Yes' });
  // Message 42 has the same text and an id above sentAfter, so it replaces the pending one and
  // takes over its localKey, which keeps the row's key. In the second load the same text has id
  // 41, which is not above 41, so the pending message stays.
  expect(load(yes(42), message(41)).messages).toEqual([{ ...yes(42), localKey: 'key' }, message(41)]);
  expect(idsOf(load(message(42), yes(41)))).toEqual([82.33, 42, 41]);
});

test('a message that is sent before the first page has come stays the newest', () => {
  const sending = withMessage(emptyConversation, message(nextTemporaryId(emptyConversation)));
  const loaded = withFirstPage(sending, pageOf([42, 41], 1), ({ id }) => id === 0.33);
  const both = withMessage(loaded, message(nextTemporaryId(loaded)));
  // The temporary ids 0.33 and 0.99 are below the server's ids here, yet 43 must go behind both,
  // so order can't rest on comparing numbers alone.
  expect(idsOf(withMessage(both, message(43, 'them')))).toEqual([0.99, 0.33, 43, 42, 41]);
});

test('a read mark survives a first page that was made before it', () => {
  const reloaded = withFirstPage(seenByOtherUser(holding(9)), pageOf([9], 1));
  expect(statusOf(reloaded, message(9))).toBe('readed');
});

test.each([
  { change: 'nothing', added: 0, deleted: [] },
  { change: 'twenty new messages', added: 20, deleted: [] },
  { change: 'two deleted messages', added: 0, deleted: [49, 40] },
])('after $change, each older page brings more, and none is skipped or repeated', ({ added, deleted }) => {
  // Both changes move the server's page borders. With twenty new messages, its page 2 holds 55 to
  // 41, which are all stored already. With 49 and 40 deleted, 35 and 34 move up to page 1, so
  // going straight on to page 2 would skip them.
  const onServer = countdown(50 + added).filter((id) => !deleted.some((gone) => gone === id));
  let conversation = withFirstPage(emptyConversation, pageOf(countdown(50), 1));
  conversation = countdown(added)
    .map((offset) => message(50 + offset))
    .reduce(withMessage, conversation);
  conversation = deleted.reduce(withoutMessage, conversation);

  while (conversation.hasMore) {
    const before = conversation.messages.length;
    conversation = withOlderPage(conversation, pageOf(onServer, nextPage(conversation.messages)));
    // This also ends the loop with a failure if a page brings nothing, where it could otherwise
    // run forever.
    expect(conversation.messages.length).toBeGreaterThan(before);
  }
  expect(idsOf(conversation)).toEqual(onServer);
});

test('a read mark keeps the list, and covers a message that is being sent but none sent after it', () => {
  const sending = holding(41, 82.33);
  const seen = seenByOtherUser(sending);
  // The same array must come back, so that a read mark gives the list no reason to render again.
  expect(seen.messages).toBe(sending.messages);

  const later = withMessage(withSentMessage(seen, 82.33, message(42)), message(43));
  expect(later.messages.map((each) => statusOf(later, each))).toEqual(['unreaded', 'readed', 'readed']);
});

test('only a received message above the own read mark is unread', () => {
  const conversation = withMessage(holding(1, 3, 6.33), message(2, 'them'));
  expect(hasUnreadFor(conversation, 'me')).toBe(true);
  // Message 2 is the only received one, so a mark at 2 is enough, although the own message 3 lies
  // above it.
  expect(hasUnreadFor({ ...conversation, lastSeenMessageId: 2 }, 'me')).toBe(false);
});
