/*
 * Shows the account site's page for upgrading broadband equipment as a screen.
 */
import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

export const FixedLineEquipmentUpgradeScreen = () => (
  <WebScreen title="Halvenet" uri={`${buildSettings.accountWebUrl}/broadband/equipment/upgrade`} />
);
