/** What the parsers give: a piece of text, or an element with a lower-case name. */
export type HtmlNode = string | { tag: string; href?: string; children: HtmlNode[] };
