/** The schema's full name, or its vendor and version. */
type SchemaName = { schema?: string; domain?: string; version?: string };

/** A record that is sent with an event, such as the bill on the screen. */
export type TrackingEntity = { name: string; data: object; snowplow: SchemaName };

export type TrackingOptions = { contexts?: readonly TrackingEntity[]; snowplow?: SchemaName };

export type TrackingEvent = readonly [name: string, properties: object | undefined, options: TrackingOptions];

export const EVENT = { PAGE: 'page', TRACK: 'track', TRANSACTION: 'transaction' } as const;
export type EventType = (typeof EVENT)[keyof typeof EVENT];

export const TOPIC = {
  SESSION_START: 'session-start',
  SESSION_RESET: 'session-reset',
  EVENT_VALID: 'event-valid',
} as const;

/** The messages of each topic. */
export type Messages = {
  'session-start': { user: { id: string } };
  'session-reset': undefined;
  'event-valid': { type: EventType; event: string; context: object; options: TrackingOptions };
};
