/*
 * Shows as a coloured label whether a meter is smart.
 */
import { Badge } from '@/design-system/first';

export const EnergyMeterSmartBadge = ({ isSmart }: { isSmart: boolean }) => (
  <Badge color={isSmart ? 'green' : 'cyan'}>{isSmart ? 'Smart meter' : 'Non-smart meter'}</Badge>
);
