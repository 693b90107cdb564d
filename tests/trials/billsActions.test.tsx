import { screen } from '@testing-library/react';
import { webPage } from '@tests/support/webPage';
import { billing } from '@sandbox/bills/data';
import { endPayment, payments } from '@sandbox/payments/data';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { app, press, sandbox, tryActions } from './tryActions';

const account = () => billing(sandbox.world, sandbox.world.customers[0]!);
const openPayments = () => app.go(BillsRoutes.Payments);
const choose = async (text: string) => {
  await screen.findByText(text);
  await press(text);
};

/** The bank approves the payment as soon as its page is open. */
const approve = async () => {
  const page = screen.queryByTestId('ThreeDSScreen');
  const payment = [...payments(sandbox.world).values()].at(-1);
  if (!page || !payment) return;
  endPayment(sandbox.world, payment, {});
  await webPage(page).tell('leave', { url: payment.returnURL });
};
let bank: ReturnType<typeof setInterval>;
beforeEach(() => {
  bank = setInterval(approve, 20);
});
afterEach(() => clearInterval(bank));

tryActions(
  'bills',
  [
    {
      operations: ['MakePayment', 'MakePaymentAndStore', 'TopUpOneOff'],
      async prepare() {
        await app.go(BillsRoutes.PaymentForm, { amountInPence: 2050 });
        await app.press('PAYMENT_METHOD-card-1');
        await app.press('review-summary');
      },
      button: 'BillPaymentConfirmationScreenSubmit',
      comeBack: () => press('Carry on'),
      done: () => payments(sandbox.world).size,
      shows: /^Thank you for your successful payment/,
      unknown: 'Payment not confirmed',
    },
    {
      operations: ['SetupDirectDebit'],
      async prepare() {
        await openPayments();
        await app.press('payment-details-set-up-direct-debit-button');
        await choose('Continue');
        await app.type('direct-debit-setup-form-holder-input', 'Alex Morgan');
        await app.type('direct-debit-setup-form-account-number-input', '38290041');
        await app.type('direct-debit-setup-form-sort-code-input', '200415');
        await app.press('direct-debit-setup-form-submit-button');
        await app.press('direct-debit-legal-agreement-checkbox');
        await app.press('direct-debit-legal-agreement-continue-button');
      },
      button: 'direct-debit-confirm-confirmation-button',
      comeBack: openPayments,
      done: () => (account().directDebit ? 1 : 0),
      shows: /^All done$|^\*{4}0041$/,
      unknown: 'Direct Debit not confirmed',
    },
  ],
  {},
);
