import { StyleSheet, type StyleProp } from 'react-native';
import { isPlainObject } from '../../mergeDeep';

/** `['title', 'label']` gives "titleLabelStyle", an empty path "style". */
export const toStyleName = (path: string[] = []): string =>
  [...path, 'style']
    .flatMap((part) => part.split(/[^a-zA-Z0-9]+/))
    .filter(Boolean)
    .map((part, index) => part[0]![index ? 'toUpperCase' : 'toLowerCase']() + part.slice(1))
    .join('');

/** Turns nested styles into style props: `{ title: { color } }` gives `{ titleStyle: { color } }`. */
export function spreadStylesToProps(styles?: unknown, inlineStyles?: unknown): Record<string, unknown> {
  if (styles === undefined || styles === null) return {};
  const props = isPlainObject(styles) ? Object.fromEntries(walk(styles)) : { style: styles };
  if (!isPlainObject(inlineStyles)) return props;
  return Object.fromEntries(
    Object.entries(props).map(([name, style]) => [
      name,
      name in inlineStyles ? [style, StyleSheet.flatten(inlineStyles[name] as StyleProp<object>)] : style,
    ]),
  );
}

/** A record that contains no other record is a single style. */
function walk(styles: Record<string, unknown>, path: string[] = []): [string, unknown][] {
  const entries = Object.entries(styles);
  if (!entries.some(([, value]) => isPlainObject(value))) return [[toStyleName(path), styles]];
  return entries.flatMap(([key, value]) => (isPlainObject(value) ? walk(value, [...path, key]) : []));
}
