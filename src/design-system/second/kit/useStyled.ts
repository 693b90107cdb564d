import { useColorMode } from '../environment';
import { resolve, splitProps } from './resolve';
import type { StyleProps } from './styleProps';
import { DARK, type StyleTheme } from './styleTheme';

/**
 * Resolves the style of a component, and returns it with those props that aren't style. `state` is a sum of `states`,
 * for a component that shows the state of the one around it.
 */
export function useLook<Props extends object>(theme: StyleTheme, props: Props, state = 0) {
  const mode = useColorMode() === 'dark' ? DARK : 0;
  const rest: Record<string, unknown> = {};
  const key = splitProps(theme, props as Record<string, unknown>, rest);
  const look = resolve(theme, props as Record<string, unknown>, key, state | mode);
  return { look, rest: rest as Omit<Props, keyof StyleProps> };
}

/** Returns the props for a component's element, with all style props resolved into `style`. */
export function useStyled<Props extends { style?: unknown }>(
  theme: StyleTheme,
  props: Props,
  state?: number,
) {
  const { look, rest } = useLook(theme, props, state);
  return { ...look.props, ...rest, style: props.style ? [look.style, props.style] : look.style };
}
