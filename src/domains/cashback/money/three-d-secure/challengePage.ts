import { buildSettings } from '@/core/buildSettings';

/** The 3-D Secure code for a challenge that fills the screen. */
const WINDOW_SIZE = '05';
const ACCEPT = 'text/html,application/xhtml+xml,application/xml;q=0.9,*/*;q=0.8';

/**
 * The web page that runs the payment gateway's 3-D Secure script. The key proves to the app that a message comes from
 * this page, and not from a frame inside it.
 */
export const challengePage = (pageKey: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<title>3D Secure verification</title>
<style>
html, body, #challenge { width: 100%; height: 100%; margin: 0; }
#device-fingerprint { display: none; }
iframe { display: block; width: 100%; height: 100%; border: 0; }
</style>
</head>
<body>
<div id="device-fingerprint"></div>
<div id="challenge"></div>
<script src="${buildSettings.cardScriptUrl}"></script>
<script>
let pending;
const post = (message) =>
  window.ReactNativeWebView.postMessage(JSON.stringify({ ...message, key: '${pageKey}' }));

function startLifecycle(transactionToken, environmentKey) {
  const lifecycle = new Spreedly.ThreeDS.Lifecycle({
    challengeIframeLocation: 'challenge',
    environmentKey,
    hiddenIframeLocation: 'device-fingerprint',
    transactionToken,
  });
  lifecycle.start();
  Spreedly.on('3ds:status', (event) => {
    pending = event.action === 'trigger-completion' ? event : undefined;
    post(event);
  });
}

function triggerCompletion(data) {
  if (pending) pending.finalize(JSON.parse(atob(data)));
  else post({ action: 'error', error: 'No event pending' });
}

if (window.Spreedly) {
  post({ action: 'create-fingerprint', data: Spreedly.ThreeDS.serialize('${WINDOW_SIZE}', '${ACCEPT}') });
} else {
  post({ action: 'error', error: 'The script is missing' });
}
</script>
</body>
</html>`;
