import type { ThemeLayers } from './createTheme';
import { ThemeProvider, type ThemeProviderProps } from './ThemeProvider';

/** Packages a theme as a provider. */
export const ThemeModule = (layers?: ThemeLayers) => () => {
  if (!layers) return ThemeProvider;
  const { variables, presets, components } = layers;
  return function ThemeModuleProvider(props: ThemeProviderProps) {
    return <ThemeProvider {...props} variables={variables} presets={presets} components={components} />;
  };
};

/** Packages a theme, or the theme with an extension on top. */
export const createThemeModule = (base: ThemeLayers) => (extension?: ThemeLayers) =>
  ThemeModule(extension ? extendLayers(base, extension) : base);

export const extendLayers = (base: ThemeLayers, extension: ThemeLayers): ThemeLayers => ({
  variables: [base.variables, extension.variables].flat(),
  presets: [base.presets, extension.presets].flat(),
  components: [base.components, extension.components].flat(),
});
