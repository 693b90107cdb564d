import { useTheme } from '@/design-system/first';
import { colorsDark } from '@/design-system/tokens';

/** The colour of the placeholder, and that of the light which passes over it. */
export function useShimmerColors() {
  const { card, colors, dark } = useTheme();
  return { base: dark ? colorsDark.grey300 : card.background, light: colors.surface };
}
