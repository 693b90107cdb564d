/*
 * Shows a page that plays the part of a shop's till, where a form charges any customer's card. A
 * posted form goes through pay to charge, and describe turns the outcome into a note above the
 * form, which till fills in again with the values just sent. If the payment needs approval,
 * describe stores the challenge by its token, and a script in the page polls the approval route
 * each second until the challenge is no longer open.
 */
import { page } from '../core/page';
import { escapeHtml, formOf, html, json, type Call, type Service } from '../core/service';
import { sharedData, type World } from '../core/world';
import { cardAccount, type Challenge } from './data';
import { declineReasons, merchants, type Usage } from './history';
import { charge, isOpen, type Outcome } from './payments';

const STYLE = `
  form { display: grid; gap: 20px; margin-top: 24px; }
  .note { padding: 16px; border: 2px solid var(--line); border-radius: 16px; }
  .note strong { display: block; font-size: 18px; color: var(--title); }
`;

/**
 * Gives both the options of the form and the usages that pay accepts, so a new entry here appears
 * in the page and can be charged at once.
 */
const usages: Partial<Record<Usage, string>> = {
  ONLINE: 'Online',
  CONTACTLESS: 'Contactless, in a shop',
  CHIP_AND_PIN: 'Chip and PIN, in a shop',
  MAGNETIC_STRIPE: 'Magnetic stripe, abroad',
};

/** Payments that wait for the customer's approval, by token. The shop's page polls them. */
const challenges = sharedData(() => new Map<string, Challenge>());

function describe(world: World, outcome: Outcome) {
  switch (outcome.result) {
    case 'paid':
      return `<strong>Paid</strong>Thank you. The payment will be settled in a minute.`;
    case 'declined':
      return `<strong>Declined</strong>${escapeHtml(declineReasons[outcome.transaction.declineReason!])}.`;
    case 'unknown':
      return '<strong>Declined</strong>No card has this number.';
    case 'waiting': {
      const { token } = outcome.challenge;
      // Must happen before the page is sent, because its script asks for this token. An unknown
      // token gets a plain 404 text, which the script could not read as JSON.
      challenges(world).set(token, outcome.challenge);
      return `<strong>Approve this payment in your app</strong><span id="wait">Waiting…</span>
<script>
const wait = setInterval(async () => {
  const { text, isOpen } = await (await fetch('shop/approval/${token}')).json();
  document.getElementById('wait').textContent = text;
  if (!isOpen) clearInterval(wait);
}, 1000);
</script>`;
    }
  }
}

const option = (value: string, label: string, selected?: string) =>
  `<option value="${escapeHtml(value)}"${value === selected ? ' selected' : ''}>${escapeHtml(label)}</option>`;

/**
 * The note goes into the page as HTML, so callers must escape any text they put in it. The values
 * in given are escaped here or by option.
 */
function till(world: World, given = new URLSearchParams(), note = '') {
  // Card numbers are shown in groups of four, such as 1234 5678 1234 5678. The lookahead adds a
  // space only where another digit follows, so none is left at the end.
  const cards = world.customers.flatMap((customer) =>
    cardAccount(world, customer).wallets.flatMap(({ cards: ofWallet }) =>
      ofWallet.map(({ number, holderDetails: { firstName, lastName } }) =>
        option(
          number,
          `${firstName} ${lastName} · ${number.replaceAll(/(\d{4})(?=\d)/g, '$1 ')}`,
          given.get('card') ?? undefined,
        ),
      ),
    ),
  );
  const body = `<main>
  <h1>A shop to pay in</h1>
  <p>Pay with a Cashback Card and see what its owner’s app makes of it.</p>
  ${note && `<p class="note" role="status">${note}</p>`}
  <form method="post" action="shop">
    <label>Card<select name="card">${cards.join('')}</select></label>
    <label>Shop<select name="merchant">${merchants
      .map(([name, , percent]) => option(name, `${name} · ${percent} %`, given.get('merchant') ?? undefined))
      .join('')}</select></label>
    <label>Amount in pounds<input name="amount" inputmode="decimal" value="${escapeHtml(given.get('amount') ?? '12.40')}" required></label>
    <label>How<select name="usage">${Object.entries(usages)
      .map(([value, label]) => option(value, label, given.get('usage') ?? 'CONTACTLESS'))
      .join('')}</select></label>
    <button>Pay</button>
  </form>
</main>`;
  return page({ title: 'Shop', style: STYLE, body });
}

function pay(call: Call) {
  const form = formOf(call);
  // Converts pounds to whole pence. Rounding is needed because 19.99 * 100 gives slightly less
  // than 1999 in floating point.
  const amount = Math.round(Number((form.get('amount') ?? '').replace('£', '')) * 100);
  const usage = form.get('usage') as Usage;
  // Written as a negated comparison so that NaN, from text such as "abc" or "1,240", is refused
  // together with zero, an empty field and negative amounts.
  if (!(amount > 0) || !(usage in usages))
    return till(call.world, form, '<strong>That is no amount</strong>');
  const outcome = charge(call.world, {
    cardNumber: form.get('card') ?? '',
    merchant: form.get('merchant') ?? '',
    amount,
    usage,
  });
  return till(call.world, form, describe(call.world, outcome));
}

/**
 * Read only once a challenge is no longer open. A status of PENDING then means that the time ran
 * out before the customer decided.
 */
const said = {
  PENDING: 'The time for an approval is over.',
  ACCEPTED: 'Approved. Thank you!',
  DECLINED: 'You declined this payment.',
};

/** A third-party shop in which customers can pay with their cards. */
export const shop: Service = {
  name: 'shop',
  routes: [
    {
      path: '/shop',
      // Third-party pages are on 127.0.0.1, and the supplier's on localhost.
      handle: ({ world, url }) =>
        url.hostname === 'localhost'
          ? new Response(null, {
              status: 302,
              headers: { location: url.href.replace('localhost', '127.0.0.1') },
            })
          : till(world),
    },
    { path: '/shop', method: 'POST', handle: pay },
    {
      path: '/shop/approval/:token',
      handle: ({ world, params }) => {
        const challenge = challenges(world).get(params.token!);
        if (!challenge) return html('Not found', { status: 404 });
        // Asked anew with each poll, so the page learns of a decision or the end of the time
        // within about a second.
        const isWaiting = isOpen(world, challenge);
        return json({ isOpen: isWaiting, text: isWaiting ? 'Waiting…' : said[challenge.status] });
      },
    },
  ],
};
