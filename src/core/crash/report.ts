/*
 * Gives the crash reporter the route name and debug notes under fixed keys and categories, so that
 * callers pass only the text.
 */
import { addBreadcrumb, navigationInstrumentation, setReportExtra } from '@/core/platform/crash-reporter';

export const setRouteName = (routeName: string) => setReportExtra('route_name', routeName);

export const addDebugBreadcrumb = (message: string) =>
  addBreadcrumb({ type: 'debug', category: 'custom', level: 'debug', message });

export const getRoutingInstrumentation = () => navigationInstrumentation;
