/*
 * Builds an HTML page that lists the text messages held by `oneTimeCodes` for this world.
 * Recipient and text are escaped before they enter the markup. Nothing is sorted here, so the
 * order on the page is the order of that list.
 */
import { page } from '../core/page';
import { escapeHtml } from '../core/service';
import type { World } from '../core/world';
import { oneTimeCodes } from './oneTimeCodes';

const STYLE = `
  ol { margin: 24px 0 0; padding: 0; list-style: none; }
  li { margin: 0 0 20px; }
  li p { margin: 0; padding: 12px 16px; color: inherit; border: 1px solid var(--line); border-radius: 4px 18px 18px; }
  small { display: block; margin: 0 0 6px; color: var(--soft); }
`;

/**
 * The fixed zone keeps the server's own zone out of it: 12:00 UTC in July shows as 13:00:00.
 */
const timeOf = (date: Date) => date.toLocaleTimeString('en-GB', { timeZone: 'Europe/London' });

/** A page with the text messages to all customers. It reloads by itself. */
export function textMessagesPage(world: World) {
  const messages = oneTimeCodes(world).textMessages.map(
    ({ to, text, sentAt }) =>
      `<li><small>To ${escapeHtml(to)}, ${timeOf(sentAt)}</small><p>${escapeHtml(text)}</p></li>`,
  );
  const body = `<main>
  <h1>Text messages</h1>
  <p>${messages.length > 0 ? 'The latest one stands first.' : 'None has been sent yet.'}</p>
  <ol>${messages.join('')}</ol>
</main>`;
  const head = '<meta http-equiv="refresh" content="3">';
  return page({ title: 'Text messages', style: STYLE, head, body });
}
