import { accountPage, cookieOf } from '../account-web/accountPage';
import { billing, bookPayment } from '../bills/data';
import type { Call, Service } from '../core/service';
import { sessions } from '../identity/sessions';

const customerOf = (call: Call) => sessions(call.world).ownerOf(cookieOf(call));

/** The billing page, on which customers can pay their whole balance. */
function bill(call: Call) {
  const customer = customerOf(call);
  const owed = customer ? billing(call.world, customer).balancePence : 0;
  const body =
    owed > 0
      ? `<p>You owe £${(owed / 100).toFixed(2)}.</p><form method="post"><button>Pay now</button></form>`
      : '<p>There is nothing to pay.</p>';
  return accountPage(call, { title: 'Billing', body });
}

function pay(call: Call) {
  const customer = customerOf(call);
  if (customer) bookPayment(call.world, customer, billing(call.world, customer).balancePence);
  return accountPage(call, { title: 'Thank you', body: '<p>Your payment has arrived.</p>', isDone: true });
}

/** The account web app's billing page, for payments outside of the app's own screens. */
export const billingPage: Service = {
  name: 'billing-page',
  routes: [
    { path: '/billing', handle: bill },
    { path: '/billing', method: 'POST', handle: pay },
  ],
};
