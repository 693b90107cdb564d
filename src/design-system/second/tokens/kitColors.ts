import { colors as light, colorsCommon, colorsDark as dark } from '../../tokens';
import { capitalise } from '../capitalise';

// These steps have no `$` name, and are for style sheets only.
const missing = ['red800', 'gold800', 'green800'] as const;
const missingInDark = ['red200', 'gold75', 'gold200', 'green200'] as const;

type LightName = Exclude<keyof typeof light, (typeof missing)[number]>;
type DarkName = `dark${Capitalize<Exclude<keyof typeof dark, (typeof missingInDark)[number]>>}`;
export type KitColor = LightName | DarkName | keyof typeof colorsCommon;

const without = (ramps: Record<string, string>, names: readonly string[]) =>
  Object.entries(ramps).filter(([name]) => !names.includes(name));

/** The colours behind `$` names. `$grey200` stays light in dark mode, where `$darkGrey200` is its counterpart. */
export const colors = Object.freeze(
  Object.fromEntries([
    ...without(light, missing),
    ...Object.entries(colorsCommon),
    ...without(dark, missingInDark).map(([name, value]) => [`dark${capitalise(name)}`, value]),
  ]) as Record<KitColor, string>,
);
