import { escapeHtml, html } from './service';

const STYLE = `
  :root { color-scheme: light dark; --ink: #1f1235; --soft: #6a6277; --line: #d9d4e3; --ground: #fff; --act: #5a2d91; }
  @media (prefers-color-scheme: dark) { :root { --ink: #fff; --soft: #b9b1c7; --line: #4a4257; --ground: #16111f; --act: #8d5fd0; } }
  * { box-sizing: border-box; }
  body { margin: 0; padding: 24px 20px 40px; font: 16px/1.5 "Work Sans", system-ui, sans-serif; color: var(--ink); background: var(--ground); }
  main { max-width: 420px; margin: 0 auto; }
  h1 { font-size: 24px; margin: 0 0 4px; }
  h2 { font-size: 16px; margin: 36px 0 4px; }
  p { margin: 0 0 20px; color: var(--soft); }
  a { color: var(--act); }
  :focus-visible { outline: 3px solid #22b8c9; outline-offset: 2px; }
`;

type Page = { title: string; body: string; style?: string; head?: string };

/** A page of the supplier's own, in one look with the others. */
export const page = ({ title, body, style = '', head = '' }: Page) =>
  html(`<!doctype html>
<html lang="en">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(title)}</title>${head}<style>${STYLE}${style}</style></head>
<body>${body}</body></html>`);
