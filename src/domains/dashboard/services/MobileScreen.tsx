/*
 * Opens the mobile page of the account website within the app.
 */
import { buildSettings } from '@/core/buildSettings';
import { WebScreen } from '@/components/web-screen';

export const MobileScreen = () => <WebScreen title="Mobile" uri={`${buildSettings.accountWebUrl}/mobile`} />;
