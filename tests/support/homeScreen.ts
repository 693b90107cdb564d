import type { ComponentType } from 'react';
import { routes } from '@/shell/routes';
import { DashboardRoutes } from '@/domains/dashboard/routeNames';

/** Puts a screen of a test's own in the place of Home, to try there what no screen of the app does by itself. */
export function showOnHome(component: ComponentType) {
  const home = routes.Home.find(({ name }) => name === DashboardRoutes.Root)!;
  home.getComponent = () => component;
}
