import { DomHandler, Parser } from 'htmlparser2';

export type Attributes = Readonly<Record<string, string>>;
export type ArticleElement = { tag: string; attributes: Attributes; children: ArticleNode[] };
export type ArticleNode = string | ArticleElement;

type ParsedNode = DomHandler['dom'][number];

/** Elements within a line of text. */
const inline = new Set(['a', 'b', 'br', 'em', 'i', 'span', 'strong', 'sub', 'sup', 'u']);
const blocks = new Set([
  ...['p', 'div', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li', 'blockquote', 'hr'],
  ...['table', 'thead', 'tbody', 'tr', 'td', 'th', 'caption', 'dl', 'dt', 'dd', 'figure', 'figcaption'],
  ...['img', 'bubblelink', 'ctabutton', 'ctaoutlinebutton', 'vimeo', 'youtube'],
]);
/** Removed with their content: elements that run code, load pages, take entries or could look like the app. */
const forbidden = new Set([
  ...['applet', 'audio', 'base', 'button', 'embed', 'form', 'frame', 'frameset', 'head', 'iframe', 'input'],
  ...['link', 'math', 'meta', 'noscript', 'object', 'option', 'script', 'select', 'style', 'svg'],
  ...['template', 'textarea', 'title', 'video'],
]);

export const isInline = (node: ArticleNode): boolean =>
  typeof node === 'string' || (inline.has(node.tag) && node.children.every(isInline));

/** Deeper elements leave only their text. The app would crash while it draws thousands of nested elements. */
const MAX_LEVELS = 30;

const cleanText = (text: string) => text.replace(/[ \t\r\n]+/g, ' ');

/** The text of an element. Without recursion, since the elements in it may be nested too deeply for that. */
function readText(element: ParsedNode): string {
  const texts: string[] = [];
  const waiting = [element];
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (node.type === 'text') texts.push(node.data);
    else if (node.type === 'tag' && !forbidden.has(node.name)) waiting.push(...node.children.toReversed());
  }
  return cleanText(texts.join(''));
}

function read(node: ParsedNode, level: number): ArticleNode[] {
  if (node.type === 'text') return [cleanText(node.data)];
  if (node.type !== 'tag') return [];
  const { name: tag, attribs: attributes } = node;
  if (forbidden.has(tag)) return [];
  if (level > MAX_LEVELS) return [readText(node)];
  const children = node.children.flatMap((child) => read(child, level + 1));
  return inline.has(tag) || blocks.has(tag) ? [{ tag, attributes, children }] : children;
}

/** Parses an article to a tree of allowed elements. The HTML isn't trusted: other elements leave only their text. */
export function parseArticle(html: string): ArticleNode[] {
  const document = new DomHandler();
  new Parser(document).end(html);
  return document.dom.flatMap((node) => read(node, 1));
}
