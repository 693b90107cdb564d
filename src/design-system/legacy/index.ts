// The oldest theme system. No screen here uses it. It is kept so that screens from before the two kits can be taken over
// unchanged: `LegacyProvider` provides its theme. A new screen takes `design-system/first`.

import * as BrandColors from './theme/BrandColors';

export { DynamicValue } from '../first/DynamicValue';
export { DarkModeProvider, useDarkMode, useDarkModeContext, useDynamicValue, withDarkMode } from './darkMode';
export { Provider } from './Provider';
export { BrandColors };
