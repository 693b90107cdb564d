import { CustomerBillingV1 as Billing } from './CustomerBillingV1';

const schema = (name: string) => ({
  'qv.schema-name': 'customer-billing',
  'qv.schema-version': '1',
  'qv.event-name': name,
});
const journey = { category: 'Journey', event_owner: 'Mirandel' };
const payment = { category: 'Payment', event_owner: 'Mirandel', channel: 'Web' };

it.each([
  [Billing.BudgetPlanCommsEvent({}), schema('budget-plan-comms')],
  [Billing.BillingHelpEvent({}), { ...journey, ...schema('billing-help') }],
  [
    Billing.BillingHelpEvent({ link_type: Billing.LinkType.NeedHelpPaying, payment_type: '', id: null }),
    { ...journey, link_type: 'NeedHelpPaying', payment_type: '', ...schema('billing-help') },
  ],
  [
    Billing.ViewedPaymentAmountPageEvent({ channel: null }),
    { ...payment, subject: 'bill', ...schema('viewed_payment_amount_page') },
  ],
  [
    Billing.ClickedAddNewCardEvent({ channel: Billing.Channel.Mobile, paid_amount: 0 }),
    { ...payment, channel: 'Mobile', paid_amount: 0, ...schema('clicked_add_new_card') },
  ],
  [
    Billing.ViewBillNotReadyCardEvent({}),
    { ...journey, channel: 'Mobile', ...schema('view-bill-not-ready-card') },
  ],
])('a payload has its defaults, and leaves out empty fields (%#)', ({ payload }, expected) => {
  expect(payload).toEqual(expected);
});

it('an identity has the customer’s id, and an e-mail address if there is one', () => {
  const identity = (email: string) => new Billing.Identity({ customerPersonId: '7', email }).map();
  expect(identity('')).toEqual({ other4: '7' });
  expect(identity('a@b.uk')).toEqual({ other4: '7', email: 'a@b.uk' });
});
