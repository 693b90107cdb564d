import { colors, colorsDark } from '../tokens';
import { DynamicValue } from './DynamicValue';
import { surfaces } from './surfaces';
import type { Theme } from './theme';

/** A card that stands out: a service or a policy that the customer has. */
export const raised = ({ spacing }: Theme) => ({
  borderWidth: 1,
  borderRadius: spacing(2),
  borderColor: DynamicValue(colors.grey75, colorsDark.grey200),
  backgroundColor: surfaces.raised,
  boxShadow: '0 2px 6px rgba(30, 10, 70, 0.12)',
});
