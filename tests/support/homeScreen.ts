import type { ComponentType } from 'react';
import { routes } from '@/shell/routes';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';

/** Replaces Home by a test's own screen. */
export function showOnHome(component: ComponentType) {
  const home = routes.Home.find(({ name }) => name === DashboardRoutes.Root)!;
  home.getComponent = () => component;
}
