import { isSafeURL } from '@/core/links/openSafeURL';

import type { HtmlNode } from './HtmlNode';
import { parseHtml } from './parseHtml';
import { SKIPPED, toBlocks } from './toBlocks';

const KEPT = /^(p|div|blockquote|h[1-6]|ul|ol|li|b|strong|i|em|u|s)$/;
const SCHEME = /^[a-z][a-z\d+-]*:/i;

/** A link needs a scheme that the app opens, or none. Browsers ignore white space and control characters in one. */
const isAllowedLink = (url: string) => {
  const compact = url.replace(/[\s\p{Cc}]/gu, '');
  return !SCHEME.test(compact) || isSafeURL(compact);
};

const escape = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

const write = (node: HtmlNode): string => {
  if (typeof node === 'string') return escape(node);
  const { tag, href, children } = node;
  if (SKIPPED.test(tag)) return '';
  if (tag === 'br') return '<br>';
  const content = children.map(write).join('');
  if (tag === 'a' && href && isAllowedLink(href)) return `<a href="${escape(href)}">${content}</a>`;
  return KEPT.test(tag) ? `<${tag}>${content}</${tag}>` : content;
};

/** Keeps text, its basic formatting and harmless links. HTML without any visible text gives an empty string. */
export const sanitizeHtml = (html: string) => {
  const nodes = parseHtml(html);
  return toBlocks(nodes).length > 0 ? nodes.map(write).join('').trim() : '';
};
