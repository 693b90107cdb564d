import { store } from '@/core/state/store';
import { publishRoutes } from '../publishRoutes';
import { linkingAtom } from './linkingAtom';
import { linking } from './table';

/** Publishes the route lists for browsers, which also show the address of each screen. */
export function publishAddresses() {
  publishRoutes();
  store.set(linkingAtom, linking);
}
