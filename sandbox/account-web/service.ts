import type { Call, Service } from '../core/service';
import { accountPage, sessionName } from './accountPage';
import { pages } from './pages';

const overview = (call: Call) =>
  accountPage(call, {
    title: 'Your account',
    body: '<p>Everything about your services.</p><nav><a href="my-account/offers">Offers of our partners</a></nav>',
  });

/** Redirects to the same page on another host name (localhost or 127.0.0.1), which plays a third-party site. */
function offers({ url }: Call) {
  const target = new URL('../my-account', url);
  target.hostname = url.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  return Response.redirect(target, 302);
}

/** The supplier's account web app. The app shows single pages of it. */
export const accountWeb: Service = {
  name: 'account-web',
  routes: [
    { path: '/my-account', handle: overview },
    { path: '/my-account/offers', handle: offers },
    { path: '/my-account/session', handle: sessionName },
    ...pages,
  ],
};
