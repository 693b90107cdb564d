/*
 * Runs the tracking client, its Snowplow adapter and the React provider against the sandbox, and
 * reads from the sandbox's log what reached the collector. Most tests send through the app's own
 * `tracker`, then wait with `sent` for an event by its name. To show that something was not sent,
 * they send one more event after it and compare the whole list of names.
 */
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { testSandbox } from '@tests/support/sandbox';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accountAtom } from '@/core/session/state/account';
import { setupSnowplowAdapter } from './snowplowAdapter';
import { trackWebViewMessage } from './trackWebViewMessage';
import { trackingClient } from './trackingClient';
import { TrackingProvider } from './TrackingProvider';
import { EVENT, type EventType, type TrackingOptions } from './types';
import { track, tracker, trackPage, useTrackOnce } from './tracker';

const sandbox = testSandbox();

type Sent = { userId?: string; schema?: string; data: object; contexts: { schema: string; data: object }[] };

const collected = () => sandbox.log.list().filter(({ service }) => service === 'analytics');
const names = () => collected().map(({ name }) => name);

/** Waits for the event at the collector. Leaves out the tracker's own contexts (device, session). */
async function sent(name: string) {
  // Sending is asynchronous, so this looks again until the name is in the log. The `!` on the next
  // line relies on it.
  await waitFor(() => expect(names()).toContain(name));
  // `find` takes the first entry of that name, so a test that sends a name twice would read the
  // earlier one. That is why the log-in test gives each event another name.
  const { body, status } = collected().find((entry) => entry.name === name)!;
  const { contexts, ...event } = body as Sent;
  const own = contexts.filter(({ schema }) => !schema.startsWith('iglu:com.snowplowanalytics'));
  return { ...event, contexts: own, status };
}

/**
 * Has a domain and a version but no full schema, so the adapter has to put the `iglu:` name
 * together from the parts.
 */
const navigation = {
  name: 'customer_navigation',
  data: { page_type: 'Home' },
  snowplow: { version: '1-0-2', domain: 'ro.zo.va.mirandel' },
};

it('sends events, page views and transactions in a form that the collector accepts', async () => {
  // The event names no domain, so its vendor comes from the adapter's app id: `mirandel` gives
  // `ro.zo.va.mirandel`.
  tracker.send(
    EVENT.TRACK,
    'bill_viewed',
    { month: 7 },
    { snowplow: { version: '1-0-3' }, contexts: [navigation] },
  );
  expect(await sent('bill_viewed')).toMatchObject({
    schema: 'iglu:ro.zo.va.mirandel/bill_viewed/jsonschema/1-0-3',
    data: { month: 7 },
    contexts: [
      { schema: 'iglu:ro.zo.va.mirandel/customer_navigation/jsonschema/1-0-2', data: { page_type: 'Home' } },
    ],
    status: 200,
  });

  // A page view may come without a schema version here, because the app's tracker leaves
  // `hasPageViewContext` off.
  trackPage('Dashboard', undefined, { contexts: [navigation] });
  expect(await sent('screen_view')).toMatchObject({
    data: { name: 'Dashboard' },
    contexts: [{ data: { page_type: 'Home' } }],
    status: 200,
  });

  // One transaction arrives as separate events: `tr` for the order and `ti` for the item. Numbers
  // arrive as text, 10 as '10', and the currency, which is left out here, becomes GBP.
  const items = [{ sku: 'sim', price: 5, quantity: 2 }];
  tracker.send(EVENT.TRANSACTION, 'order', { orderId: 'a1', total: 10, items });
  expect(await sent('tr')).toMatchObject({ data: { tr_id: 'a1', tr_tt: '10', tr_cu: 'GBP' }, status: 200 });
  expect(await sent('ti')).toMatchObject({ data: { ti_id: 'a1', ti_sk: 'sim', ti_qu: '2' }, status: 200 });
});

const version = { snowplow: { version: '1-0-0' } };
/**
 * The first entity is in order and only the second has the changes, which shows that one bad
 * entity is enough to drop the event.
 */
const entity = (changes: object) => ({ ...version, contexts: [navigation, { ...navigation, ...changes }] });

// The columns are the title, the event's type, its context, its options, and the console method
// and message to expect. The cases with a bad entity have a valid version, so that the entity
// alone is the reason for the drop.
it.each<[string, EventType | 'other', object, object, 'warn' | 'error', string]>([
  ['no schema or version', 'track', {}, {}, 'error', 'event schema version required for track event "bad"'],
  [
    'a version with points',
    'track',
    {},
    { snowplow: { version: '1.0.0' } },
    'warn',
    'invalid version "1.0.0" for track event "bad"',
  ],
  ['an entity without data', 'track', {}, entity({ data: undefined }), 'warn', 'context missing "data"'],
  ['an entity without a name', 'page', {}, entity({ name: '' }), 'warn', 'context missing "name"'],
  [
    'an entity without a schema',
    'track',
    {},
    entity({ snowplow: { version: '1-0-0' } }),
    'warn',
    'context missing "domain" and "version", or "schema"',
  ],
  [
    'a transaction without an order',
    'transaction',
    { items: [{}] },
    {},
    'error',
    'TRANSACTION: context.orderId required',
  ],
  [
    'a transaction without items',
    'transaction',
    { orderId: 'a1' },
    {},
    'error',
    'TRANSACTION: context.items required',
  ],
  ['an unknown type', 'other', {}, version, 'warn', 'unhandled event type: other'],
])('drops %s and logs why', async (_, type, context, options, level, message) => {
  // The mock also keeps the expected message out of the test output.
  const log = jest.spyOn(console, level).mockReturnValue();
  tracker.send(type as EventType, 'bad', context, options as TrackingOptions);
  expect(log).toHaveBeenCalledWith('[snowplow-adapter]', message);
  log.mockRestore();
  // A dropped event can't be waited for. Once the good one has arrived and is alone in the log,
  // the bad one is known to be gone.
  tracker.send(EVENT.TRACK, 'good', {}, version);
  await sent('good');
  expect(names()).toEqual(['good']);
});

it('with `hasPageViewContext`, puts the page view before the other contexts', async () => {
  // Needs a client of its own, since the app's has the option off. `entity({})` changes nothing
  // and so gives two equal navigation entities, after which three contexts are expected.
  const options = { hasPageViewContext: true };
  const target = { collector: buildSettings.analyticsUrl, appId: 'mirandel', trackerName: 'my_account_app' };
  trackingClient([setupSnowplowAdapter({ ...target, options })]).send(
    EVENT.PAGE,
    'Dashboard',
    {},
    entity({}),
  );
  const { contexts } = await sent('screen_view');
  // The second part of a schema is its name: 'iglu:vendor/page_view/jsonschema/1-0-0' gives
  // 'page_view'.
  expect(contexts.map(({ schema }) => schema.split('/')[1])).toEqual([
    'page_view',
    'customer_navigation',
    'customer_navigation',
  ]);
});

it.each([
  ['config.collector is required', { collector: '', appId: 'app' }],
  ['config.appId is required', { collector: 'http://localhost', appId: '' }],
])('makes no adapter when %s', (message, configuration) => {
  // A missing setting is logged and doesn't throw, so the app can start without analytics.
  const log = jest.spyOn(console, 'error').mockReturnValue();
  expect(setupSnowplowAdapter(configuration)).toBeUndefined();
  expect(log).toHaveBeenCalledWith('[snowplow-adapter]', message);
  log.mockRestore();
});

it("files events under the customer's account number until they log out, and then under a new installation", async () => {
  const userOf = async (name: string) => {
    track([name, {}, version]);
    return (await sent(name)).userId;
  };
  // Nobody is logged in yet, so the provider starts no session and the event has no user.
  render(<TrackingProvider>The app</TrackingProvider>);
  expect(await userOf('before')).toBeUndefined();
  act(() => store.set(accountAtom, { accountId: 'acc-1', accountNumber: '40071234' }));
  expect(await userOf('first_customer')).toBe('40071234');
  // The customer changes without a log-out. The user id follows, but the installation stays the
  // same, as the comparison below shows.
  act(() => store.set(accountAtom, { accountId: 'acc-2', accountNumber: '40079002' }));
  expect(await userOf('second_customer')).toBe('40079002');
  await act(logout);
  expect(await userOf('after')).toBeUndefined();

  /** The tracker's id of this installation. */
  const installationOf = (event: string) => {
    // Reads the log directly, because `sent` removes the tracker's own contexts and the
    // installation's id is in one of them.
    const { contexts } = collected().find(({ name }) => name === event)!.body as Sent;
    const { data } = contexts.find(({ schema }) => schema.includes('/client_session/'))!;
    return (data as { userId: string }).userId;
  };
  expect(installationOf('second_customer')).toBe(installationOf('before'));
  expect(installationOf('after')).not.toBe(installationOf('before'));
  // The next start of the app reads it there.
  expect(localStorage.getItem('snowplow_my_account_app_session')).toContain(installationOf('after'));
});

it('sends a "once" event again only after its screen was mounted again', async () => {
  // Each pass mounts the hook anew. Within a pass the second call has a name that was already
  // sent, so two passes with two calls each give two events, not four.
  for (const id of ['a', 'b']) {
    const { result, rerender, unmount } = renderHook(useTrackOnce);
    result.current(['seen', { id }, version]);
    rerender();
    result.current(['seen', { id }, version]);
    unmount();
  }
  tracker.send(EVENT.TRACK, 'end', {}, version);
  await sent('end');
  expect(names()).toEqual(['seen', 'seen', 'end']);
});

it('records the messages of a web page’s tracker, and ignores its other messages', async () => {
  const schema = 'iglu:ro.zo.va.account-web/page_left/jsonschema/1-0-0';
  // The first message isn't JSON and the second has a command that isn't on the list. Both go
  // before the real event, so they would show up in the names if they were recorded.
  trackWebViewMessage('chat_closed');
  trackWebViewMessage('{"command":"reload"}');
  trackWebViewMessage(JSON.stringify({ command: 'trackSelfDescribingEvent', event: { schema, data: {} } }));
  expect(await sent('page_left')).toMatchObject({ schema, status: 200 });
  expect(names()).toEqual(['page_left']);
});
