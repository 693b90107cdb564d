import { lazy } from 'react';
import { store } from '@/core/state/store';
import { linkingAtom } from './linking/linkingAtom';

/** In the browser a bundle of its own, so that the login page doesn't wait for it. */
export const LoggedInPart = lazy(async () => {
  const [app, { publishRoutes }, { linking }] = await Promise.all([
    import('./LoggedInApp'),
    import('./publishRoutes'),
    import('./linking/table'),
  ]);
  publishRoutes();
  // Only browsers show addresses.
  store.set(linkingAtom, linking);
  return app;
});
