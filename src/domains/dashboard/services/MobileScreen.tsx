import { AccountPage } from '../web-pages/AccountPage';

export const MobileScreen = () => <AccountPage title="Mobile" path="/mobile" />;
