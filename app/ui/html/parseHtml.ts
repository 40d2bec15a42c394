import type { Parser as HtmlParser } from 'htmlparser2';

import type { HtmlNode } from './HtmlNode';

/** Browsers cap nesting at this depth too. The tree is walked recursively, so deeper input could overflow the stack. */
const MAX_DEPTH = 512;

/** Parsing never throws, and malformed HTML is repaired much as a browser would repair it. */
export const parseHtml = (html: string): HtmlNode[] => {
  // The parser is required lazily, because most launches never show HTML.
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
