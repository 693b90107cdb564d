import { act, fireEvent, screen } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { billing } from '@sandbox/bills/data';
import { BillsRoutes } from '../routeNames';

const app = testApp();
const { sandbox } = app;

const flags = { billing_show_bill_breakdown_button: true };
const noFlags = { billing_show_bill_breakdown_button: false };
const press = (text: string | RegExp) => act(async () => fireEvent.click(screen.getByText(text)));
const bills = () => billing(sandbox.world, sandbox.world.customers[0]!).bills;

test('the breakdown gives the reason for a higher bill, and asks whether that helped', async () => {
  await app.open({ flags });
  await app.go(BillsRoutes.Bills);
  await screen.findByText('See your bill breakdown');
  await press('See your bill breakdown');
  expect(screen.getByTestId('bills-breakdown-list').textContent).toMatch(/^Your Energy charge is higher/);

  await press('Submit feedback');
  expect(app.route()).toBe(BillsRoutes.BillBreakdown);
  await press(/Yes, it was helpful/);
  await press(/No, it wasn't helpful/);
  expect(screen.getByRole('button', { name: /^Chosen/ }).textContent).toMatch(/No, it wasn't helpful/);
  fireEvent.change(screen.getByLabelText('Tell us why (optional)'), { target: { value: 'Too short' } });
  await press('Submit feedback');
  expect(app.route()).toBe(BillsRoutes.Bills);
  const events = await app.events('bill_breakdown_feedback_submitted', 3);
  expect(events.map(({ data }) => data)).toEqual([
    { feedback_is_positive: true },
    { feedback_is_positive: false },
    { feedback_is_positive: false, feedback_text: 'Too short' },
  ]);
});

test.each([
  ['without its flag', noFlags, 90_000, true],
  // Without its sign, the amount would be larger than that of the previous bill.
  ['for a credit', flags, -90_000, true],
  ['without a reason', flags, 90_000, false],
])('the breakdown isn’t offered %s', async (_, given, pence, isCatchUp) => {
  Object.assign(bills().at(-1)!, { charges: [{ name: 'Energy', pence }], isCatchUp });
  await app.open({ flags: given });
  await app.go(BillsRoutes.Bills);
  await screen.findByText('Pay your bill');
  expect(screen.queryByText('See your bill breakdown')).toBeNull();
});
