import type { Sandbox } from '../../sandbox/core/sandbox';
import type { Phone } from './phone';

/** Web views load no pages here. This sends the login form itself, and plays the redirect to the app. */
export async function logIn(phone: Phone, sandbox: Sandbox) {
  await phone.press('Log in with password');
  await phone.see('Log in');
  const view = phone.views().find(({ viewName }) => viewName === 'RNCWebView')!;
  const { uri } = (view.props.newSource ?? view.props.source) as { uri: string };
  const { email, password } = sandbox.world.customers[0]!;
  const body = new URLSearchParams({ email, password });
  const response = await sandbox.handle(new Request(uri, { method: 'POST', body }));
  phone.failToLoad(view, response!.headers.get('location')!);
  await phone.see('Payments');
}
