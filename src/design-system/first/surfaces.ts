import { colors, colorsCommon, colorsDark } from '../tokens';
import { DynamicValue } from './DynamicValue';

/** Background colours, from the back to the front. A plain screen has the theme's `colors.surface`. */
export const surfaces = {
  /** A screen full of cards. */
  page: DynamicValue(colors.grey75, colorsDark.grey100),
  card: DynamicValue<string, string>(colorsCommon.brandWhite, colorsDark.grey175),
  /** Sheets, pop-ups, and the one card that matters most. */
  raised: DynamicValue<string, string>(colorsCommon.brandWhite, colorsDark.grey200),
};
