export { spreadStylesToProps } from './spreadStylesToProps';
export { useTheme, withTheme } from './themeContext';
export { createThemeModule, ThemeModule } from './ThemeModule';
export { ThemeProvider } from './ThemeProvider';
