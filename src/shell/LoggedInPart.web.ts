import { lazy } from 'react';

/** In the browser a bundle of its own, so that the login page doesn't wait for it. */
export const LoggedInPart = lazy(async () => {
  const [app, { publishAddresses }] = await Promise.all([
    import('./LoggedInApp'),
    import('./linking/publishAddresses'),
  ]);
  publishAddresses();
  return app;
});
