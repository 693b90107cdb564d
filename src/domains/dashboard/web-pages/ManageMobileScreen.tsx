import { settings } from '@/core/settings';
import { WebScreen } from '@/components/web-screen';

export const ManageMobileScreen = () => (
  <WebScreen title="Upgrade SIM" uri={`${settings.accountWebUrl}/mobile/manage`} />
);
