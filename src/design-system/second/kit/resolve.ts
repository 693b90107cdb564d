import { StyleSheet } from 'react-native';
import { tokens } from '../tokens';
import { shadows } from '../tokens/shadows';
import { aliases, scaleOf } from './styleProps';
import { type Resolved, type StyleRecord, type StyleTheme, states } from './styleTheme';

type Values = Record<string, unknown>;

// Screens use these two colours, which the scale lacks.
const moreColors = { white: '#ffffff', transparent: 'transparent' };
const scaleValues: Record<string, Values> = { ...tokens, colors: { ...tokens.colors, ...moreColors } };

// The caller's props outrank all states of the theme.
const CALLER = 64;

// Limits the cache, which sizes computed from the window would fill otherwise.
const MAX_RESOLVED = 500;

const isStyleProp = (name: string) => name in scaleOf || name in aliases || name === '_dark';

/** Copies the props that aren't style into `rest`, and returns a cache key made of those that are. */
export function splitProps({ variants }: StyleTheme, props: Values, rest: Values): string {
  let key = '';
  for (const name in props) {
    const value = props[name];
    if (isStyleProp(name) || name in shadows || (variants && name in variants))
      key += `${name}:${typeof value === 'object' ? JSON.stringify(value) : value};`;
    else if (name === 'data-test') rest.testID = props.testID ?? value;
    else rest[name] = value;
  }
  return key;
}

/** Resolves the style for a sum of `states`, once per cache key. */
export function resolve(theme: StyleTheme, props: Values, key: string, state: number): Resolved {
  const id = state + key;
  let resolved = theme.resolved.get(id);
  if (!resolved) {
    if (theme.resolved.size >= MAX_RESOLVED) theme.resolved.clear();
    resolved = { state, ...merge(layersOf(theme, props, state)) };
    theme.resolved.set(id, resolved);
  }
  return resolved;
}

/** The records that apply, from the weakest to the strongest: first by state, then by their order in the theme. */
function layersOf(theme: StyleTheme, props: Values, state: number): StyleRecord[] {
  const { variants = {}, compoundVariants = [], defaultProps = {}, resolved: _, ...base } = theme;
  const choice = (name: string) => String(props[name] ?? defaultProps[name]);
  const layers: { rank: number; record: StyleRecord }[] = [];

  const add = (record: StyleRecord | undefined, rank = 0) => {
    if (!record) return;
    layers.push({ rank, record });
    for (const name of Object.keys(states) as (keyof typeof states)[])
      if (state & states[name]) add(record[name], rank | states[name]);
  };

  add(base);
  for (const name in variants) add(variants[name]![choice(name)]);
  for (const { value, ...choices } of compoundVariants)
    if (Object.entries(choices).every(([name, wanted]) => choice(name) === String(wanted))) add(value);
  for (const [name, levels] of Object.entries<Values>(shadows)) add(levels[choice(name)] as StyleRecord);
  add(Object.fromEntries(Object.entries(props).filter(([name]) => isStyleProp(name))), CALLER);

  return layers.sort((a, b) => a.rank - b.rank).map(({ record }) => record);
}

function merge(layers: StyleRecord[]) {
  const style: Values = {};
  const props: Values = {};
  const parts: Record<string, Values> = {};
  for (const layer of layers)
    for (const [name, value] of Object.entries(layer)) {
      if (value === undefined || name in states) continue;
      if (name === 'props') Object.assign(props, value);
      else if (name.startsWith('_')) parts[name] = { ...parts[name], ...(value as Values) };
      else {
        const property = name in aliases ? aliases[name as keyof typeof aliases] : name;
        style[property] = valueOf(property, value);
      }
    }
  return { style: StyleSheet.create({ style }).style, props, parts };
}

function valueOf(property: string, value: unknown) {
  const scale = scaleOf[property as keyof typeof scaleOf];
  if (!scale || typeof value !== 'string' || !value.startsWith('$')) return value;
  const token = scaleValues[scale]![value.slice(1)];
  return token === '1px' ? 1 : token; // phones don't know "px"
}
