import { accountResolvers } from './account/resolvers';
import { crash } from './collectors/crash';
import { fraud } from './collectors/fraud';
import { identity } from './identity/service';
import { phone } from './phone/service';
import type { Resolvers, Service } from './core/service';

/** What the servers consist of. A domain adds its resolvers, and its pages and endpoints, here. */
export const resolvers: readonly Resolvers[] = [accountResolvers];
export const services: readonly Service[] = [identity, crash, fraud, phone];
