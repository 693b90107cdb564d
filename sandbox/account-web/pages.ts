import type { Call, Route } from '../core/service';
import { accountPage } from './accountPage';

const track = (event: string) =>
  `ReactNativeWebView?.postMessage(JSON.stringify({ command: 'trackSelfDescribingEvent', event: { schema: 'iglu:ro.zo.va.account-web/${event}/jsonschema/1-0-0', data: {} } }))`;

const show = (title: string, body: string) => (call: Call) => accountPage(call, { title, body });

const movingHome = show(
  'Tell us where you are going',
  `<p class="css-lxhiz8">Get the app to do this on your phone.</p>
<form action="account/moving-home/booked">
  <p><label>Moving day<input type="date" name="day" required></label></p>
  <p><label>New postcode<input name="postcode" autocomplete="postal-code" required></label></p>
  <p><button>Book my move</button></p>
</form>
<h2>Before you go</h2>
<p>Read your meters on the day that you leave. Your final bill follows from that.</p>
<nav><a href="energy/submit-meter-reading">Submit a meter reading</a>
<a href="account/billing" target="_blank">See your bills</a>
<a href="help/article/moving_home" onclick="history.pushState({}, '', this.href); history.replaceState({}, '', this.href + '#top'); return false">Help with moving home</a></nav>`,
);

const equipment = show(
  'A better signal in every room',
  `<p>Halvenet fills the gaps that your router leaves.</p>
<form action="broadband/equipment/upgrade/ordered" onsubmit="${track('equipment_ordered').replaceAll('"', '&quot;')}">
  <p><label><input type="radio" name="units" value="1" checked> One unit, for flats</label></p>
  <p><label><input type="radio" name="units" value="2"> Two units, for houses</label></p>
  <p><button>Order</button></p>
</form>
<nav><a href="account/billing">How it shows on your bill</a></nav>`,
);

const sim = show(
  'Choose your new SIM',
  `<form action="mobile/manage/ordered">
  <p><label><input type="radio" name="sim" value="plastic" checked> In the post, within two days</label></p>
  <p><label><input type="radio" name="sim" value="esim"> eSIM, at once</label></p>
  <p><button>Upgrade</button></p>
</form>`,
);

const smartMeter = show(
  'Choose a day for your smart meter',
  `<form action="energy/smart/upgrade/booked">
  <p><label><input type="radio" name="day" value="1" checked> Monday morning</label></p>
  <p><label><input type="radio" name="day" value="2"> Thursday afternoon</label></p>
  <p><button>Book this visit</button></p>
</form>
<p><a class="quiet" href="#" onclick="ReactNativeWebView?.postMessage(JSON.stringify({ message: 'goBack' })); return false">Not now</a></p>`,
);

const mobile = show(
  'Your mobile',
  `<section class="usage"><h2>4.2 GB of 12 GB used</h2><progress max="12" value="4.2" aria-label="Data used"></progress><p>18 days left</p></section>
<nav><a href="mobile/manage">Upgrade your SIM</a></nav>`,
);

const terms = show(
  'Refer a friend: terms and conditions',
  `<p>You and your friend each get £50 off a bill once two services of theirs are live.</p>
<p>Your friend has to join through your link, and may not have been a customer in the last six months.</p>`,
);

const cardTerms = show(
  'Terms and conditions',
  `<p>Your Cashback Card earns cashback at each of our retail partners. It shows on your next bill.</p>
<h2>The prize draw</h2>
<p>Every payment at a retail partner takes part, once. The winners are drawn each day and get up to all of it back.</p>`,
);

const privacy = show(
  'Privacy',
  `<p>We use what you tell us to run your services, and to make them better. We never sell it.</p>
<p>Ask us for what we know of you at any time, or to forget it.</p>`,
);

const cover = show(
  'Insurance',
  `<p>Cover for your home, your boiler and your family, on the same bill as everything else.</p>
<p>Get a quote in the app. It takes five minutes.</p>`,
);

const contact = show(
  'Contact us',
  `<p>Call us on 0800 000 0000, Monday to Friday from 8 to 6.</p>
<p>Or write to QV, 1 Larkspire Way, London.</p>`,
);

const addBroadband = show(
  'Choose your broadband',
  `<form action="broadband/add/ordered">
  <p><label><input type="radio" name="speed" value="500" checked> Full Fibre 500, £29.50 a month</label></p>
  <p><label><input type="radio" name="speed" value="900"> Full Fibre 900, £39.50 a month</label></p>
  <p><button>Order</button></p>
</form>`,
);

const broadband = show(
  'Your broadband',
  `<p>Full Fibre 500 Broadband, live and well.</p>
<p>Last month you used 312 GB.</p>
<nav><a href="broadband/equipment/upgrade">A better signal in every room</a></nav>`,
);

const done = (call: Call) =>
  accountPage(call, {
    title: 'All done',
    body: '<p>We have sent you an email with the details.</p>',
    isDone: true,
  });

/** The web pages that the app shows inside its own screens, and the pages that they link to. */
export const pages: readonly Route[] = [
  { path: '/account/moving-home', handle: movingHome },
  { path: '/account/moving-home/booked', handle: done },
  { path: '/account/billing', handle: show('Your bills', '<p>All of them, by month.</p>') },
  { path: '/energy/submit-meter-reading', handle: show('Submit a reading', '<p>Have it at hand.</p>') },
  { path: '/help/article/moving_home', handle: show('Moving home', '<p>What to do, and when.</p>') },
  { path: '/broadband/add', handle: addBroadband },
  { path: '/broadband/add/ordered', handle: done },
  { path: '/broadband/:service', handle: broadband },
  { path: '/broadband/equipment/upgrade', handle: equipment },
  { path: '/broadband/equipment/upgrade/ordered', handle: done },
  { path: '/energy/smart/upgrade', handle: smartMeter },
  { path: '/energy/smart/upgrade/booked', handle: done },
  { path: '/help/contact-us', handle: contact },
  { path: '/mobile', handle: mobile },
  { path: '/mobile/manage', handle: sim },
  { path: '/mobile/manage/ordered', handle: done },
  { path: '/contact-us', handle: contact },
  { path: '/legal/terms-conditions', handle: cardTerms },
  { path: '/legal/terms-conditions/refer-a-friend', handle: terms },
  { path: '/legal/privacy-customer', handle: privacy },
  { path: '/services/insurance/:product', handle: cover },
  { path: '/Energy/', handle: show('Top up your meter', '<p>Choose an amount at our payment partner.</p>') },
];
