import { useColorMode } from '../environment';
import { resolve, splitProps } from './resolve';
import { DARK, type StyleTheme } from './styleTheme';
import type { StyleProps } from './styleProps';

/** The properties for the element that a component draws: its caller's, with all that is style worked out. */
export function useStyled<Props extends object>(theme: StyleTheme, props: Props) {
  const state = useColorMode() === 'dark' ? DARK : 0;
  const rest: Record<string, unknown> = {};
  const key = splitProps(theme, props as Record<string, unknown>, rest);
  const resolved = resolve(theme, props as Record<string, unknown>, key, state);
  for (const name in resolved.props) rest[name] ??= resolved.props[name];
  rest.style = rest.style ? [resolved.style, rest.style] : resolved.style;
  return rest as Omit<Props, keyof StyleProps>;
}
