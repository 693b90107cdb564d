import type { Call, Service } from '../core/service';
import { accountPage, sessionName } from './accountPage';
import { pages } from './pages';

const overview = (call: Call) =>
  accountPage(call, {
    title: 'Your account',
    body: '<p>Everything about your services.</p><p><a href="/my-account/offers">Offers of our partners</a></p>',
  });

/** The same page under the machine's other name stands for a site of somebody else's. */
function offers({ url }: Call) {
  const target = new URL('/my-account', url);
  target.hostname = url.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return Response.redirect(target, 302);
}

/** The supplier's web site for customers, of which the app shows single pages. */
export const accountWeb: Service = {
  name: 'account-web',
  routes: [
    { path: '/my-account', handle: overview },
    { path: '/my-account/offers', handle: offers },
    { path: '/my-account/session', handle: sessionName },
    ...pages,
  ],
};
