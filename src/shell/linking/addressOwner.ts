import { store } from '@/core/state/store';
import { accountAtom } from '@/core/session/state/account';

/**
 * The browser's history survives log-outs and reloads. Each entry stores its customer's account, so that going back
 * never opens the last customer's page.
 */
export function keepAddressesApart() {
  const owner = () => store.get(accountAtom).accountId;
  for (const method of ['pushState', 'replaceState'] as const) {
    const write = history[method].bind(history);
    history[method] = (state, title, url) => write({ ...state, owner: owner() }, title, url);
  }
  const check = () => {
    if (history.state && history.state.owner !== owner()) history.replaceState(history.state, '', '/');
  };
  check();
  window.addEventListener('popstate', check);
}
