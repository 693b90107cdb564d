/*
 * Shows the e-mails that the sandbox has sent on one page, and runs the action behind a link when
 * somebody opens it. The inbox reads the list that `emails` keeps for the world. Its links lead to
 * the second route, which hands the token from the path to `emailLinks`.
 */
import { page } from '../core/page';
import { escapeHtml, type Call, type Service } from '../core/service';
import { emailLinks, emails } from './data';

const STYLE = `
  article { margin: 0 0 16px; padding: 16px; border: 1px solid var(--line); border-radius: 16px; }
  article h2 { margin: 4px 0 8px; }
  article p { margin: 0; color: inherit; }
  article a { display: inline-block; margin-top: 12px; font-weight: 600; }
  small { color: var(--soft); }
`;

const timeOf = (date: Date) => date.toLocaleTimeString('en-GB', { timeZone: 'Europe/London' });

function inbox({ world }: Call) {
  // `send` puts each new e-mail at the front of `sent`, so the order is already right and needs no
  // sorting here.
  const letters = emails(world).sent.map(
    ({ to, subject, text, sentAt, link }) => `<article><small>To ${escapeHtml(to)}, ${timeOf(sentAt)}</small>
      <h2>${escapeHtml(subject)}</h2><p>${escapeHtml(text)}</p>
      ${link ? `<a href="${link.path}">${escapeHtml(link.label)}</a>` : ''}</article>`,
  );
  const body = `<main><h1>E-mails</h1><p>${letters.length > 0 ? 'The latest one stands first.' : 'None has been sent yet.'}</p>${letters.join('')}</main>`;
  // The refresh loads the page again every three seconds, so a new e-mail appears by itself.
  return page({ title: 'E-mails', style: STYLE, head: '<meta http-equiv="refresh" content="3">', body });
}

function follow({ world, params }: Call) {
  // `follow` removes the token before it runs the action. A second visit, or a reload of this
  // page, therefore gets undefined and shows the text on the right, as does an unknown token.
  const outcome = emailLinks(world).follow(params.token!) ?? 'This link has been used or is too old.';
  return page({
    title: 'Thank you',
    body: `<main><h1>${escapeHtml(outcome)}</h1><p>You can go back to the app.</p></main>`,
  });
}

/** A page with the e-mails to all customers, whose links work. */
export const emailService: Service = {
  name: 'emails',
  routes: [
    { path: '/emails', handle: inbox },
    { path: '/emails/links/:token', handle: follow },
  ],
};
