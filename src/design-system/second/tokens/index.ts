import { colors } from './kitColors';
import { scales } from './scales';

/** The values of `$` names. */
export const tokens = { ...scales, colors };

type Tokens = typeof tokens;
type Name<Scale> = `${keyof Scale & (string | number)}`;
type Value<Scale, Key> = {
  [Token in keyof Scale]: `${Token & (string | number)}` extends Key ? Scale[Token] : never;
}[keyof Scale];

/** The value of one token, for components that don't take `$` names. */
export const useToken = <Scale extends keyof Tokens, Key extends Name<Tokens[Scale]>>(
  scale: Scale,
  name: Key,
) => (tokens[scale] as Record<string, unknown>)[name] as Value<Tokens[Scale], Key>;
