import { isSafeURL } from '@/core/links/openSafeURL';

import type { HtmlNode } from './HtmlNode';

type Element = Exclude<HtmlNode, string>;

type Format = { bold?: true; italic?: true; underline?: true; struck?: true; href?: string };

/** A piece of text in one format. */
export type Run = Format & { text: string };

/** Something that begins on a line of its own. */
export type Block = {
  isHeading?: true;
  /** In a list: what stands before the text, and how many lists it lies in. */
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
/** Their content isn't meant to be read. Any other tag that isn't known here only loses its look. */
const SKIPPED = /^(script|style|template|noscript|title|iframe|object|svg|select|textarea)$/;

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

/** Turns HTML into the few things that the app draws itself. */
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
    // One blank is enough, and a line never begins with one.
    const rest = !before || /\s$/.test(before) ? text.replace(/^ /, '') : text;
    if (rest) (current ?? begin(context)).runs.push({ ...context.format, text: rest });
  };

  const readInline = ({ tag, href, children }: Element, context: Context) => {
    const link = tag === 'a' && href && isSafeURL(href) ? { href } : undefined;
    const format = { ...context.format, ...formats[tag], ...link };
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
