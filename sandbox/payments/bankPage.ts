/*
 * Gives the bank's pages their common look and formats amounts for them.
 */
import { page } from '../core/page';

/**
 * The `--line`, `--soft` and `--act` colours aren't set here, so they have to come from `page`.
 */
const STYLE = `
  dl { margin: 24px 0; padding: 4px 16px; border: 1px solid var(--line); border-radius: 16px; }
  dl div { display: flex; justify-content: space-between; gap: 16px; padding: 12px 0; }
  dl div + div { border-top: 1px solid var(--line); }
  dt { color: var(--soft); }
  dd { margin: 0; font-weight: 600; text-align: right; font-variant-numeric: tabular-nums; }
  button { margin: 0 0 12px; color: #fff; background: var(--act); border: 2px solid var(--act); border-radius: 28px; }
  button.quiet { color: inherit; background: none; border-color: var(--line); }
  details { margin-top: 16px; color: var(--soft); font-size: 14px; }
  summary { margin-bottom: 12px; }
`;

/** A page of a bank. All banks look alike here. */
export const bankPage = (title: string, body: string) =>
  page({ title, style: STYLE, body: `<main>${body}</main>` });

/**
 * Takes whole pence and groups no thousands: 123456 becomes £1234.56.
 */
export const pounds = (pence: number) => `£${(pence / 100).toFixed(2)}`;
