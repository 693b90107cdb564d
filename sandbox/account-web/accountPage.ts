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

/** Waits until the app has written the access token into localStorage. Reading it throws if the browser blocks it. */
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

/** The name of a token's customer. Expired tokens count, since the web app refreshes them itself. */
const nameOf = ({ world }: Call, token: string) => {
  const customer = sessions(world).ownerOf(token);
  return customer ? `${customer.firstName} ${customer.lastName}` : NOBODY;
};

export const cookieOf = ({ request }: Call) =>
  decodeURIComponent(/(?:^|; )qv-access-token=([^;]*)/.exec(request.headers.get('cookie') ?? '')?.[1] ?? '');

/** Tells a page's script the name of the customer whose access token it sends. */
export const sessionName = (call: Call) => new Response(nameOf(call, tokenOf(call.request)));

/** A page of the account web app. It shows whose session it got by cookie, by header and by storage. */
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
