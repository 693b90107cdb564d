import { settings } from '@/core/settings';
import { WebScreen } from '@/components/web-screen';

export const MobileScreen = () => <WebScreen title="Mobile" uri={`${settings.accountWebUrl}/mobile`} />;
