import { randomUUID } from 'node:crypto';
import { json, type Service } from '../core/service';

/** Issues a new token for the fraud check with each request. */
export const fraud: Service = {
  name: 'fraud',
  routes: [{ path: '/fraud/tokens', method: 'POST', handle: () => json({ token: randomUUID() }) }],
};
