import { page } from '../core/page';
import { escapeHtml, type Call } from '../core/service';
import { sessions, tokenOf } from '../identity/sessions';

const NOBODY = 'Nobody';

const STYLE = `
  .apos-refreshable { display: flex; flex-direction: column; min-height: calc(100vh - 64px); }
  .navbar { margin: -8px 0 24px; font: 600 23px Aeonik, "Work Sans", system-ui, sans-serif; color: var(--title); }
  .footer { margin: 32px 0 -16px; font-size: 13px; text-align: center; color: var(--soft); }
  main { flex: 1; width: 100%; max-width: 608px; }
  h1 { margin-bottom: 16px; }
  p { color: inherit; }
  p:has([type=radio]) { margin-bottom: 12px; }
  p:has([type=radio]) + p:has(button) { margin-top: 24px; }
  nav a { display: flex; align-items: center; justify-content: space-between; min-height: 56px; padding: 8px 0; font-weight: 600; color: var(--title); text-decoration: none; border-top: 1px solid var(--line); }
  nav a:last-child { border-bottom: 1px solid var(--line); }
  nav a::after { content: ""; flex: none; width: 8px; height: 8px; margin: 0 6px 0 16px; border: solid var(--mark); border-width: 2px 2px 0 0; rotate: 45deg; }
  .usage { margin-bottom: 24px; padding: 16px; background: var(--field); border: 2px solid var(--line); border-radius: 16px; }
  .usage h2, .usage p { margin: 0; }
  progress { appearance: none; display: block; width: 100%; height: 8px; margin: 12px 0; background: var(--line); border: 0; border-radius: 4px; overflow: hidden; }
  ::-webkit-progress-bar { background: none; }
  ::-webkit-progress-value { background: var(--mark); border-radius: 4px; }
  ::-moz-progress-bar { background: var(--mark); border-radius: 4px; }
  .quiet { display: flex; align-items: center; justify-content: center; min-height: 48px; margin-top: -8px; font-weight: 600; color: var(--ink); }
  .done { text-align: center; }
  .done svg { display: block; width: 150px; margin: 24px auto; }
  .done nav { text-align: left; }
`;

/** The app's drawing of a success, in the page's colours. */
const DONE = `<svg viewBox="0 0 266 266" fill="none" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">
  <circle cx="133" cy="133" r="116" fill="light-dark(#f5eef9, #26013c)" /><circle cx="133" cy="133" r="84" fill="light-dark(#ede0f2, #400066)" />
  <circle cx="133" cy="133" r="58" fill="var(--act)" /><path d="M108 135l17 17 34-37" stroke="#fff" stroke-width="13" />
  <circle cx="52" cy="84" r="11" fill="#ffd76f" /><circle cx="214" cy="74" r="11" stroke="#75a7fd" stroke-width="8" /><circle cx="76" cy="214" r="8" fill="#75a7fd" />
  <path d="M150 34l10 12M212 190l14 8M36 150l14-4" stroke="#f495f9" stroke-width="11" /><path d="M102 40l-4-12M170 228l6 11" stroke="#ffd76f" stroke-width="9" />
</svg>`;

/**
 * Tells the phone's panel whose session the page has found. For the storage, it waits until the app has written the
 * access token there. Reading it throws if the browser blocks it.
 */
const reportSession = (found: { cookie: string; header: string }) => `
  const pageSession = { page: location.host + location.pathname, storage: '${NOBODY}', ...${JSON.stringify(found)} };
  const tell = () => parent.postMessage({ pageSession }, '*');
  const ask = async () => {
    const token = localStorage.getItem('AUTH/ACCESS_TOKEN');
    if (!token) return setTimeout(() => ask().catch(() => {}), 100);
    const answer = await fetch('my-account/session', { headers: { authorization: 'Bearer ' + token } });
    pageSession.storage = await answer.text();
    tell();
  };
  tell();
  ask().catch(() => {});
`;

/** The name of a token's customer. Expired tokens count, since the web app refreshes them itself. */
const nameOf = ({ world }: Call, token: string) => {
  const customer = sessions(world).ownerOf(token);
  return customer ? `${customer.firstName} ${customer.lastName}` : NOBODY;
};

export const cookieOf = ({ request }: Call) =>
  decodeURIComponent(/(?:^|; )qv-access-token=([^;]*)/.exec(request.headers.get('cookie') ?? '')?.[1] ?? '');

/** Tells a page's script the name of the customer whose access token it sends. */
export const sessionName = (call: Call) => new Response(nameOf(call, tokenOf(call.request)));

type AccountPage = {
  title: string;
  body: string;
  /** The customer has finished what they came for. */
  isDone?: boolean;
};

/** A page of the account web app. */
export function accountPage(call: Call, { title, body, isDone }: AccountPage) {
  const found = { cookie: nameOf(call, cookieOf(call)), header: nameOf(call, tokenOf(call.request)) };
  return page({
    title,
    style: STYLE,
    body: `<div class="apos-refreshable">
  <header class="navbar">QV</header>
  <main${isDone ? ` class="done">${DONE}` : '>'}<h1>${escapeHtml(title)}</h1>${body}</main>
  <footer class="footer">Terms and privacy</footer>
</div><script>${reportSession(found)}</script>`,
  });
}
