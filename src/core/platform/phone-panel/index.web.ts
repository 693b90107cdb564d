import { phone, type PageSession } from './phone';

const AFTER_FIRST_SCREEN = 1500;

/** Keeps the line open on which the sandbox sends messages to this phone, while it has a token and a connection. */
function listenForMessages() {
  let line: EventSource | undefined;
  let token = '';
  const connect = () => {
    const { isOffline, pushToken, lastMessageId: last } = phone.state;
    const wanted = isOffline ? '' : pushToken;
    if (wanted === token) return;
    token = wanted;
    line?.close();
    line = token
      ? new EventSource(`/servers/phone/messages?${new URLSearchParams({ token, last })}`)
      : undefined;
    line?.addEventListener('message', ({ data, lastEventId }) => {
      phone.set({ lastMessageId: lastEventId });
      phone.receive(JSON.parse(data as string));
    });
  };
  connect();
  phone.watch(connect);
}

/** Keeps what account pages in the app's frames report about their session (`sandbox/account-web`). */
const listenToPages = () =>
  window.addEventListener('message', ({ data }) => {
    if (data?.pageSession) phone.set({ pageSession: data.pageSession as PageSession });
  });

/** Makes the played phone available: to people in a panel, and to tests as `__phone`. */
export function offerPhonePanel() {
  const { fetch } = window;
  window.fetch = (...request) =>
    phone.state.isOffline ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);
  Object.assign(window, { __phone: phone });
  listenForMessages();
  listenToPages();
  setTimeout(async () => {
    const { showPanel } = await import('./Panel');
    showPanel();
  }, AFTER_FIRST_SCREEN);
}
