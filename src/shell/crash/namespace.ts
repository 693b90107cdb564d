import type { CrashEvent } from '@/core/platform/crash-reporter';
import { AccountRoutes } from '@/shell/account/routeNames';
import {
  LoggedInAuthRoutes,
  LoggedOutRoutes,
  SecureAccessRoutes,
  SessionExpiredRoutes,
} from '@/core/session/routeNames';
import { BillsRoutes, DirectDebitRoutes } from '@/domains/bills/routeNames';
import { FixedLineRoutes } from '@/domains/broadband/routeNames';
import { CashbackRoutes } from '@/domains/cashback/routeNames';
import {
  DashboardRoutes,
  IncentivesRoutes,
  MobileRoutes,
  ServicesRoutes,
} from '@/domains/dashboard/routeNames';
import { EnergyRoutes } from '@/domains/energy/routeNames';
import { InsuranceRoutes } from '@/domains/insurance/routeNames';
import { SupportRoutes } from '@/domains/support/routeNames';

/** The tables of route names, by namespace. A few names are in two tables, and the first one counts. */
export const namespaceMap: Record<string, readonly Record<string, string>[]> = {
  bills: [BillsRoutes],
  // The second is the only screen of the root that Google Wallet starts.
  cashback: [CashbackRoutes, { ActivityGate: 'GoogleWalletActivityGate' }],
  dashboard: [DashboardRoutes, DirectDebitRoutes],
  energy: [EnergyRoutes],
  fixedLine: [FixedLineRoutes],
  incentives: [IncentivesRoutes],
  insurance: [InsuranceRoutes],
  mobile: [MobileRoutes],
  services: [ServicesRoutes],
  support: [SupportRoutes],
  account: [AccountRoutes],
  auth: [LoggedOutRoutes, SecureAccessRoutes, SessionExpiredRoutes, LoggedInAuthRoutes],
};

/** The namespace of the current screen. Null before the first screen. */
export function findNamespace({ extra }: Pick<CrashEvent, 'extra'>): string | null {
  const routeName = extra?.route_name;
  if (!routeName) return null;
  const found = Object.entries(namespaceMap).find(([, tables]) =>
    tables.some((table) => Object.values(table).includes(routeName as string)),
  );
  return found?.[0] ?? 'not_set';
}
