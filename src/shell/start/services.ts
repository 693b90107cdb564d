import { removeCopiedSecret } from '@/components/secret-screen/copySecret';
import { captureException, initSentry } from '@/core/crash';
import { startAttribution } from '@/core/platform/attribution';
import { holdBootSplash } from '@/core/platform/boot-splash';
import { initCastleInstance } from '@/core/platform/fraud';
import { clearWebStorage } from '@/core/platform/web-storage';
import { deleteLeftPushToken } from '@/core/platform/push';
import { keepMessages } from '@/core/push';
import { endOldSessions } from '@/core/session/endSession';
import { buildSettings } from '@/core/buildSettings';
import { beforeSend } from '../crash/beforeSend';

/** Starts the services that are needed before the first render, without waiting for them. */
export function startServices() {
  holdBootSplash();
  initCastleInstance(buildSettings.fraudKey);
  void initSentry(beforeSend);
  startAttribution();
  keepMessages();
  endOldSessions();
  // Without a connection it fails again, and is repeated before the next token is requested.
  deleteLeftPushToken().catch(() => {});
  // The app may have ended before the secret's minute was over. iPhones delete the secret by themselves.
  removeCopiedSecret(true);
  // If the app was ended with a web page open, its storage is still there.
  clearWebStorage().catch((error) => captureException(error));
}
