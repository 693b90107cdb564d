/*
 * Puts a page's title, markup and styles into one HTML document and returns it as a response that
 * isn't cached. The colours are custom properties on `:root`, and the dark scheme only replaces
 * their values, so the rules below them serve both schemes. The arrow of `select` repeats its
 * colour as a literal, because an SVG in a data URL can't read the page's properties. The `base`
 * element makes relative addresses start at the services' prefix: `fonts/work-sans.css` is loaded
 * from `/servers/fonts/work-sans.css`.
 */
import { escapeHtml, html, SERVERS } from './service';

// The app's colours and shapes, since the app shows most of these pages in a web view.
const STYLE = `
  :root { color-scheme: light dark; --ink: #1e0a46; --title: #550091; --link: #550091; --soft: #585858; --line: #d8d8d8; --ground: #fff; --act: #550091; --field: #fff; --mark: #75a7fd; }
  @media (prefers-color-scheme: dark) { :root { --ink: #fff; --title: #fff; --link: #ddbde7; --soft: #b8b8b8; --line: #414141; --ground: #111; --act: #982ed6; --field: #292929; } }
  * { box-sizing: border-box; }
  body { margin: 0; padding: 24px 16px 40px; font: 16px/1.5 "Work Sans", system-ui, sans-serif; color: var(--ink); background: var(--ground); }
  main { max-width: 420px; margin: 0 auto; }
  h1, h2 { font-family: Aeonik, "Work Sans", system-ui, sans-serif; font-weight: 600; color: var(--title); }
  h1 { margin: 0 0 8px; font-size: 23px; line-height: 32px; }
  h2 { margin: 40px 0 8px; font-size: 18px; line-height: 24px; }
  p { margin: 0 0 24px; color: var(--soft); }
  a { color: var(--link); text-decoration-color: var(--mark); text-underline-offset: 3px; }
  label { display: block; font-weight: 600; color: var(--ink); }
  input, select { appearance: none; color: inherit; background: var(--field); }
  input:not([type=radio], [type=checkbox]), select { display: block; width: 100%; height: 60px; margin-top: 8px; padding: 0 16px; font: inherit; font-weight: 400; border: 2px solid var(--line); border-bottom-color: var(--act); border-radius: 16px 16px 0 0; }
  select { padding-right: 40px; background: no-repeat right 16px center / 16px url("data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24' fill='none' stroke='%2375a7fd' stroke-width='3'%3E%3Cpath d='M6 9l6 6 6-6'/%3E%3C/svg%3E") var(--field); text-overflow: ellipsis; }
  label:has([type=radio], [type=checkbox]) { display: flex; align-items: center; gap: 16px; padding: 16px; font-weight: 400; background: var(--field); border: 2px solid var(--line); border-radius: 16px; }
  label:has(:checked) { border-color: var(--mark); }
  [type=radio], [type=checkbox] { display: grid; flex: none; place-content: center; width: 24px; height: 24px; margin: 0; border: 2px solid var(--mark); border-radius: 6px; }
  [type=radio] { border-radius: 50%; }
  [type=radio]:checked::before { content: ""; width: 12px; height: 12px; border-radius: 50%; background: var(--mark); }
  [type=checkbox]:checked { background: var(--mark); }
  [type=checkbox]:checked::before { content: ""; width: 6px; height: 11px; margin-top: -3px; border: solid #fff; border-width: 0 2px 2px 0; rotate: 45deg; }
  button { width: 100%; min-height: 48px; padding: 8px 24px; font: inherit; font-weight: 600; color: #1e0a46; background: var(--mark); border: 0; border-radius: 28px; }
  :focus-visible { outline: 3px solid #22b8c9; outline-offset: 2px; }
`;

/**
 * Only `title` is plain text, which `page` escapes. The other three are inserted as they are, so a
 * caller has to pass data inside them through `escapeHtml` first. `style` follows the common rules
 * in the same element and wins over those of equal specificity, while styles in `head` come before
 * them and lose. `head` stands after `base`, so its relative addresses start at `/servers/` too.
 */
type Page = { title: string; body: string; style?: string; head?: string };

/** An HTML page in the common style. */
export const page = ({ title, body, style = '', head = '' }: Page) =>
  html(`<!doctype html>
<html lang="en">
<head><base href="${SERVERS}/"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>${head}
<link rel="stylesheet" href="fonts/work-sans.css"><style>${STYLE}${style}</style></head>
<body>${body}</body></html>`);
