/*
 * Turns a table of names and schema versions into typed functions for events and entities. The
 * loops name the functions at run time with `pascal`, and the mapped types work out the same names
 * for the compiler. The results are cast, so a change to one naming has to be made in the other
 * too. An event function only builds a tuple, which the hooks hand to the tracker.
 */
import type { TrackingEntity, TrackingEvent, TrackingOptions } from '../types';
import { track, useTrackOnce } from '../tracker';
import { pascal, uncapitalize, type Pascal } from './eventNames';

type Version = `${number}-${number}-${number}`;

/**
 * Exists only for the compiler. It lets a version, a plain string at run time, carry the type of
 * its data.
 */
declare const data: unique symbol;
type VersionWith<Data> = Version & { [data]: Data };

/** The version of an event or entity that carries data. */
export const withData = <Data extends object>(version: Version) => version as VersionWith<Data>;

type Versions = Record<string, Version>;
/**
 * For a plain version no property is allowed, so its event can be called with nothing or `{}`.
 */
type DataOf<V> = V extends VersionWith<infer Data> ? Data : Record<string, never>;
type Options = Pick<TrackingOptions, 'contexts'>;
/** The properties can be left out if none is required. */
type Arguments<Data> =
  Record<never, never> extends Data
    ? [properties?: Data, options?: Options]
    : [properties: Data, options?: Options];
type Hook<Data> = () => (...event: Arguments<Data>) => void;

type Events<V extends Versions> = {
  [Name in keyof V & string as `${Uncapitalize<Pascal<Name>>}Event`]: (
    ...event: Arguments<DataOf<V[Name]>>
  ) => TrackingEvent;
} & {
  [Name in keyof V & string as `useTrack${Pascal<Name>}` | `useTrack${Pascal<Name>}Once`]: Hook<
    DataOf<V[Name]>
  >;
};

type Entities<V extends Versions> = {
  [Name in keyof V & string as `${Uncapitalize<Pascal<Name>>}Entity`]: (
    entityData: DataOf<V[Name]>,
    extra?: object,
  ) => TrackingEntity;
};

const schemaOf = (vendor: string, name: string, version: string) => ({
  schema: `iglu:${vendor}/${name}/jsonschema/${version}`,
});

/**
 * Builds the events of a vendor, each with the version of its schema. "bill_pdf_viewed" gives `billPdfViewedEvent`,
 * `useTrackBillPdfViewed` and `useTrackBillPdfViewedOnce`.
 */
export function events<const V extends Versions>(vendor: string, versions: V) {
  const all: Record<string, unknown> = {};
  for (const [name, version] of Object.entries(versions)) {
    // The schema comes after the caller's options, so they can't replace it.
    const event = (properties?: object, options?: Options): TrackingEvent => [
      name,
      properties,
      { ...options, snowplow: schemaOf(vendor, name, version) },
    ];
    const title = pascal(name);
    all[`${uncapitalize(title)}Event`] = event;
    // Made once per event, so the hook returns the same function at each render.
    const send = (...given: Parameters<typeof event>) => track(event(...given));
    all[`useTrack${title}`] = () => send;
    all[`useTrack${title}Once`] = () => {
      // Holds state, so the "once" hook has to be called while a component renders.
      const trackOnce = useTrackOnce();
      return (...given: Parameters<typeof event>) => trackOnce(event(...given));
    };
  }
  return all as Events<V>;
}

/** Builds the entities of a vendor. "customer_bill" gives `customerBillEntity`. */
export function entities<const V extends Versions>(vendor: string, versions: V) {
  const all: Record<string, unknown> = {};
  for (const [name, version] of Object.entries(versions)) {
    // `extra` is spread first, so that it can't replace the name, the data or the schema.
    all[`${uncapitalize(pascal(name))}Entity`] = (entityData: object, extra?: object): TrackingEntity => ({
      ...extra,
      name,
      data: entityData,
      snowplow: schemaOf(vendor, name, version),
    });
  }
  return all as Entities<V>;
}
