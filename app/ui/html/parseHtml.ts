import type { Parser as HtmlParser } from 'htmlparser2';

import type { HtmlNode } from './HtmlNode';

/** As in browsers. What reads the tree calls itself for each level. */
const MAX_DEPTH = 512;

/** Never fails: whatever is wrong with the text is read as a browser would read it. */
export const parseHtml = (html: string): HtmlNode[] => {
  // Loaded when there is HTML to show: most starts of the app never need it.
  const { Parser } = require('htmlparser2') as { Parser: typeof HtmlParser };
  const root: HtmlNode[] = [];
  const open = [root];
  const add = (node: HtmlNode) => open.at(-1)?.push(node);
  const parser = new Parser({
    ontext: add,
    onopentag(tag, { href }) {
      const children: HtmlNode[] = [];
      add({ tag, href, children });
      open.push(open.length < MAX_DEPTH ? children : (open.at(-1) ?? root));
    },
    onclosetag: () => void open.pop(),
  });
  parser.end(html);
  return root;
};
