/*
 * Connects the tracking client to a Snowplow collector. The setup creates a tracker and returns an
 * adapter, which subscribes it to the session topics and to valid events. For each event, `sender`
 * checks the entities and the version, completes the schema names and picks the tracker's call by
 * type. The tracker is also kept in `client`, through which the messages of web pages are
 * recorded.
 */
import {
  createAnalyticsTracker,
  type AnalyticsTracker,
  type Transaction,
} from '@/core/platform/analytics-tracker';
import type { Adapter } from './trackingClient';
import { EVENT, TOPIC, type Messages, type TrackingEntity } from './types';

type Configuration = {
  collector: string;
  appId: string;
  trackerName?: string;
  options?: Partial<typeof defaults>;
};

const defaults = { pageViewEvent: 'page_view', hasPageViewContext: false };

const TAG = '[snowplow-adapter]';

/** The tracker that was set up last. */
export let client: AnalyticsTracker | undefined;

/**
 * For example, `mirandel`, `order` and `1-0-0` give
 * 'iglu:ro.zo.va.mirandel/order/jsonschema/1-0-0'. An undefined vendor gets the default too, so
 * callers can pass on a domain that may be missing.
 */
export const getSchema = (appId: string, name: string, version: string, vendor = `ro.zo.va.${appId}`) =>
  `iglu:${vendor}/${name}/jsonschema/${version}`;

/**
 * Returns what is missing first, or undefined for a usable entity. An empty `data` object is
 * enough.
 */
function faultOf({ data, name, snowplow }: Partial<TrackingEntity>) {
  if (!data) return 'context missing "data"';
  if (!name) return 'context missing "name"';
  const isDescribed = snowplow?.schema || (snowplow?.domain && snowplow.version);
  return isDescribed ? undefined : 'context missing "domain" and "version", or "schema"';
}

/** Sends the tracking client's events to a Snowplow collector. Malformed events are dropped. */
export function setupSnowplowAdapter(configuration: Configuration): Adapter | undefined {
  const { collector, appId, trackerName = 'sp' } = configuration;
  if (!collector || !appId) {
    console.error(TAG, `config.${collector ? 'appId' : 'collector'} is required`);
    return undefined;
  }
  const options = { ...defaults, ...configuration.options };
  const tracker = createAnalyticsTracker({ namespace: trackerName, endpoint: collector, appId });
  client = tracker;
  const send = sender(tracker, appId, options);
  return (events) => {
    // A session without a user id leaves the tracker's user as it is.
    const unsubscribe = [
      events.subscribe(TOPIC.SESSION_START, ({ user }) => user.id && tracker.setUserId(user.id)),
      events.subscribe(TOPIC.SESSION_RESET, () => tracker.forgetUser()),
      events.subscribe(TOPIC.EVENT_VALID, send),
    ];
    return () => unsubscribe.forEach((end) => end());
  };
}

const sender =
  (tracker: AnalyticsTracker, appId: string, { pageViewEvent, hasPageViewContext }: typeof defaults) =>
  ({ type, event, context, options }: Messages['event-valid']) => {
    const { contexts = [], snowplow: { schema, domain, version } = {} } = options;
    // One faulty entity drops the whole event, and only the first fault is logged.
    const fault = contexts.map(faultOf).find(Boolean);
    if (fault) return console.warn(TAG, fault);

    // The `!` relies on the check above: an entity without a schema has both a domain and a
    // version.
    const entities = contexts.map(({ name, data, snowplow }) => ({
      schema: snowplow.schema ?? getSchema(appId, name, snowplow.version!, snowplow.domain),
      data: { ...data },
    }));
    const what = `${type} event "${event}"`;
    // Other events don't use the event's own schema, so they need no version.
    if (type === EVENT.TRACK || (type === EVENT.PAGE && hasPageViewContext)) {
      if (!schema && !version) return console.error(TAG, `event schema version required for ${what}`);
      if (version && !/\d+-\d+-\d+/.test(version)) {
        return console.warn(TAG, `invalid version "${version}" for ${what}`);
      }
    }
    // A full schema wins over the parts. The fallback to 1-0-0 is reached only for a page view
    // without `hasPageViewContext`, which then doesn't use the result.
    const schemaOf = (name: string) => schema ?? getSchema(appId, name, version ?? '1-0-0', domain);

    switch (type) {
      case EVENT.PAGE: {
        const page = { schema: schemaOf(pageViewEvent), data: { page: event } };
        return tracker.trackScreenView(event, hasPageViewContext ? [page, ...entities] : entities);
      }
      case EVENT.TRACK:
        return tracker.trackSelfDescribingEvent({ schema: schemaOf(event), data: { ...context } }, entities);
      case EVENT.TRANSACTION: {
        const transaction = context as Partial<Transaction>;
        // The defaults fill in what is undefined. They are written over the transaction below, so
        // the tracker gets them as well.
        const { orderId, items = [], total = 0, currency = 'GBP', shipping = 0, tax = 0 } = transaction;
        if (!orderId) return console.error(TAG, 'TRANSACTION: context.orderId required');
        if (items.length === 0) return console.error(TAG, 'TRANSACTION: context.items required');
        return tracker.trackTransaction({ ...transaction, orderId, items, total, currency, shipping, tax });
      }
      default:
        return console.warn(TAG, `unhandled event type: ${String(type)}`);
    }
  };
