import * as BrandColors from './theme/BrandColors';

export { DynamicValue } from '../first/DynamicValue';
export { DarkModeProvider, useDarkMode, useDarkModeContext, useDynamicValue, withDarkMode } from './darkMode';
export { Provider } from './Provider';
export { BrandColors };
