/** Sends what a page writes to its console to the app. */
export const CONSOLE_BRIDGE = `
window.console = {
  ...window.console,
  ...Object.fromEntries(['log', 'debug', 'info', 'warn', 'error'].map((type) => [type, (...log) => {
    window.ReactNativeWebView?.postMessage(JSON.stringify({ type: 'Console', data: { type, log } }));
  }])),
};
`;

/** Stores the session's tokens in the page, if the page belongs to the given origin. */
export const tokenScript = (origin: string, accessToken: string, refreshToken: string) => `
if (window.location.origin === ${JSON.stringify(origin)}) {
  localStorage.setItem('AUTH/ACCESS_TOKEN', ${JSON.stringify(accessToken)});
  localStorage.setItem('AUTH/REFRESH_TOKEN', ${JSON.stringify(refreshToken)});
}
`;
