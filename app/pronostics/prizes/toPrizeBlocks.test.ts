/*
 * Exercises the prize parser at its edges: malformed documents, overlapping or overlong ranges,
 * and list numbering.
 */
import { toPrizeBlocks } from './toPrizeBlocks';

test.each([null, 'text', {}, { blocks: 3 }, { blocks: [null, { type: 'atomic', text: 'x' }] }])(
  '%j has no blocks',
  (document) => {
    expect(toPrizeBlocks(document)).toEqual([]);
  },
);

// The text has 11 code points. Bold runs from 2 to 101, cut back to 11, and the link from 5 to 11,
// so the cuts fall at 0, 2 and 5. The range at 50 is empty, and the entities 1 and 7 give no link,
// so neither adds a cut.
test('ranges overlap, count code points and stop at the end of the text, and only safe links remain', () => {
  const [block] = toPrizeBlocks({
    blocks: [
      {
        type: 'unstyled',
        text: '🏆 Un mâchon',
        inlineStyleRanges: [
          { offset: 2, length: 99, style: 'BOLD' },
          { offset: 50, length: 2, style: 'italic' },
        ],
        entityRanges: [
          { offset: 5, length: 6, key: 0 },
          { offset: -3, length: 4, key: 1 },
          { offset: 0, length: 1, key: 7 },
        ],
      },
    ],
    entityMap: {
      0: { data: { url: 'ulvara.example' } },
      1: { data: { url: 'javascript:alert(1)' } },
    },
  });
  expect(block?.runs).toEqual([
    { text: '🏆 ' },
    { text: 'Un ', bold: true },
    { text: 'mâchon', bold: true, href: 'https://ulvara.example' },
  ]);
});

// The bullet at depth 1 keeps the count at depth 0, so the next item there is 3, while the
// unstyled block clears every count.
test('numbering restarts for each list and within each parent item', () => {
  const item = (depth: number) => ({ type: 'ordered-list-item', depth });
  const bullet = { type: 'unordered-list-item', depth: 1 };
  const blocks = [
    item(0),
    item(1),
    item(1),
    item(0),
    item(1),
    bullet,
    item(0),
    { type: 'unstyled' },
    item(0),
  ];
  expect(
    toPrizeBlocks({ blocks })
      .map(({ marker }) => marker ?? '-')
      .join(' '),
  ).toBe('1. 1. 2. 2. 1. • 3. - 1.');
});
