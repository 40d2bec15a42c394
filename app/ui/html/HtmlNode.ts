/** Both parsers produce this tree, in which a node is either text or an element with a lower-case tag. */
export type HtmlNode = string | { tag: string; href?: string; children: HtmlNode[] };
