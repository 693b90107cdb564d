import { reportFlagErrors, startFlags } from './domains';

let isStarted = false;

export function startLoggedOutFlags() {
  if (!isStarted) reportFlagErrors('logged-out', 'LoggedOutFeatureFlagsProvider');
  isStarted = true;
  startFlags('logged-out');
}
