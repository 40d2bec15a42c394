import { parseHtml } from './parseHtml';
import { toBlocks } from './toBlocks';

test('tags in tags without end still give their text', () => {
  const html = `${'<b>'.repeat(50_000)}un${'</b>'.repeat(50_000)} deux`;
  expect(toBlocks(parseHtml(html))).toMatchObject([
    { runs: [{ text: 'un', bold: true }, { text: ' deux' }] },
  ]);
});
