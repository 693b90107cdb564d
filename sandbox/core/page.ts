import { escapeHtml, html } from './service';

// The app's colours and shapes, since the app shows most of these pages in a web view.
const STYLE = `
  :root { color-scheme: light dark; --ink: #1e0a46; --title: #550091; --link: #550091; --soft: #585858; --line: #d8d8d8; --ground: #fff; --act: #550091; }
  @media (prefers-color-scheme: dark) { :root { --ink: #fff; --title: #fff; --link: #ddbde7; --soft: #b8b8b8; --line: #414141; --ground: #111; --act: #982ed6; } }
  * { box-sizing: border-box; }
  body { margin: 0; padding: 24px 16px 40px; font: 16px/1.5 "Work Sans", system-ui, sans-serif; color: var(--ink); background: var(--ground); }
  main { max-width: 420px; margin: 0 auto; }
  h1 { margin: 0 0 8px; font-size: 23px; line-height: 32px; font-weight: 600; color: var(--title); }
  h2 { margin: 40px 0 8px; font-size: 18px; line-height: 24px; font-weight: 600; color: var(--title); }
  p { margin: 0 0 24px; color: var(--soft); }
  a { color: var(--link); }
  label { display: block; color: var(--ink); }
  input { accent-color: var(--act); }
  input:not([type=radio], [type=checkbox]) { display: block; width: 100%; height: 60px; margin-top: 8px; padding: 0 16px; font: inherit; font-weight: 400; color: inherit; background: none; border: 2px solid var(--line); border-bottom-color: var(--act); border-radius: 16px 16px 0 0; }
  button { width: 100%; min-height: 56px; padding: 8px 24px; font: inherit; font-weight: 600; color: #1e0a46; background: #75a7fd; border: 0; border-radius: 16px; }
  :focus-visible { outline: 3px solid #22b8c9; outline-offset: 2px; }
`;

type Page = { title: string; body: string; style?: string; head?: string };

/** An HTML page in the common style. */
export const page = ({ title, body, style = '', head = '' }: Page) =>
  html(`<!doctype html>
<html lang="en">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>${head}
<link rel="stylesheet" href="/fonts/work-sans.css"><style>${STYLE}${style}</style></head>
<body>${body}</body></html>`);
