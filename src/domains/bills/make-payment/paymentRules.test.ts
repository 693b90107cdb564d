/*
 * Runs tables of cases against the rules of a bill payment, by calling the functions directly and
 * rendering nothing. The first table follows typed text through its reading into an amount and on
 * to the error message for that amount. The second checks what the address that ends the bank's
 * page says about the payment.
 */
import { readAmount } from '@/components/payments';
import { getFirstGqlErrorReason, statusOf } from '@/core/graphql/changes';
import { checkOutcome } from './billPayment';
import { getAmountProblem } from './useBillPayment';

/**
 * Both limits are themselves accepted: 5 and 2000 give no error, while 4.99 and 2000.01 do.
 */
const LOW = 'Please enter amount greater than £5';
const HIGH = 'Please enter amount lower than £2000';
const UNREADABLE = 'Please enter valid amount';

test.each([
  ['5', '5', undefined],
  ['4.99', '4.99', LOW],
  ['2000', '2000', undefined],
  ['2000.01', '2000.01', HIGH],
  ['£1,234.50', '1234.50', undefined],
  // A German keypad has a comma, and no point.
  ['12,50', '12.50', undefined],
  ['1,234', '1234', undefined],
  ['10,500', '10500', HIGH],
  ['12.346', '12.346', undefined],
  ['-10', '10', undefined],
  ['1.2.3', '1.2.3', UNREADABLE],
  ['.', '.', UNREADABLE],
  ['ten', '', UNREADABLE],
])('"%s" is read as "%s"', (typed, amount, problem) => {
  expect(readAmount(typed)).toBe(amount);
  expect(getAmountProblem(amount)).toBe(problem);
});

const NOT_ACCEPTED =
  "Sorry, your payment wasn't accepted. Please try a different method or contact your bank.";

test.each([
  ['', undefined],
  ['?', undefined],
  ['?error=&rejected=&reference=1', undefined],
  ['?error=timed%20out&rejected=PAYMENT_REFUSED', ['unconfirmed', undefined, 'timed out']],
  ['?rejected=PAYMENT_REFUSED', ['refused', 'PAYMENT_REFUSED', NOT_ACCEPTED]],
  ['?rejected=toString', ['refused', 'toString', 'Your payment was rejected']],
])('the outcome of a payment whose page leads to larkspire://top-up%s', (query, expected) => {
  // Stays undefined when checkOutcome returns without throwing, which is what the first three rows
  // expect.
  let outcome;
  try {
    checkOutcome(`larkspire://top-up${query}`);
  } catch (error) {
    // With both parameters in the query, the error decides: the payment is unconfirmed and has no
    // reason.
    outcome = [statusOf(error), getFirstGqlErrorReason(error), (error as Error).message];
  }
  expect(outcome).toEqual(expected);
});
