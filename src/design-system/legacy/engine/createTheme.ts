import { mergeDeep } from '../../mergeDeep';
import { cache } from './styleCache';

type OneOrMore<T> = T | readonly (T | undefined)[];
/** A record, or a function of the layers below it: presets get the variables, styles get the theme. */
type Layer = object | ((below: never) => object);
type Component = { variables?: object; styles?: Layer };
type Components = Record<string, Component>;

/** The layers of a theme. Later entries outrank earlier ones. */
export type ThemeLayers = {
  variables?: OneOrMore<object>;
  presets?: OneOrMore<Layer>;
  components?: OneOrMore<Components>;
};

/** The design roles, and under `components` the styles of each component. */
export type BuiltTheme = Record<string, unknown> & { components: Record<string, object> };

export type ThemeContextValue = { theme: BuiltTheme } & {
  variables: object[];
  presets: Layer[];
  components: Components[];
};

const mergeLayers = (layers: Layer[], below: object): object =>
  layers.reduce<object>((merged, layer) => {
    const roles = typeof layer === 'function' ? layer(below as never) : layer;
    return mergeDeep(merged, roles);
  }, {});

export function createTheme(
  variables: object[],
  presets: Layer[],
  components: Components[],
): ThemeContextValue {
  const theme: BuiltTheme = { ...mergeLayers(presets, mergeLayers(variables, {})), components: {} };
  const context = { theme, variables, presets, components };
  for (const name of new Set(components.flatMap(Object.keys))) {
    const parts = components.flatMap((layer) => layer[name] ?? []);
    // Computed when first read, since a screen needs few of them.
    Object.defineProperty(theme.components, name, {
      enumerable: true,
      get: () =>
        cache.use(context, name, () => ({
          variables: mergeLayers(
            parts.flatMap((part) => part.variables ?? []),
            {},
          ),
          styles: mergeLayers(
            parts.flatMap((part) => part.styles ?? []),
            theme,
          ),
        })),
    });
  }
  return context;
}
