import { reportFlagErrors, startFlags } from '@/core/flags/domains';

let isStarted = false;

export function startLoggedOutFlags() {
  if (!isStarted) reportFlagErrors('logged-out', 'LoggedOutFeatureFlagsProvider');
  isStarted = true;
  startFlags('logged-out');
}
