import type { BrowserContext } from 'playwright-core';
import type { phone } from '../../../src/app/platform/phone-panel/phone';
import type { Sandbox } from '../../../sandbox/core/sandbox';

type Phone = typeof phone;

/** A customer in front of the app: one page of a fresh browser profile, and the sandbox behind it. */
export async function startVisit(context: BrowserContext, sandbox: Sandbox, address: string) {
  // The app would offer the phone's wallet in the middle of a journey. It does so once on a new phone.
  await context.addInitScript(() => {
    // The frames in the page have no storage to write to.
    if (window !== window.top || localStorage.length > 0) return;
    localStorage.setItem('cashback-store/cashbackGoogleWalletOnboarding', JSON.stringify('"seen"'));
  });
  const page = await context.newPage();
  /** What the page complained about. A journey fails if anything is left here at its end. */
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => {
    // The browser itself reports every failed request; faults asked for are no surprise.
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
    see: (words: string | RegExp) => text(words).waitFor(),
    tap: (testId: string) => element(testId).click(),

    /** From the landing screen, where it isn't open yet, into the app, as the demo customer or as one of the others by name. */
    async logIn(customer?: string) {
      if (page.url() === 'about:blank') await open();
      await text('Log in with password').click();
      const login = page.frameLocator('iframe');
      await login.getByRole('button', { name: customer ?? 'Log in', exact: !customer }).click();
      // What shows then is the customer's: the tabs, or something in front of them.
      await page.getByTestId('auth-oAuth-login-screen').waitFor({ state: 'detached' });
    },

    /** Acts on the phone that the browser plays. The function runs in the page, and knows only what it is given. */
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
