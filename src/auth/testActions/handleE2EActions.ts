/*
 * Turns a link into changes of the app's state, so that a test can start from a given log-in or
 * screen lock. The list in the link is split into words, each of them a log-in or the key of a
 * ready-made action. They act in turn on the same store, so a later word overwrites what an
 * earlier one has set.
 */
import { keyValueStore } from '@/core/platform/storage';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accountAtom } from '@/core/session/state/account';
import { authStateAtom } from '@/core/session/state/auth';
import {
  secureAccessAtom,
  SecureAccessType,
  type SecureAccessState,
} from '@/core/session/state/appPreferences';
import { isE2EAction } from '@/core/navigation/links';
import { now } from '@/core/platform/clock';

function logIn(word: string) {
  // The separator arrives encoded: login%7Csecret becomes login|secret, which gives the token
  // secret. A plain login gives undefined, and the tokens below fall back to their defaults.
  const [, token] = decodeURIComponent(word).split('|');
  store.set(authStateAtom, {
    accessToken: token || 'test-access-token1',
    refreshToken: token || 'test-refresh-token1',
    isBiometricsRequired: false,
  });
  store.set(accountAtom, { accountId: 'account-id', accountNumber: 'account-number' });
}

const setUp =
  (configured: boolean, enabled: boolean, type: SecureAccessState['type'] = null): (() => void) =>
  () =>
    store.set(secureAccessAtom, { configured, enabled, type });

/** The cashback domain reads these entries when it is first opened. */
function dismissCashbackOnboarding() {
  const cashbackStore = keyValueStore('cashback-store', { encrypted: true });
  // Encoded twice, so the stored text has to be parsed twice before it is a date string.
  const today = JSON.stringify(JSON.stringify(new Date(now())));
  for (const marker of ['cashbackGoogleWalletOnboarding', 'cashbackPushNotificationsPermission']) {
    cashbackStore.write(marker, today);
  }
}

const actions = new Map<string, () => void>([
  ['skipSecureAccessSetup', setUp(true, false)],
  ['setSecureSetupPIN', setUp(true, true, SecureAccessType.PIN)],
  ['setSecureSetupFaceID', setUp(true, true, SecureAccessType.FACE_ID)],
  ['setSecureSetupTouchID', setUp(true, true, SecureAccessType.TOUCH_ID)],
  ['setSecureSetupFingerprint', setUp(true, true, SecureAccessType.FINGERPRINT)],
  ['setSecureSetupDisabled', setUp(true, false, SecureAccessType.PIN)],
  ['setSecureSetupNotConfigured', setUp(false, false)],
  ['setCashbackDismissedOnboardingModals', dismissCashbackOnboarding],
  ['reset', () => void logout()],
]);

/** Runs the actions that a link names, in order. */
export function handleE2EActions(link: string) {
  if (!buildSettings.isTestBuild || !isE2EAction(link)) return;
  // Takes what stands between the first and the second equals sign: do=login&reset=x gives
  // login&reset. Without an equals sign nothing runs.
  const [, list = ''] = link.split('=');
  for (const word of list.trim().split('&')) {
    // Not a comparison, since a token may follow the word. Words that the map doesn't know are
    // skipped.
    if (word.includes('login')) logIn(word);
    else actions.get(word)?.();
  }
}
