/*
 * Joins the gateway's and the checkout's routes into one service.
 */
import type { Service } from '../../core/service';
import { checkoutRoutes } from './checkout';
import { gatewayRoutes } from './gateway';

export const moneyService: Service = { name: 'money', routes: [...gatewayRoutes, ...checkoutRoutes] };
