import type { BrowserContext } from 'playwright-core';
import type { phone } from '../../../src/core/platform/phone-panel/phone';
import type { Sandbox } from '../../../sandbox/core/sandbox';
import { watchActivity } from './settled';

export type Phone = typeof phone;

/** Opens a page with a fresh browser profile, and returns what a journey needs to use the app in it. */
export async function startVisit(context: BrowserContext, sandbox: Sandbox, address: string) {
  // On a new phone, the app offers Google Wallet once. That would interrupt a journey.
  await context.addInitScript(() => {
    // Frames inside the page may have no access to storage.
    if (window !== window.top || localStorage.length > 0) return;
    localStorage.setItem('cashback-store/cashbackGoogleWalletOnboarding', JSON.stringify('"seen"'));
  });
  const page = await context.newPage();
  const settled = await watchActivity(page);
  /** The errors that the page has reported. A journey fails if there are any at its end. */
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => {
    // Chromium logs each failed request as an error, also those that a journey breaks on purpose.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) {
      errors.push(message.text());
    }
  });

  // Screens further down a stack stay in the page, hidden.
  const element = (testId: string) => page.getByTestId(testId).filter({ visible: true }).first();
  const text = (words: string | RegExp) =>
    page
      .getByText(words, { exact: typeof words === 'string' })
      .filter({ visible: true })
      .first();

  const open = (path = '/') => page.goto(address + path);

  return {
    page,
    sandbox,
    errors,
    element,
    text,
    open,
    settled,
    see: (words: string | RegExp) => text(words).waitFor(),
    tap: (testId: string) => element(testId).click(),

    /** Logs in from the landing screen, as the demo customer or as another one by name. Opens the app if necessary. */
    async logIn(customer?: string) {
      if (page.url() === 'about:blank') await open();
      await text('Log in with password').click();
      const login = page.frameLocator('iframe');
      await login.getByRole('button', { name: customer ?? 'Log in', exact: !customer }).click();
      // After the login, the app closes this screen.
      await page.getByTestId('auth-oAuth-login-screen').waitFor({ state: 'detached' });
    },

    /** Controls the phone that the browser plays. `act` runs in the page, and can only use its two arguments. */
    async phone<Result, Given = void>(act: (phone: Phone, given: Given) => Result, given?: Given) {
      const phone = await page.evaluateHandle<Phone>('__phone');
      return phone.evaluate(act as never, given) as Promise<Awaited<Result>>;
    },

    /** Waits until the app has sent this operation or request, and returns the latest one. */
    async sent(name: string) {
      for (let waited = 0; waited < 10_000; waited += 50) {
        const entry = sandbox.log.list().findLast((entry) => entry.name === name);
        if (entry) return entry;
        await page.waitForTimeout(50);
      }
      throw new Error(`The app never sent "${name}"`);
    },
  };
}

export type Visit = Awaited<ReturnType<typeof startVisit>>;
