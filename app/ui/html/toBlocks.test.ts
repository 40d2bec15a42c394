import { parseHtml } from './parseHtml';
import { toBlocks } from './toBlocks';

/** Each block is serialised to one line: its marker, then its runs with their formats. */
const read = (html: string) =>
  toBlocks(parseHtml(html)).map(({ marker, depth, isHeading, runs }) => {
    const text = runs.map(({ text, ...format }) => {
      const names = Object.entries(format).map(([name, value]) => (value === true ? name : value));
      return names.length > 0 ? `[${text}|${names.join()}]` : text;
    });
    return `${isHeading ? '# ' : ''}${marker ? `${depth}${marker} ` : ''}${text.join('')}`;
  });

test.each([
  ['plain text', 'Ouvert &amp; gratuit', ['Ouvert & gratuit']],
  [
    'paragraphs and a heading',
    '<h4>Menu</h4>\n<p> Le  midi <br> et le soir </p>',
    ['# Menu', 'Le midi \net le soir'],
  ],
  ['nested formats', '<p>un <b>deux <i>trois</i></b></p>', ['un [deux |bold][trois|bold,italic]']],
  [
    'nested lists',
    '<ol><li><p>un</p></li><li>deux<ul><li>a</li></ul></li></ol>après',
    ['11. un', '12. deux', '2• a', 'après'],
  ],
  ['links', '<a href="https://lyon.fr">Lyon</a>', ['[Lyon|https://lyon.fr]']],
  ['links without a scheme', '<a href="lyon.fr/a">a</a><a href="/b">b</a>', ['[a|https://lyon.fr/a]b']],
  [
    'links as people paste them',
    '<a href=" https://a.fr ">a</a><a href="a@b.fr">b</a>',
    ['[a|https://a.fr][b|mailto:a@b.fr]'],
  ],
  ['links with an unsafe scheme', '<a href="javascript:alert(1)">Lyon</a>', ['Lyon']],
  ['unknown tags', '<font color="red">rouge</font><img src="x" onerror="alert(1)">', ['rouge']],
  ['scripts and styles', '<style>p{}</style><script>alert(1)</script><p>lu</p>', ['lu']],
  ['empty paragraphs', '<p><br></p><div> </div>', []],
  ['thousands of line breaks', `un${'<br>'.repeat(20_000)}`, ['un']],
  ['malformed HTML', '<p>un <b>deux<p>trois', ['un [deux|bold]', '[trois|bold]']],
])('%s', (_, html, blocks) => {
  expect(read(html)).toEqual(blocks);
});
