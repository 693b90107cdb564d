/*
 * Plays a bank payment from the choice of a bank to the redirect back to the app. Each step finds
 * the payment by the token in the path, and its state and account decide which page comes next. An
 * inside bank asks for approval in the checkout itself. For an outside bank the checkout shows a
 * waiting page that polls the state, while the answer arrives through the app routes. Both ways
 * end in endBankPayment, which tops up the wallet on approval.
 */
import { escapeHtml, formOf, html, json, type Call, type Route } from '../../core/service';
import { endBankPayment, bankPayments, type BankPayment } from './data';
import { bankPage, pounds } from '../../payments/bankPage';

/** The banks in the checkout. One with `isOutside` asks for approval in its own app. */
const banks = [
  { name: 'Starling Bank', isOutside: false, lastDigits: '4821' },
  { name: 'Monzo', isOutside: true, lastDigits: '7305' },
];

/**
 * Wraps a handler so that it runs only for a known payment that has its links. Others get a 404,
 * which is why backToApp can rely on the links.
 */
const withPayment = (answer: (payment: BankPayment, call: Call) => Response) => (call: Call) => {
  const payment = bankPayments(call.world).get(call.params.token!);
  return payment?.links ? answer(payment, call) : html('Unknown payment', { status: 404 });
};

/**
 * Returns JavaScript source, not a result. Its JSON contains double quotes, so it must pass
 * escapeHtml inside an onclick attribute, but goes into a script element as it is.
 */
const tell = (type: string, url = '') =>
  `window.postMessage(${JSON.stringify({ eventType: 'checkout-event', type, url })}, '*');`;

const chooseBank = ({ pence, token }: BankPayment) =>
  bankPage(
    'Pay by bank',
    `<h1>Pay ${pounds(pence)} by bank</h1><p>Choose the bank that you want to pay from.</p>
    <form method="post" action="checkout/${token}">
      ${banks.map(({ name }) => `<button class="quiet" name="bank" value="${name}">${name}</button>`).join('')}
    </form>
    <button class="quiet" onclick="${escapeHtml(tell('onTrustlyCheckoutAbort'))}">Leave without paying</button>`,
  );

/** The bank's approval page, inside the checkout or in the bank's own app. */
const askForApproval = ({ account, pence, token }: BankPayment, isApp: boolean) =>
  bankPage(
    account!.bankName,
    `<h1>${escapeHtml(account!.bankName)}</h1><p>Do you want to pay?</p>
    <dl><div><dt>To</dt><dd>QV Cashback Card</dd></div><div><dt>Amount</dt><dd>${pounds(pence)}</dd></div>
    <div><dt>From</dt><dd>•••• ${escapeHtml(account!.lastDigits)}</dd></div></dl>
    <form method="post" action="checkout/${token}/${isApp ? 'app' : 'approval'}">
      <button name="answer" value="pay">Approve</button>
      <button name="answer" value="refuse" class="quiet">Refuse</button>
      ${isApp ? '' : '<details><summary>What else a bank may do</summary><button name="answer" value="silence" class="quiet">Take the money and say nothing</button></details>'}
    </form>
    ${isApp ? '' : `<button class="quiet" onclick="${escapeHtml(tell('onTrustlyCheckoutAbort'))}">Leave without paying</button>`}`,
  );

/**
 * The app's address is resolved against the current one: from /checkout/abc, the relative abc/app
 * gives /checkout/abc/app. Once the payment is no longer open, the reload reaches show, which
 * redirects.
 */
const waitForApp = ({ account, token }: BankPayment, { url }: Call) =>
  bankPage(
    account!.bankName,
    `<h1>Go on in your bank's app</h1><p>This page waits for ${escapeHtml(account!.bankName)}.</p>
<script>
// Gives the app time to listen for messages from this page.
setTimeout(() => { ${tell('onTrustlyCheckoutRedirect', new URL(`${token}/app`, url).href)} }, 500);
const wait = setInterval(async () => {
  const { isOpen } = await (await fetch('checkout/${token}/state')).json();
  if (isOpen) return;
  clearInterval(wait);
  location.reload();
}, 500);
</script>`,
  );

/**
 * Goes by the recorded state, not the latest answer: approving after a refusal still leads to
 * failUrl. Call it only when the payment has ended, as an open one would also count as failed.
 */
const backToApp = ({ links, state }: BankPayment) =>
  new Response(null, {
    status: 302,
    headers: { location: state === 'paid' ? links!.successUrl : links!.failUrl },
  });

/**
 * The account doesn't store the flag, so the bank is found again by its name. Without an account
 * the result is false.
 */
const isOutside = ({ account }: BankPayment) =>
  banks.some(({ name, ...bank }) => name === account?.bankName && bank.isOutside);

function show(payment: BankPayment, call: Call) {
  // Must come first, since an ended payment keeps its account and would otherwise ask for approval
  // again.
  if (payment.state !== 'open') return backToApp(payment);
  if (!payment.account) return chooseBank(payment);
  return isOutside(payment) ? waitForApp(payment, call) : askForApproval(payment, false);
}

function takeBank(payment: BankPayment, call: Call) {
  const bank = banks.find(({ name }) => name === formOf(call).get('bank'));
  // An unknown bank changes nothing, and the customer sees the current step again. An ended
  // payment keeps the account it was paid from, even if a reload repeats this request.
  if (bank && payment.state === 'open') {
    payment.account = { token: `bank-${bank.lastDigits}`, bankName: bank.name, lastDigits: bank.lastDigits };
  }
  return show(payment, call);
}

function takeAnswer(payment: BankPayment, call: Call) {
  const answer = formOf(call).get('answer');
  // Everything except a refusal counts as paid, so silence tops up the wallet too, but then the
  // browser isn't sent back to the app.
  endBankPayment(call.world, payment, answer !== 'refuse');
  return answer === 'silence'
    ? bankPage('Thank you', '<h1>Thank you</h1><p>You may close this page.</p>')
    : backToApp(payment);
}

function takeAppAnswer(payment: BankPayment, call: Call) {
  // Here only an explicit pay approves. No redirect is needed, because the waiting checkout page
  // notices the new state.
  endBankPayment(call.world, payment, formOf(call).get('answer') === 'pay');
  return bankPage('Thank you', '<h1>Thank you</h1><p>You may go back to QV.</p>');
}

/** A bank's logo: its first letter on a disc. */
const logo = ({ params }: Call) => {
  // The same code gives the same colour each time: for ab, (97 + 98) * 7 = 1365, and 1365 % 360 =
  // 285.
  const hue = [...params.code!].reduce((sum, letter) => sum + letter.charCodeAt(0) * 7, 0) % 360;
  return new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><circle cx="24" cy="24" r="24" fill="hsl(${hue} 55% 38%)"/><text x="24" y="32" text-anchor="middle" font-family="sans-serif" font-size="22" font-weight="600" fill="#fff">${escapeHtml(params.code![0]!.toUpperCase())}</text></svg>`,
    { headers: { 'content-type': 'image/svg+xml' } },
  );
};

/** Plays the pay-by-bank provider's checkout and its banks. */
export const checkoutRoutes: Route[] = [
  { path: '/checkout/:token', handle: withPayment(show) },
  { path: '/checkout/:token', method: 'POST', handle: withPayment(takeBank) },
  { path: '/checkout/:token/approval', method: 'POST', handle: withPayment(takeAnswer) },
  { path: '/checkout/:token/app', handle: withPayment((payment) => askForApproval(payment, true)) },
  { path: '/checkout/:token/app', method: 'POST', handle: withPayment(takeAppAnswer) },
  { path: '/checkout/:token/state', handle: withPayment(({ state }) => json({ isOpen: state === 'open' })) },
  { path: '/checkout/logos/banks/gb/:code/round.png', handle: logo },
];
