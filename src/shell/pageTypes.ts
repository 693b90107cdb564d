import { BillsRoutes } from '@/domains/bills/routeNames';
import { CashbackRoutes } from '@/domains/cashback/routeNames';
import { DashboardRoutes, ServicesRoutes } from '@/domains/dashboard/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { SettingsRoutes } from '@/domains/settings/routeNames';

/** The page type of a screen in analytics. Most screens have none. */
export const pageTypeMap: Partial<Record<string, string>> = {
  [DashboardRoutes.Root]: 'Home',
  [BillsRoutes.Bills]: 'Billing',
  [CashbackRoutes.Dashboard]: 'Cashback',
  [EnergyRoutes.List]: 'Energy',
  [EnergyRoutes.Read]: 'Meter reading',
  [SettingsRoutes.AccountSettings]: 'Account settings',
  [CashbackRoutes.TopUpWallet]: 'CBC top up',
  [ServicesRoutes.ServicesList]: 'Services',
  [SettingsRoutes.BillingPreferences]: 'Billing preference',
  [DashboardRoutes.ReferAFriend]: 'Referral page',
};
