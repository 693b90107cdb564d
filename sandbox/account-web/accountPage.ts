import { page } from '../core/page';
import { escapeHtml, type Call } from '../core/service';
import { sessions, tokenOf } from '../identity/sessions';

const STYLE = `
  .navbar, .footer { margin: 0 -16px; padding: 12px 16px; color: #fff; background: var(--act); }
  .navbar { margin-top: -24px; }
  .footer { margin-top: 32px; }
  main { padding-top: 24px; }
  details { margin-top: 40px; color: var(--soft); font-size: 14px; }
  dl { margin: 8px 0 0; }
  dl div { display: flex; justify-content: space-between; padding: 8px 0; border-top: 1px solid var(--line); }
  dd { margin: 0; }
`;

/** The app writes the session into a page's storage once the page is there. A browser may keep storage from strangers. */
const ASK_STORAGE = `
  const shown = document.getElementById('storage-session');
  const ask = async () => {
    const token = localStorage.getItem('AUTH/ACCESS_TOKEN');
    if (!token) return setTimeout(() => ask().catch(() => {}), 100);
    const answer = await fetch('/my-account/session', { headers: { authorization: 'Bearer ' + token } });
    shown.textContent = await answer.text();
  };
  ask().catch(() => {});
`;

const NOBODY = 'Nobody';

/** The web app renews an old session by itself, with the refresh token that it gets too. */
const nameOf = ({ world }: Call, token: string) => {
  const customer = sessions(world).ownerOf(token);
  return customer ? `${customer.firstName} ${customer.lastName}` : NOBODY;
};

export const cookieOf = ({ request }: Call) =>
  decodeURIComponent(/(?:^|; )qv-access-token=([^;]*)/.exec(request.headers.get('cookie') ?? '')?.[1] ?? '');

/** Whose access token a page's script has found. */
export const sessionName = (call: Call) => new Response(nameOf(call, tokenOf(call.request)));

/** A page of the account web app. It says whose session it was opened with, and how it came to know. */
export function accountPage(call: Call, { title, body }: { title: string; body: string }) {
  const rows = [
    ['Cookie', 'cookie-session', nameOf(call, cookieOf(call))],
    ['Header', 'header-session', nameOf(call, tokenOf(call.request))],
    ['Storage', 'storage-session', NOBODY],
  ].map(([place, id, name]) => `<div><dt>${place}</dt><dd id="${id}">${escapeHtml(name!)}</dd></div>`);
  return page({
    title,
    style: STYLE,
    body: `<div class="apos-refreshable">
  <header class="navbar">My account</header>
  <main><h1>${escapeHtml(title)}</h1>${body}
  <details><summary>Whose session this page has found</summary><dl>${rows.join('')}</dl></details></main>
  <footer class="footer">Terms and privacy</footer>
</div><script>${ASK_STORAGE}</script>`,
  });
}
