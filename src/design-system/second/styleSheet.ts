/*
 * Turns named style entries into finished React Native styles. `useStyles` reads colour mode and
 * range from the environment and looks for a cached result on the sheet; on a miss it builds the
 * entries with the theme, merges the chosen variants over each base and picks the values for the
 * current width. As results are reused, a sheet's function should depend on nothing but the theme.
 */
import { useContext } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { EnvironmentContext, type Range, ranges } from './environment';
import { darkTheme, lightTheme, type Theme } from './theme';

type Style = ViewStyle & TextStyle & ImageStyle;

/** A value may differ with the width of the screen: `{ xs: 16, md: 32 }` is 32 from `md` on. */
type RangedStyle = { [Name in keyof Style]: Style[Name] | { [range in Range]?: Style[Name] } };
type Entry =
  | (RangedStyle & { variants?: Record<string, Record<string, RangedStyle>> })
  | ((...args: never[]) => Style);

type Styles<Entries> = {
  [Name in keyof Entries]: Entries[Name] extends (...args: infer Args) => unknown
    ? (...args: Args) => Style
    : Style;
};

type Variants<Entries> = {
  [Name in keyof Entries]: Entries[Name] extends { variants: infer V } ? V : never;
}[keyof Entries];
/**
 * The condition looks always true but makes the type go through the union member by member. A bare
 * `keyof` on a union would keep only the names that all entries share.
 */
type Names<V> = V extends unknown ? keyof V : never;
type Values<V, Name> = V extends { [name in Name & string]: infer Table } ? keyof Table : never;
/**
 * Variants with the keys `true` and `false` are chosen with a real boolean, which `resolveSheet`
 * turns back into a string.
 */
type Choice<Value> = Value extends 'true' | 'false' ? boolean : Value;
type Selection<Entries> = {
  [Name in Names<Variants<Entries>>]?: Choice<Values<Variants<Entries>, Name>>;
};

type Sheet<Entries> = { build: (theme: Theme) => Entries; resolved: Map<string, Styles<Entries>> };

/** Named styles, or a function of the theme that returns them. */
export const createStyleSheet = <Entries extends Record<string, Entry>>(
  styles: Entries | ((theme: Theme) => Entries),
): Sheet<Entries> => ({
  build: typeof styles === 'function' ? styles : () => styles,
  resolved: new Map(),
});

/** Resolves the styles of a sheet for the colour mode and the chosen variants, once per combination. */
export function useStyles<Entries extends Record<string, Entry>>(
  sheet: Sheet<Entries>,
  selection?: Selection<Entries>,
) {
  const { colorMode, range } = useContext(EnvironmentContext);
  const theme = colorMode === 'dark' ? darkTheme : lightTheme;
  // The order of names in `selection` counts: the same choice written in another order is resolved
  // and stored again. Names set to `undefined` vanish in the JSON, so `{ type: undefined }` shares
  // its key with `{}`.
  const key = `${colorMode} ${range} ${selection ? JSON.stringify(selection) : ''}`;
  let styles = sheet.resolved.get(key);
  if (!styles) {
    styles = resolveSheet(sheet.build(theme), selection ?? {}, range);
    sheet.resolved.set(key, styles);
  }
  return { styles, theme };
}

function resolveSheet<Entries extends Record<string, Entry>>(
  entries: Entries,
  selection: Record<string, unknown>,
  range: Range,
) {
  const resolveEntry = (entry: Entry) => {
    // Functions are handed out as they are, so neither variants nor ranges apply to what they
    // return.
    if (typeof entry === 'function') return entry;
    const { variants = {}, ...base } = entry;
    // A variant that isn't chosen looks up the key `'undefined'` and normally finds nothing, which
    // `Object.assign` skips.
    const chosen = Object.entries(variants).map(([name, table]) => table[String(selection[name])]);
    // Ranges are resolved after the merge. A variant with `width: 50` thus replaces a base of `{
    // xs: 100, md: 200 }` entirely, at every screen width.
    return StyleSheet.create({ style: inRange(Object.assign({}, base, ...chosen), range) }).style;
  };
  return Object.fromEntries(
    Object.entries(entries).map(([name, entry]) => [name, resolveEntry(entry)]),
  ) as Styles<Entries>;
}

function inRange(style: RangedStyle, range: Range): Style {
  // Relies on `ranges` running from narrow to wide.
  const reached = ranges.slice(0, ranges.indexOf(range) + 1);
  const valueOf = (value: unknown) => {
    // Objects without a range name, such as a `shadowOffset`, are ordinary values and pass
    // through.
    if (typeof value !== 'object' || value === null || !ranges.some((name) => name in value)) return value;
    // The widest range reached wins: `{ xs: 100, md: 200 }` gives 200 in `md`. `{ md: 32 }` gives
    // `undefined` in `xs`.
    const name = reached.filter((range) => range in value).at(-1);
    return name && (value as Record<string, unknown>)[name];
  };
  return Object.fromEntries(Object.entries(style).map(([name, value]) => [name, valueOf(value)]));
}
