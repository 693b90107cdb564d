/*
 * Opens the registered routes of each stack one after another in a running app, and checks that
 * each one asks for its component and draws no crash screen. The routes come from the same table
 * that the app uses, so a new route is tested without a change here. It needs an addition to
 * `needed` only if its screen requires parameters that its path doesn't name.
 */
import { act, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { answered } from '@tests/support/settled';
import { RootNavigation, TabRoutes, type Params, type RouteEntry } from '@/core/navigation';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { CashbackRoutes } from '@/domains/cashback/routeNames';
import { routes } from './routes';

const app = testApp();

/** Required parameters of screens, besides those of their path. */
const needed: Record<string, Params> = {
  [BillsRoutes.BillBreakdown]: { changeReasons: [] },
  [CashbackRoutes.TopUpDebitCardSuccess]: {
    walletId: '1',
    amount: 1000,
    previousWalletBalance: 0,
    paymentMethod: { expiryDate: '0330', last4Digits: '1111', scheme: 'VISA' },
  },
  [CashbackRoutes.TopUpOpenBankingSuccess]: { walletId: '1', amount: '1000' },
  ...Object.fromEntries(
    [
      CashbackRoutes.AuthorisePaymentHelp,
      CashbackRoutes.AuthorisePaymentAccepted,
      CashbackRoutes.AuthorisePaymentDeclined,
    ].map((name) => [name, { walletId: '1', challenge: { merchantName: 'Marlow Books', amount: '£15.00' } }]),
  ),
  [CashbackRoutes.ConfirmWithdrawFunds]: { walletId: '1', withdrawalAmount: 1000, refunds: [] },
};

/** This screen reports a failed payment with the same error screen as a crash. */
const ERROR_PAGE: string = CashbackRoutes.TopUpOpenBankingError;

/**
 * A link like `cards/:cardId/:step` gives `{ cardId: '1', step: '1' }`. `needed` is spread last,
 * so its values win over these placeholders. A route without a link gets only what `needed` has
 * for it.
 */
const paramsOf = ({ name, link = '' }: RouteEntry): Params => ({
  ...Object.fromEntries([...link.matchAll(/:(\w+)/g)].map(([, key]) => [key, '1'])),
  ...needed[name],
});

test.each(Object.values(TabRoutes))(
  'each screen of the stack %s opens',
  async (stack) => {
    // Set before the app opens, so that a screen drawn at the start counts too. The spies still
    // call the real method, and they have the order of the routes, so `place` finds the right one
    // below.
    const components = routes[stack].map((entry) => jest.spyOn(entry, 'getComponent'));
    await app.open();
    // The error page of a payment stays open beneath the later screens.
    let errorPages = 0;
    for (const [place, entry] of routes[stack].entries()) {
      await act(async () => {
        if (stack === TabRoutes.Root) RootNavigation.open(entry.name, paramsOf(entry));
        else RootNavigation.navigateInTab(stack, entry.name, paramsOf(entry));
      });
      // The first responses may break the screen too.
      await answered();
      // Without this check, a name that the navigation ignored would pass as a screen that didn't
      // crash.
      const hasOpened = components[place]!.mock.calls.length > 0;
      if (entry.name === ERROR_PAGE) errorPages += 1;
      // Once the payment's error page has opened, `errorPages` is 1: one error screen is then
      // expected, and a second one means a crash.
      const hasCrashed = screen.queryAllByTestId('error-screen').length > errorPages;
      expect({ [entry.name]: { hasOpened, hasCrashed } }).toEqual({
        [entry.name]: { hasOpened: true, hasCrashed: false },
      });
    }
  },
  120_000,
);
