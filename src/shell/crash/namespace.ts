import type { CrashEvent } from '@/core/platform/crash-reporter';
import { AccountRoutes } from '@/shell/account/routeNames';
import {
  LoggedInAuthRoutes,
  LoggedOutRoutes,
  SecureAccessRoutes,
  SessionExpiredRoutes,
} from '@/core/session/routeNames';
import { BillsRoutes } from '@/domains/bills/routeNames';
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

/** The first one that has a route's name counts, since some names stand in two tables. */
export const namespaceMap: Record<string, readonly Record<string, string>[]> = {
  bills: [BillsRoutes],
  cashback: [CashbackRoutes],
  dashboard: [DashboardRoutes],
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

/** The part of the app that the customer was in: null before the first screen. */
export function findNamespace({ extra }: Pick<CrashEvent, 'extra'>): string | null {
  const routeName = extra?.route_name;
  if (!routeName) return null;
  const found = Object.entries(namespaceMap).find(([, tables]) =>
    tables.some((table) => Object.values(table).includes(routeName as string)),
  );
  return found?.[0] ?? 'not_set';
}
