/*
 * Starts the logged-out flags, attaching the error reports just once however often it is called.
 */
import { OpenFeature } from '@openfeature/web-sdk';
import { reportFlagErrors, startFlags } from '@/core/flags/domains';

let isStarted = false;

export function startLoggedOutFlags() {
  if (!isStarted) reportFlagErrors(OpenFeature.getClient('logged-out'), 'LoggedOutFeatureFlagsProvider');
  isStarted = true;
  startFlags('logged-out');
}
