/*
 * Keeps shape and tint apart, so that rows with their own background can take the corners alone.
 */
import { createStyleSheet } from '@/design-system/second';

export const bubbleSheet = createStyleSheet(({ colorMode, colors, radii }) => ({
  shape: { borderRadius: radii.xl },
  tint: { backgroundColor: colorMode === 'dark' ? colors.grey200 : colors.purple50 },
}));
