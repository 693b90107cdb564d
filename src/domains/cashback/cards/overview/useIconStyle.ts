import { DynamicValue, useDynamicValue } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

const pink = DynamicValue(colors.pink500, colorsDark.pink700);
const quiet = DynamicValue(colors.grey500, colorsDark.grey500);

/** The colour of the icons in a card's rows. Disabled rows have grey icons. */
export const useIconStyle = (isQuiet = false) => ({ color: useDynamicValue(isQuiet ? quiet : pink) });
