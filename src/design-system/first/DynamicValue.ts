import type { ColorMode } from '../mode/colorMode';
import { useColorMode } from './DarkModeProvider';

class Pair<V> {
  constructor(
    readonly light: V,
    readonly dark: V,
  ) {}
}

/** A value that differs between light and dark mode: a colour, a drawing, a whole theme. */
export type DynamicValue<V> = Pair<V>;

export const DynamicValue = <L, D>(light: L, dark: D): DynamicValue<L | D> => new Pair<L | D>(light, dark);

export const isDynamicValue = (value: unknown): value is DynamicValue<unknown> => value instanceof Pair;

/** Picks the value for the colour mode from a pair. Of two plain values, `dark` is for dark mode and may be missing. */
export function pickByMode(mode: ColorMode, value: unknown, dark?: unknown): unknown {
  if (isDynamicValue(value)) return value[mode];
  return mode === 'dark' && dark ? dark : value;
}

export function useDynamicValue<V>(value: DynamicValue<V>): V;
export function useDynamicValue<L, D = L>(light: L, dark?: D): L | D;
export function useDynamicValue(value: unknown, dark?: unknown): unknown {
  return pickByMode(useColorMode(), value, dark);
}
