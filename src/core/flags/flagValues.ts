/*
 * Reads feature flags through the OpenFeature client of the domain that the surrounding context
 * names. The hooks for a bare value go through useFlagDetails, which subscribes the component to
 * the provider and then evaluates the flag during the render. Code outside of components skips
 * both the context and the subscription, so it gets the value of the moment.
 */
import {
  OpenFeature,
  ProviderEvents,
  ProviderStatus,
  type Client,
  type EvaluationDetails,
  type JsonArray,
  type JsonObject,
} from '@openfeature/web-sdk';
import { useCallback, useContext, useMemo, useState, useSyncExternalStore } from 'react';
import type { FeatureId } from './FeatureId';
import { FlagDomainContext } from './FlagDomain';
import { QVOpenFeatureProvider } from './QVOpenFeatureProvider';

type Value = boolean | string | JsonArray | JsonObject;

/**
 * The type of the default picks the getter, so `false` and an empty string still reach their own.
 * Lists and objects share the last one.
 */
function read(client: Client, key: FeatureId, defaultValue: Value) {
  if (typeof defaultValue === 'boolean') return client.getBooleanDetails(key, defaultValue);
  if (typeof defaultValue === 'string') return client.getStringDetails(key, defaultValue);
  return client.getObjectDetails(key, defaultValue);
}

/** A flag's value and variant. The component renders again when the flags change. */
export function useFlagDetails(key: FeatureId, defaultValue: boolean): EvaluationDetails<boolean>;
export function useFlagDetails(key: FeatureId, defaultValue: string): EvaluationDetails<string>;
export function useFlagDetails<Content extends JsonArray | JsonObject>(
  key: FeatureId,
  defaultValue: Content,
): EvaluationDetails<Content>;
export function useFlagDetails(key: FeatureId, defaultValue: Value) {
  const domain = useContext(FlagDomainContext);
  const client = useMemo(() => OpenFeature.getClient(domain), [domain]);
  // Keeps the first default: a literal list or object would be a new value at each render.
  const [fallback] = useState(defaultValue);
  // Must stay the same function between renders: React subscribes anew whenever it changes.
  const subscribe = useCallback(
    (listener: () => void) => {
      client.addHandler(ProviderEvents.Ready, listener);
      return () => client.removeHandler(ProviderEvents.Ready, listener);
    },
    [client],
  );
  // The result is dropped, as it only signals a change. React compares snapshots by identity, so a
  // new `flags` object leads to a new render, while `undefined` stands for a provider that isn't
  // ready or is of another class.
  useSyncExternalStore(subscribe, () => {
    const provider = OpenFeature.getProvider(domain);
    const isReady = client.providerStatus !== ProviderStatus.NOT_READY;
    return isReady && provider instanceof QVOpenFeatureProvider ? provider.flags : undefined;
  });
  return read(client, key, fallback);
}

export const useBooleanFlagValue = (key: FeatureId, defaultValue: boolean) =>
  useFlagDetails(key, defaultValue).value;

export const useStringFlagValue = (key: FeatureId, defaultValue: string) =>
  useFlagDetails(key, defaultValue).value;

export const useObjectFlagValue = <Content extends JsonArray | JsonObject>(
  key: FeatureId,
  defaultValue: Content,
) => useFlagDetails(key, defaultValue).value;

/** A flag's value for code outside of components. It is the one for logged-in customers. */
export const readBooleanFlag = (key: FeatureId, defaultValue: boolean) =>
  OpenFeature.getClient('logged-in').getBooleanValue(key, defaultValue);
