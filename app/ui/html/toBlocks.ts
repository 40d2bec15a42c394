import { safeURLOfLink } from '@/core/links/openSafeURL';

import type { HtmlNode } from './HtmlNode';

type Element = Exclude<HtmlNode, string>;

type Format = { bold?: true; italic?: true; underline?: true; struck?: true; href?: string };

/** A run is a stretch of text with uniform formatting. */
export type Run = Format & { text: string };

/** A block starts on a new line. */
export type Block = {
  isHeading?: true;
  /** A list item has a bullet or a number, and `depth` counts the lists that it is nested in. */
  marker?: string;
  depth: number;
  runs: Run[];
};

const formats: Record<string, Format> = {
  b: { bold: true },
  strong: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underline: true },
  s: { struck: true },
  strike: { struck: true },
  del: { struck: true },
};

const BLOCKS = /^(p|div|section|article|blockquote|pre|table|tr|ul|ol|li|h[1-6])$/;
const HEADING = /^h[1-6]$/;
/** The content of these tags is dropped. Any other unknown tag keeps its text and only loses its formatting. */
export const SKIPPED = /^(script|style|template|noscript|title|iframe|object|svg|select|textarea)$/;

type Context = {
  format: Format;
  isHeading?: true;
  list?: { isOrdered: boolean; count: number };
  depth: number;
};

const trimEnd = (runs: Run[]): Run[] => {
  const end = runs.findLastIndex(({ text }) => text.trim() !== '');
  return runs
    .slice(0, end + 1)
    .map((run, index) => (index < end ? run : { ...run, text: run.text.trimEnd() }));
};

/** This flattens the HTML tree into the few kinds of block that `HtmlText` renders. */
export const toBlocks = (nodes: HtmlNode[]): Block[] => {
  const blocks: Block[] = [];
  let current: Block | undefined;

  const begin = ({ depth, isHeading }: Context, marker?: string) => {
    const block: Block = { depth, isHeading, marker, runs: [] };
    blocks.push(block);
    return (current = block);
  };

  const write = (text: string, context: Context) => {
    const before = current?.runs.at(-1)?.text;
    // Whitespace collapses across runs, and a line never starts with a space.
    const rest = !before || /\s$/.test(before) ? text.replace(/^ /, '') : text;
    if (rest) (current ?? begin(context)).runs.push({ ...context.format, text: rest });
  };

  const readInline = ({ tag, href, children }: Element, context: Context) => {
    const url = tag === 'a' && href ? safeURLOfLink(href) : undefined;
    const format = { ...context.format, ...formats[tag], ...(url && { href: url }) };
    children.forEach((child) => read(child, { ...context, format }));
  };

  const readBlock = ({ tag, children }: Element, context: Context) => {
    const isBesideMarker = current?.marker && current.runs.length === 0 && tag !== 'li';
    if (!isBesideMarker) current = undefined;
    let inner = context;
    if (HEADING.test(tag)) inner = { ...context, isHeading: true };
    if (tag === 'ul' || tag === 'ol') {
      inner = { ...context, list: { isOrdered: tag === 'ol', count: 0 }, depth: context.depth + 1 };
    }
    if (tag === 'li') begin(context, context.list?.isOrdered ? `${++context.list.count}.` : '•');
    children.forEach((child) => read(child, inner));
    current = undefined;
  };

  const read = (node: HtmlNode, context: Context) => {
    if (typeof node === 'string') write(node.replace(/[ \t\r\n]+/g, ' '), context);
    else if (node.tag === 'br') write('\n', context);
    else if (BLOCKS.test(node.tag)) readBlock(node, context);
    else if (!SKIPPED.test(node.tag)) readInline(node, context);
  };

  nodes.forEach((node) => read(node, { format: {}, depth: 0 }));
  return blocks
    .map((block) => ({ ...block, runs: trimEnd(block.runs) }))
    .filter(({ runs }) => runs.length > 0);
};
