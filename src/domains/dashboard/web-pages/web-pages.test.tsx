/*
 * Runs the embedded account pages against the test app and checks which addresses make the app
 * open its own screen instead. A simulated page reports addresses through `tell`, and the outcome
 * is read from the navigation state: the current route and the stack of screens inside a tab. Each
 * test opens the app first, since the page and the navigation state exist only after that.
 */
import { screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { webPage } from '@tests/support/webPage';
import { navigationRef, RootNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';

const app = testApp();

const page = () => screen.getByTitle<HTMLIFrameElement>('Web page');
const address = (path: string) => buildSettings.accountWebUrl + path;
/**
 * Lists the screen names in a tab's own stack, bottom first. The result is undefined while that
 * tab has no state yet, so a comparison with a list then fails instead of passing by accident.
 */
const screensOf = (tab: string) => {
  const tabs = RootNavigation.getRootState()?.routes[0]?.state;
  return tabs?.routes.find(({ name }) => name === tab)?.state?.routes.map(({ name }) => name);
};

test.each([
  ['/energy/submit-meter-reading?from=move', 'MetersList', 'Services', 'ServicesList'],
  ['/account/billing', 'List', 'More', 'Settings'],
  ['/help/article/moving_home', 'SupportArticle', 'Support', 'HelpAndSupport'],
])('from moving home, %s opens %s once, and leads back Home', async (path, route, tab, first) => {
  await app.open();
  await app.go('MovingHome');
  const { tell } = webPage(page());
  const moves = jest.fn();
  // Listening starts after the page is open, so only the changes caused by the handover are
  // counted.
  const stop = navigationRef.addListener('state', moves);
  const url = address(path);
  // One visit reports the same address three times. Without the guard in `useMovingHome`, each
  // report would navigate again.
  for (const event of ['request', 'route', 'end']) await tell(event, { url });
  stop();
  expect(app.route()).toBe(route);
  expect(screensOf(tab)).toEqual([first, route]);
  // One handover needs at most two changes of state: `popToTop` and the navigation to the target.
  expect(moves.mock.calls.length).toBeLessThanOrEqual(2);

  await app.goBack();
  expect(app.route()).toBe('Dashboard');
  // The web page must be gone from the Home stack, or the way back would open it again and hand
  // over once more.
  expect(screensOf('Home')).toEqual(['Dashboard']);
  expect(screensOf(tab)).toEqual([first]);
});

test('the help article is the one about moving', async () => {
  await app.open();
  await app.go('MovingHome');
  await webPage(page()).tell('route', { url: address('/article/moving_home') });
  expect(RootNavigation.getCurrentRoute()?.params).toMatchObject({ articleId: '3qIkIwK4J1XZluxSX1gnvH' });
});

test('an upgrade page opens from a link, and follows its own links', async () => {
  await app.open();
  await app.follow('qv://account/upgrade-sim');
  await screen.findByText('Upgrade SIM');
  expect(page().src).toBe(address('/mobile/manage'));
  // On the moving home page this address would be handed over because it contains "/billing". Here
  // the route has to stay, so the rule must not spread to other web pages.
  await webPage(page()).tell('request', { url: address('/account/billing') });
  expect(app.route()).toBe('DashboardUpgradeSIM');
});
