import { store } from '@/core/state/store';
import { accountAtom } from '@/core/session/state/account';

/**
 * The browser's history outlives log-outs and reloads. Each entry notes whose it is, so that nobody who goes back is
 * led to a page of the last customer's.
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
