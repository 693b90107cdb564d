import { settings } from '@/core/settings';
import { WebScreen } from '@/components/web-screen';

export const FixedLineEquipmentUpgradeScreen = () => (
  <WebScreen title="Halvenet" uri={`${settings.accountWebUrl}/broadband/equipment/upgrade`} />
);
