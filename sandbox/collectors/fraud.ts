import { randomUUID } from 'node:crypto';
import { json, type Service } from '../core/service';

/** Gives the app a new token for each request that asks for one. */
export const fraud: Service = {
  name: 'fraud',
  routes: [{ path: '/fraud/tokens', method: 'POST', handle: () => json({ token: randomUUID() }) }],
};
