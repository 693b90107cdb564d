import type { ThemeLayers } from '../engine/createTheme';
import { extendLayers } from '../engine/ThemeModule';
import { useDarkMode } from '../darkMode';
import { baseComponents } from './baseComponents';
import { basePresets, baseVariables } from './basePresets';
import { darkComponents } from './darkComponents';
import { darkPresets } from './darkPresets';

export const legacyBaseTheme: ThemeLayers = {
  variables: baseVariables,
  presets: basePresets,
  components: baseComponents,
};

export const legacyDarkTheme: ThemeLayers = { presets: darkPresets, components: darkComponents };

const baseWithDarkTheme = extendLayers(legacyBaseTheme, legacyDarkTheme);

export const useLegacyTheme = (): ThemeLayers => (useDarkMode() ? baseWithDarkTheme : legacyBaseTheme);
