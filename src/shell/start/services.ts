import { initSentry } from '@/core/crash';
import { startAttribution } from '@/core/platform/attribution';
import { holdBootSplash } from '@/core/platform/boot-splash';
import { initCastleInstance } from '@/core/platform/fraud';
import { settings } from '@/core/settings';
import { beforeSend } from '../crash/beforeSend';

/** What has to stand before the first screen is drawn. Nothing here is waited for. */
export function startServices() {
  holdBootSplash();
  initCastleInstance(settings.fraudKey);
  void initSentry(beforeSend);
  startAttribution();
}
