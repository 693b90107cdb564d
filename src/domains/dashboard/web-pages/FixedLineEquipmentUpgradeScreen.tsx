import { AccountPage } from './AccountPage';

export const FixedLineEquipmentUpgradeScreen = () => (
  <AccountPage title="Halvenet" path="/broadband/equipment/upgrade" />
);
