import { parseHtml } from './parseHtml';
import { toBlocks } from './toBlocks';

test('keeps the text of extremely deeply nested tags', () => {
  const html = `${'<b>'.repeat(50_000)}un${'</b>'.repeat(50_000)} deux`;
  expect(toBlocks(parseHtml(html))).toMatchObject([
    { runs: [{ text: 'un', bold: true }, { text: ' deux' }] },
  ]);
});
