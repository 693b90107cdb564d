/*
 * Serves the web pages on which a customer buys insurance, and the policy documents as PDF files.
 * `begin` stores a quote under a random id, `price` updates it and shows the amount, and `buy`
 * removes it and gives its owner both a policy and a service in progress. The owner is kept with
 * the quote, because later requests of the web view lack the cookie that names the customer.
 * `document` works without any of this and finds a policy by a document's key alone.
 */
import { randomBytes } from 'node:crypto';
import { accountPage, cookieOf } from '../account-web/accountPage';
import { writePdf } from '../bills/pdf';
import type { Call, Service } from '../core/service';
import { escapeHtml } from '../core/service';
import { customers } from '../customers';
import { sessions } from '../identity/sessions';
import { customerServices } from '../services/data';
import { createPolicy, policies, quotes } from './data';

/**
 * The keys are the `:kind` part of the addresses. `as const` keeps the exact strings, so that
 * `Kind` is a union of the keys and `product` and `service` fit the narrower types to which they
 * are passed.
 */
const products = {
  'home-insurance': {
    name: 'Home Insurance',
    product: 'HOME_BUILDING_CONTENTS',
    service: 'HOME_INSURANCE',
    price: '£18.34',
  },
  'boiler-insurance': {
    name: 'Boiler & Home Cover',
    product: 'BOILER',
    service: 'BOILER_INSURANCE',
    price: '£14.50',
  },
  'ostrana-insurance': {
    name: 'Ostrana',
    product: 'OSTRANA',
    service: 'OSTRANA_INSURANCE',
    price: '£9.75',
  },
  'velmont-insurance': {
    name: 'Velmont',
    product: 'VELMONT',
    service: 'VELMONT_INSURANCE',
    price: '£11.50',
  },
} as const;
type Kind = keyof typeof products;

/**
 * `Object.hasOwn` ignores inherited names, so an address with `toString` as its kind gets the 404
 * page like any other unknown one.
 */
const kindOf = ({ params }: Call) =>
  Object.hasOwn(products, params.kind!) ? (params.kind as Kind) : undefined;
/**
 * Makes a new response for each call, since the body of a `Response` can be read only once.
 */
const notFound = () => new Response('There is no such page', { status: 404 });

/** The customer, by the session cookie. Only the first request of a web view has it. */
const ownerOf = (call: Call) => sessions(call.world).ownerOf(cookieOf(call));

/** The first page of a quote, which saves the quote. */
function begin(call: Call) {
  const kind = kindOf(call);
  if (!kind) return notFound();
  const quote = randomBytes(5).toString('hex');
  quotes(call.world).set(quote, {
    product: products[kind].product,
    house: '12 Mill Lane',
    owner: ownerOf(call),
  });
  return accountPage(call, {
    title: `Your ${products[kind].name} quote`,
    body: `<form action="insurance/${kind}/quote/${quote}">
  <p><label>First line of your address<input name="house" value="12 Mill Lane" required></label></p>
  <p><button>Get my price</button></p></form>`,
  });
}

/** The price page, to which customers can return. */
function price(call: Call) {
  const kind = kindOf(call);
  if (!kind) return notFound();
  const { quote } = call.params;
  const known = quotes(call.world).get(quote!);
  // The form on the first page sends the house in the query. A customer who returns by the plain
  // address has no such parameter and gets the house saved last, or the default if the quote is
  // unknown.
  const house = call.url.searchParams.get('house') ?? known?.house ?? '12 Mill Lane';
  // Saves on each visit, so that `buy` uses the house shown last. An owner who is already known
  // stays, and the cookie counts only for a quote without one.
  quotes(call.world).set(quote!, {
    product: products[kind].product,
    house,
    owner: known?.owner ?? ownerOf(call),
  });
  return accountPage(call, {
    title: `${products[kind].price} a month`,
    body: `<p>For ${escapeHtml(house)}, from tomorrow. Your quote number is ${escapeHtml(quote!)}.</p>
<form action="insurance/${kind}/quote/${quote}/bought"><p><button>Buy this cover</button></p></form>
<p><a class="quiet" href="insurance/saved">Save and exit</a></p>`,
  });
}

function buy(call: Call) {
  const kind = kindOf(call);
  const quote = quotes(call.world).get(call.params.quote!);
  // A quote that was begun and priced without a valid cookie has no owner, so there is nobody to
  // give the policy to.
  if (!kind || !quote?.owner) return notFound();
  // Removing the quote first makes the purchase happen once: if the page is loaded again, the
  // quote is gone and the answer is 404, not a second policy.
  quotes(call.world).delete(call.params.quote!);
  const tomorrow = new Date(call.world.now().getTime() + 86_400_000);
  const policy = createPolicy(quote.product, tomorrow, quote.house);
  policies(call.world, quote.owner).push(policy);
  // The policy list is first built from the customer's insurance services, so it has to be read
  // before this service is added. A list built afterwards could hold a second policy for the same
  // purchase.
  customerServices(call.world, quote.owner).services.push({
    id: policy.id,
    name: products[kind].service,
    status: 'IN_PROGRESS',
  });
  return accountPage(call, {
    title: 'You’re covered',
    body: '<p>Your documents are in the app.</p><nav><a href="insurance/policies">See my policies</a></nav>',
    isDone: true,
  });
}

/**
 * Takes the title first and returns a handler, so that several routes can share one closing page.
 */
const done = (title: string) => (call: Call) =>
  accountPage(call, { title, body: '<p>You can go back to the app.</p>', isDone: true });

function renewal(call: Call) {
  return accountPage(call, {
    title: 'Renewing your policy',
    body: `<form action="insurance/saved"><p><label><input type="checkbox" name="renew" checked> Renew my policy by itself</label></p>
<p><button>Save</button></p></form>`,
  });
}

/** Returns a policy document to anybody with its key. */
function document({ world, params }: Call) {
  // The request names no customer, so this goes through the policies of all of them until a
  // document's key matches.
  for (const customer of customers) {
    for (const policy of policies(world, customer)) {
      const found = policy.documents.find(({ key }) => key === params.key);
      if (!found) continue;
      const name = `${customer.firstName} ${customer.lastName}`;
      const file = writePdf(found.name, [
        { x: 0, y: 0, width: 595, height: 96, color: [0.33, 0, 0.57] },
        { text: found.name, x: 48, y: 60, size: 24, font: 'bold', color: [1, 1, 1] },
        { text: `Policy ${policy.reference}`, x: 48, y: 144, size: 18 },
        { text: name, x: 48, y: 172, size: 18 },
        {
          text: policy.address ? `${policy.address.line1}, ${policy.address.line2}` : '',
          x: 48,
          y: 200,
          size: 18,
        },
        { text: 'If you need to make a claim, call us at any hour.', x: 48, y: 252, size: 16 },
      ]);
      // The document holds a customer's name and address, so `no-store` keeps copies out of
      // caches.
      return new Response(file, {
        headers: { 'content-type': 'application/pdf', 'cache-control': 'no-store' },
      });
    }
  }
  return notFound();
}

/** The account web app's pages about insurance. */
export const insurancePages: Service = {
  name: 'insurance pages',
  routes: [
    { path: '/insurance/:kind/quote', handle: begin },
    { path: '/insurance/:kind/quote/:quote', handle: price },
    { path: '/insurance/:kind/quote/:quote/bought', handle: buy },
    { path: '/insurance/:kind/:policy/auto-renew', handle: renewal },
    { path: '/insurance/policies', handle: done('Your policies') },
    { path: '/insurance/saved', handle: done('Saved') },
    { path: '/policy-documents/:key', handle: document },
  ],
};
