import { initSentry } from '@/app/crash';
import { startAttribution } from '@/app/platform/attribution';
import { holdBootSplash } from '@/app/platform/boot-splash';
import { initCastleInstance } from '@/app/platform/fraud';
import { keepMessages } from '@/app/push';
import { settings } from '@/app/settings';
import { beforeSend } from '../crash/beforeSend';

/** What has to stand before the first screen is drawn. Nothing here is waited for. */
export function startServices() {
  holdBootSplash();
  initCastleInstance(settings.fraudKey);
  void initSentry(beforeSend);
  startAttribution();
  keepMessages();
}
