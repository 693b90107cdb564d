import { DynamicValue, type getTheme, surfaces } from '@/design-system/first';
import { colors, colorsDark } from '@/design-system/tokens';

/** The look of a service that the customer has. */
export const raised = ({ spacing }: ReturnType<typeof getTheme>) => ({
  borderWidth: 1,
  borderRadius: spacing(2),
  borderColor: DynamicValue(colors.grey75, colorsDark.grey200),
  backgroundColor: surfaces.raised,
  boxShadow: '0 2px 6px rgba(30, 10, 70, 0.12)',
});
