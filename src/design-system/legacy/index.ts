// The oldest theme system. It waits for screens from before the two kits, none of which is here yet. `LegacyProvider`
// provides its theme. A new screen takes `design-system/first`.

import * as BrandColors from './theme/BrandColors';

export { DynamicValue } from '../first/DynamicValue';
export { DarkModeProvider, useDarkMode, useDarkModeContext, useDynamicValue, withDarkMode } from './darkMode';
export { Provider } from './Provider';
export { BrandColors };
