/*
 * Serves web pages around the cards: activation codes that arrive by post, a third party that asks
 * for account access, and the terms as a PDF. The pages read customers and wallets from the world
 * at each request. A choice on the third party's page creates a consent request, pushes its link
 * to the customer's phone and shows the page again with that link.
 */
import { writePdf } from '../../bills/pdf';
import type { Customer } from '../../customers';
import { page } from '../../core/page';
import { escapeHtml, formOf, type Call, type Service } from '../../core/service';
import type { World } from '../../core/world';
import { pushTo } from '../../phone/messages';
import { cardAccount } from '../data';
import { activationCode, askForConsent } from './data';

/**
 * Closed wallets count too. Customers without a wallet drop out, which lets connect read the first
 * wallet unchecked.
 */
const cardholders = (world: World) =>
  world.customers.filter((customer) => cardAccount(world, customer).wallets.length > 0);

const nameOf = ({ firstName, lastName }: Customer) => `${firstName} ${lastName}`;

/** A page that plays the post. It shows the activation codes on the stickers of new cards. */
function post({ world }: Call) {
  // Worked out anew for each request, so a card leaves the page once its status is no longer
  // INACTIVE.
  const letters = cardholders(world).flatMap((customer) =>
    cardAccount(world, customer)
      .wallets.flatMap(({ cards }) => cards)
      .filter(({ status }) => status === 'INACTIVE')
      .map(
        (card) =>
          `<h2>${escapeHtml(nameOf(customer))}</h2><p>The card ending ${card.number.slice(-4)} has this code on its sticker: <strong>${activationCode(card)}</strong></p>`,
      ),
  );
  return page({
    title: 'Post',
    body: `<main><h1>New cards in the post</h1>${letters.join('') || '<p>None today.</p>'}</main>`,
  });
}

/** The page of a third party that asks customers for access to their account. */
function provider({ world }: Call, note = '') {
  const options = cardholders(world).map(
    (customer) => `<option value="${customer.id}">${escapeHtml(nameOf(customer))}</option>`,
  );
  // The note goes in as markup because connect puts a link in it, so plain text must be escaped by
  // the caller.
  const body = `<main><h1>Penny Planner</h1>
  <p>See all your accounts in one place. Penny Planner asks your card’s issuer, and you answer in your app.</p>
  ${note && `<p role="status">${note}</p>`}
  <form method="post" action="penny-planner"><p><label>You are <select name="customer">${options.join('')}</select></label></p>
  <button>Connect my Cashback Card</button></form></main>`;
  return page({ title: 'Penny Planner', body });
}

function connect(call: Call) {
  const { world } = call;
  // A missing or unknown id finds nobody and leads back to the form without creating a consent.
  const customer = cardholders(world).find(({ id }) => id === formOf(call).get('customer'));
  if (!customer) return provider(call);
  const { id } = askForConsent(world, customer, 'Penny Planner');
  // Holds the consent's id, so askForConsent must run first. For a customer with wallets w-1005
  // and w-2005, the path names w-1005.
  const path = `cashback/wallet/${cardAccount(world, customer).wallets[0]!.id}/open-banking/${id}/accept`;
  pushTo(world, customer, {
    notification: { title: 'Share your card’s account?', body: 'Penny Planner asks for access.' },
    data: { link: `larkspire://${path}` },
  });
  return provider(call, `Answer in your app: tap its message, or <a href="/${path}">open it here</a>.`);
}

const TERMS = [
  '1. The card is yours alone. Keep its PIN to yourself.',
  '2. You can spend what is in your wallet, and no more.',
  '3. If you lose the card, block it in the app at once.',
  '4. Cashback is paid when a payment has been settled.',
];

/**
 * The terms sit 34 units apart, from y = 136 for the first to 136 + 3 * 34 = 238 for the fourth.
 */
const terms = () =>
  new Response(
    writePdf('Cashback Card terms and conditions', [
      { text: 'Cashback Card terms and conditions', x: 48, y: 80, size: 26, font: 'bold' },
      ...TERMS.map((text, place) => ({ text, x: 48, y: 136 + place * 34, size: 18 })),
    ]),
    { headers: { 'content-type': 'application/pdf' } },
  );

export const cardsService: Service = {
  name: 'cards',
  routes: [
    { path: '/documents/cashback-card-t-cs.pdf', handle: terms },
    { path: '/post', handle: post },
    { path: '/penny-planner', handle: (call) => provider(call) },
    { path: '/penny-planner', method: 'POST', handle: connect },
  ],
};
