/*
 * Serves the bank's approval step of a card payment: its pages, the customer's answer and a JSON
 * view of the transaction's state. Each `:token` route first turns its token into a shared
 * `CardTransaction`, whose state `decide` changes. A GET shows the question. A POST records the
 * answer, then either tells the page around the frame or sends the browser back to the shop.
 * Approving only sets the state here, and the resolver for continuing the transaction later
 * depends on it.
 */
import { escapeHtml, formOf, html, json, type Call, type Route } from '../../core/service';
import { cardTransactions, finish, type CardTransaction } from './data';
import { bankPage, pounds } from '../../payments/bankPage';

/** The gateway's script runs in pages that the app writes, which have no origin. */
const forEverybody = { headers: { 'access-control-allow-origin': '*' } };

/**
 * Spares the handlers a check for a missing transaction. The `!` holds only for routes whose path
 * has a `:token` part, so wrap no others.
 */
const withTransaction = (answer: (transaction: CardTransaction, call: Call) => Response) => (call: Call) => {
  const transaction = cardTransactions(call.world).get(call.params.token!);
  return transaction ? answer(transaction, call) : html('Unknown transaction', { status: 404 });
};

/** The bank's approval page, in a frame of the gateway or as a whole page. */
function question({ card, pence, token }: CardTransaction, isWholePage: boolean) {
  // Zero pence marks a card check, which gets a sentence in place of an amount.
  const rows = [
    ['To', 'QV Cashback Card'],
    ['Amount', pence === 0 ? '£0.01, given back at once' : pounds(pence)],
    ['Card', `•••• ${card.lastFourDigits}`],
  ].map(([name, value]) => `<div><dt>${name}</dt><dd>${escapeHtml(value!)}</dd></div>`);
  // Offered in the frame only: these answers differ by what the surrounding page is told, and a
  // whole page has none around it.
  const others = `<details><summary>What else a bank may do</summary>
      <button name="answer" value="close" class="quiet">Close its page</button>
      <button name="answer" value="timeout" class="quiet">Let the time run out</button>
      <button name="answer" value="silence" class="quiet">Take the money and say nothing</button>
      <button name="answer" value="redirect" class="quiet">Go on in a page of its own</button>
    </details>`;
  return bankPage(
    'Is it you?',
    `<h1>Is it you?</h1><p>Your bank wants to be sure before it pays.</p><dl>${rows.join('')}</dl>
    <form method="post" action="card-vendor/${isWholePage ? 'bank' : 'challenge'}/${token}">
      <button name="answer" value="approve">Approve</button>
      <button name="answer" value="refuse" class="quiet">Refuse</button>
      ${isWholePage ? '' : others}
    </form>`,
  );
}

/**
 * What the surrounding page hears for each answer. `silence` has no entry, so `takeAnswer` then
 * posts nothing and shows the closing text.
 */
const statuses: Partial<Record<string, string>> = {
  approve: 'succeeded',
  refuse: 'error',
  close: 'error',
  timeout: 'finalization-timeout',
  redirect: 'fallback',
};

function decide(transaction: CardTransaction, call: Call) {
  const answer = formOf(call).get('answer') ?? '';
  // Only an open transaction can be decided. A form sent again after approval, refusal or
  // completion leaves the state as it is.
  if (transaction.state === 'new' || transaction.state === 'known') {
    if (answer === 'approve') transaction.state = 'approved';
    if (answer === 'refuse') transaction.state = 'refused';
    // The payment is completed here although the page around the frame never hears of it.
    if (answer === 'silence') finish(call.world, transaction);
  }
  return answer;
}

/** Posts the customer's decision from the bank's frame to the page around it. */
function takeAnswer(transaction: CardTransaction, call: Call) {
  const status = statuses[decide(transaction, call)];
  return bankPage(
    'Thank you',
    status
      ? `<h1>One moment</h1><script>parent.postMessage({ challenge: '${status}' }, '*');</script>`
      : '<h1>Thank you</h1><p>You may close this page.</p>',
  );
}

/**
 * The address carries the token but not the outcome, so the shop has to ask for that. Using `set`
 * keeps other query parameters and replaces an earlier token.
 */
function returnToShop(transaction: CardTransaction, call: Call) {
  decide(transaction, call);
  const address = new URL(transaction.redirectURL);
  address.searchParams.set('transaction_token', transaction.token);
  return new Response(null, { status: 302, headers: { location: address.href } });
}

/** The card vendor's endpoints for 3-D Secure, which its script (`payments/cardVendor/script.js`) uses. */
export const gatewayRoutes: Route[] = [
  {
    path: '/card-vendor/transactions/:token',
    handle: withTransaction(({ state }) => json({ state }, forEverybody)),
  },
  {
    path: '/card-vendor/challenge/:token',
    handle: withTransaction((transaction) => question(transaction, false)),
  },
  { path: '/card-vendor/challenge/:token', method: 'POST', handle: withTransaction(takeAnswer) },
  {
    path: '/card-vendor/bank/:token',
    handle: withTransaction((transaction) => question(transaction, true)),
  },
  { path: '/card-vendor/bank/:token', method: 'POST', handle: withTransaction(returnToShop) },
  {
    path: '/payment-processing-bar',
    handle: () => bankPage('One moment', '<h1>One moment</h1><p>We are processing your payment.</p>'),
  },
];
