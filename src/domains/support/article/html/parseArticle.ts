import { DomHandler, Parser } from 'htmlparser2';

export type Attributes = Readonly<Record<string, string>>;
export type ArticleElement = { tag: string; attributes: Attributes; children: ArticleNode[] };
export type ArticleNode = string | ArticleElement;

type ParsedNode = DomHandler['dom'][number];

/** Elements that stand in a line of text. */
const inline = new Set(['a', 'b', 'br', 'em', 'i', 'span', 'strong', 'sub', 'sup', 'u']);
const blocks = new Set([
  ...['p', 'div', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li', 'blockquote', 'hr'],
  ...['table', 'thead', 'tbody', 'tr', 'td', 'th', 'caption', 'dl', 'dt', 'dd', 'figure', 'figcaption'],
  ...['img', 'bubblelink', 'ctabutton', 'ctaoutlinebutton', 'vimeo', 'youtube'],
]);
/** What runs, loads, asks for something or looks like the app goes with all that is in it. */
const forbidden = new Set([
  ...['applet', 'audio', 'base', 'button', 'embed', 'form', 'frame', 'frameset', 'head', 'iframe', 'input'],
  ...['link', 'math', 'meta', 'noscript', 'object', 'option', 'script', 'select', 'style', 'svg'],
  ...['template', 'textarea', 'title', 'video'],
]);

export const isInline = (node: ArticleNode): boolean =>
  typeof node === 'string' || (inline.has(node.tag) && node.children.every(isInline));

function read(node: ParsedNode): ArticleNode[] {
  if (node.type === 'text') return [node.data.replace(/[ \t\r\n]+/g, ' ')];
  if (node.type !== 'tag') return [];
  const { name: tag, attribs: attributes } = node;
  if (forbidden.has(tag)) return [];
  const children = node.children.flatMap(read);
  return inline.has(tag) || blocks.has(tag) ? [{ tag, attributes, children }] : children;
}

/** An article as a tree of what may appear in one. It comes from outside, so whatever isn't known here is left out. */
export function parseArticle(html: string): ArticleNode[] {
  const document = new DomHandler();
  new Parser(document).end(html);
  return document.dom.flatMap(read);
}
