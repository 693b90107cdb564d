import { phone } from './phone';

const AFTER_FIRST_SCREEN = 1500;

/** Keeps the line open on which the sandbox sends messages to this phone, for as long as it has that token. */
function listenForMessages() {
  let line: EventSource | undefined;
  let token: string | undefined;
  const connect = () => {
    if (phone.state.pushToken === token) return;
    token = phone.state.pushToken;
    line?.close();
    line = token ? new EventSource(`/phone/messages?token=${encodeURIComponent(token)}`) : undefined;
    line?.addEventListener('message', ({ data }) => {
      if (!phone.state.isOffline) phone.receive(JSON.parse(data as string));
    });
  };
  connect();
  phone.watch(connect);
}

/** Makes the played phone available: to people in a panel, and to tests as `__phone`. */
export function offerPhonePanel() {
  const { fetch } = window;
  window.fetch = (...request) =>
    phone.state.isOffline ? Promise.reject(new TypeError('Failed to fetch')) : fetch(...request);
  Object.assign(window, { __phone: phone });
  setTimeout(async () => {
    const { showPanel } = await import('./Panel');
    showPanel();
    listenForMessages();
  }, AFTER_FIRST_SCREEN);
}
