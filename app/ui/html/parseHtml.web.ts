import type { HtmlNode } from './HtmlNode';

/** A form's fields shadow its properties (`<input name="childNodes">`), so they are read through the prototype. */
const get = <Key extends keyof Element>(element: Element, key: Key) =>
  Reflect.get(Element.prototype, key, element);

const read = (node: Node): HtmlNode[] => {
  if (node instanceof Text) return [node.data];
  if (!(node instanceof Element)) return [];
  const href = get(node, 'getAttribute').call(node, 'href') ?? undefined;
  return [{ tag: get(node, 'localName'), href, children: readChildren(node) }];
};

const readChildren = (element: Element) => [...get(element, 'childNodes')].flatMap(read);

/** A document from `DOMParser` is inert, so it runs no scripts and loads no images. */
export const parseHtml = (html: string): HtmlNode[] => {
  const parsed = new DOMParser().parseFromString(html, 'text/html');
  // Named elements shadow a document's properties too (`<img name="body">`).
  return readChildren(Reflect.get(Document.prototype, 'body', parsed));
};
