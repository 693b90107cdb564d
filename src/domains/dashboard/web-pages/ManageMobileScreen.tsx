/*
 * Shows the account site's page for managing mobile as a screen.
 */
import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

export const ManageMobileScreen = () => (
  <WebScreen title="Upgrade SIM" uri={`${buildSettings.accountWebUrl}/mobile/manage`} />
);
