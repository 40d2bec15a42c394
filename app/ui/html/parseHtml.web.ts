import type { HtmlNode } from './HtmlNode';

const read = (node: Node): HtmlNode[] => {
  if (node.nodeType === Node.TEXT_NODE) return [node.textContent ?? ''];
  if (!(node instanceof Element)) return [];
  return [
    { tag: node.localName, href: node.getAttribute('href') ?? undefined, children: readChildren(node) },
  ];
};

const readChildren = (node: Node) => [...node.childNodes].flatMap(read);

/** A document from `DOMParser` is inert, so it runs no scripts and loads no images. */
export const parseHtml = (html: string): HtmlNode[] =>
  readChildren(new DOMParser().parseFromString(html, 'text/html').body);
