import { AccountPage } from './AccountPage';

export const ManageMobileScreen = () => <AccountPage title="Upgrade SIM" path="/mobile/manage" />;
