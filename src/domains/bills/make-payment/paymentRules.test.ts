import { readAmount } from '@/components/payments';
import { getAmountProblem } from './amount';
import { outcomeOf } from './outcome';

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
  ['larkspire://top-up', { type: 'paid' }],
  ['larkspire://top-up?', { type: 'paid' }],
  ['larkspire://top-up?error=&rejected=&reference=1', { type: 'paid' }],
  ['larkspire://top-up?error=timed%20out&rejected=PAYMENT_REFUSED', { type: 'failed', error: 'timed out' }],
  [
    'larkspire://top-up?rejected=PAYMENT_REFUSED',
    { type: 'rejected', code: 'PAYMENT_REFUSED', message: NOT_ACCEPTED },
  ],
  [
    'larkspire://top-up?rejected=toString',
    { type: 'rejected', code: 'toString', message: 'Your payment was rejected' },
  ],
  ['https://bank.example/?next=larkspire://top-up', undefined],
])('the outcome of a payment whose page leads to %s', (address, outcome) => {
  expect(outcomeOf(address)).toEqual(outcome);
});
