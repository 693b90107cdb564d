/*
 * Passes events from their senders to subscribers through a map from topic to a set of listeners.
 * The adapters run before the client is returned, so they can subscribe before the caller sends
 * anything. Publishing is synchronous and keeps no messages, so a listener misses whatever was
 * published before it subscribed.
 */
import { TOPIC, type EventType, type Messages, type TrackingOptions } from './types';

type Topic = keyof Messages;
type Listener<T extends Topic> = (message: Messages[T]) => void;

/** Hands the app's events to the adapters, which send them on. */
export function trackingClient(adapters: readonly (Adapter | undefined)[]) {
  const listeners = new Map<Topic, Set<Listener<never>>>();
  const publish = <T extends Topic>(topic: T, message: Messages[T]) => {
    for (const listener of listeners.get(topic) ?? []) (listener as Listener<T>)(message);
  };
  const client = {
    /** Returns the unsubscribe function. */
    subscribe<T extends Topic>(topic: T, listener: Listener<T>) {
      // A Set holds a function once: subscribing it twice to a topic still gives one call per
      // message, and the first unsubscribe ends both.
      const group = listeners.get(topic) ?? new Set();
      listeners.set(topic, group.add(listener));
      return () => void group.delete(listener);
    },
    // The id comes last, so it replaces an id inside the user object.
    startSession: (id: string, user: object) => publish(TOPIC.SESSION_START, { user: { ...user, id } }),
    resetSession: () => publish(TOPIC.SESSION_RESET, undefined),
    send: (type: EventType, event: string, context: object = {}, options: TrackingOptions = {}) =>
      publish(TOPIC.EVENT_VALID, { type, event, context, options }),
  };
  for (const adapter of adapters) adapter?.(client);
  return client;
}

export type TrackingClient = ReturnType<typeof trackingClient>;

/** Connects to a client. Returns the function that disconnects. */
export type Adapter = (client: TrackingClient) => () => void;
