import type { RouteEntry } from '@/app/navigation';
import { modalRoutes } from './modalRoutes';
import { tabRoutes } from './tabRoutes';

export const CashbackNavigation: RouteEntry[] = [...tabRoutes, ...modalRoutes];
