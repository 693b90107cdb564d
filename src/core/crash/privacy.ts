import type { CrashEvent } from '@/core/platform/crash-reporter';

/** An address with a query or fragment, absolute or from the root. The group holds the part before them. */
const ADDRESS = /((?:\b[a-z][\w+.-]*:\/)?\/[^\s?#"'<>()]*)[?#][^\s"'<>()]*/gi;

/** An unguessable part of a path. Anybody who knows it can open the page or document there. */
const KEY = /\/(?=[\w-]*\d)[\w-]{20,}(?![\w.-])/g;

/** Fields in which the SDK repeats an address's query. */
const QUERY_FIELDS = ['query_string', 'http.query', 'http.fragment', 'url.query', 'url.fragment'];

/**
 * Cuts queries, fragments and keys from all addresses in a report, since they may hold tokens and customers' entries.
 */
export function withoutQueries<T>(value: T): T {
  if (typeof value === 'string') return value.replace(ADDRESS, '$1').replace(KEY, '/…') as T;
  if (Array.isArray(value)) return value.map(withoutQueries) as T;
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) {
    return value;
  }
  return Object.fromEntries(
    Object.entries(value)
      .filter(([field]) => !QUERY_FIELDS.includes(field))
      .map(([field, content]) => [field, withoutQueries(content)]),
  ) as T;
}

/** A part of a path that consists of words, like a page's name. Numbers and tokens don't match. */
const WORDS = /^[A-Z]?[a-z]{0,14}(-[a-z]{1,14})*$/;

/** Keeps the page's name in a path, and blanks ids and other values. */
export const withoutValues = (path: string) =>
  path
    .split(/[?#]/, 1)[0]!
    .split('/')
    .map((part) => (WORDS.test(part) ? part : '…'))
    .join('/');

/** Drops the causes of an error from its report: only the outermost message was written for reports. */
export function withoutCauses<Event extends CrashEvent>(event: Event): Event {
  const values = event.exception?.values;
  return values ? { ...event, exception: { values: values.slice(-1) } } : event;
}

/** Keeps only the texts of a log line. Logged objects may hold anything. */
export const logText = (logged: unknown[] = []) =>
  logged
    .map((part) => (typeof part !== 'object' || part === null || part instanceof Error ? String(part) : '…'))
    .join(' ');

/** Replaces each value by the name of its type: this shows what was sent, but not its content. */
export function maskValues(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskValues);
  if (value === null || typeof value !== 'object') return value === null ? null : typeof value;
  return Object.fromEntries(Object.entries(value).map(([field, content]) => [field, maskValues(content)]));
}

const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string' || typeof value === 'number') return [String(value)];
  return value !== null && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
};

/**
 * Blanks the customer's entries in a text, since servers quote invalid input. Entries of one or two characters stay:
 * they occur in any text.
 */
export const withoutEntries = (text: string, entries: Record<string, unknown>) =>
  textsIn(entries)
    .filter((entry) => entry.length > 2)
    .sort((left, right) => right.length - left.length)
    .reduce((cleaned, entry) => cleaned.replaceAll(entry, '…'), text);
