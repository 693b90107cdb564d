/*
 * Plays the bank's part when a card payment needs approval. A GET shows the question, or leads
 * straight back to the app if the payment already has an outcome. The posted answer is translated
 * by `outcomes`, ends the payment, and usually sends the browser to the payment's return address
 * with the outcome in the query.
 */
import { page } from '../core/page';
import { escapeHtml, formOf, type Call, type Service } from '../core/service';
import { bankPage, pounds } from './bankPage';
import { endPayment, payments, type Payment } from './data';

function question({ id, card, pence }: Payment) {
  const rows = [
    ['To', 'QV'],
    ['Amount', pounds(pence)],
    ['Card', `•••• ${card.lastFourDigits}`],
  ].map(([name, value]) => `<div><dt>${name}</dt><dd>${escapeHtml(value!)}</dd></div>`);
  return bankPage(
    'Approve your payment',
    `<h1>Approve your payment</h1><p>Your bank wants to be sure that it's you.</p><dl>${rows.join('')}</dl>
    <form method="post" action="bank/${id}">
      <button name="answer" value="approve">Approve</button>
      <button name="answer" value="decline" class="quiet">Decline</button>
      <details><summary>What else a bank may do</summary>
        <button name="answer" value="fail" class="quiet">Fail</button>
        <button name="answer" value="stay" class="quiet">Take the money and say nothing</button>
      </details>
    </form>`,
  );
}

/**
 * A declined payment adds `?rejected=PAYMENT_REFUSED`. An approved one has an empty outcome, and
 * the address stays as it is.
 */
function backToApp({ returnURL, outcome }: Payment) {
  const query = String(new URLSearchParams(outcome));
  return new Response(null, {
    status: 302,
    headers: { location: query ? `${returnURL}?${query}` : returnURL },
  });
}

const withPayment = (answer: (payment: Payment, call: Call) => Response) => (call: Call) => {
  const payment = payments(call.world).get(call.params.paymentId!);
  if (!payment) return page({ title: 'Not found', body: '<main><h1>Unknown payment</h1></main>' });
  return answer(payment, call);
};

/**
 * An empty object means success. It is still truthy, so the GET route takes an approved payment as
 * answered.
 */
const outcomes: Partial<Record<string, Record<string, string>>> = {
  approve: {},
  stay: {},
  decline: { rejected: 'PAYMENT_REFUSED' },
  fail: { error: 'AUTHENTICATION_FAILED' },
};

const takeAnswer = withPayment((payment, call) => {
  const answer = formOf(call).get('answer') ?? '';
  // Has to run before `backToApp`, which reads the payment's outcome. A missing or unlisted answer
  // counts as an error.
  endPayment(call.world, payment, outcomes[answer] ?? { error: 'UNKNOWN_ANSWER' });
  // With `stay` the payment ends as if approved, but the browser isn't sent back, so the app must
  // learn of it in another way.
  return answer === 'stay'
    ? bankPage('Thank you', '<h1>Thank you</h1><p>You may close this page.</p>')
    : backToApp(payment);
});

/** The 3-D Secure page of a card's bank. */
export const bank: Service = {
  name: 'bank',
  routes: [
    {
      path: '/bank/:paymentId',
      handle: withPayment((payment) => (payment.outcome ? backToApp(payment) : question(payment))),
    },
    { path: '/bank/:paymentId', method: 'POST', handle: takeAnswer },
  ],
};
